/**
 * Layout of the 440 V main switchboard: one continuous board of 23 sections, with two group starter panels among them.
 * Lengths are pixels, 417 to a metre; x runs right from the left edge of board, section or door, y runs down from its
 * top. The 2D board uses these pixels, the 3D board divides them by 417.
 */
import type { GspPanel } from './gsp-panel';

export const PPM = 417;
export const px2m = (px: number): number => px / PPM;

export const CAP_PX = 42; // top cap
export const TIER_PX = 292; // one tier of doors
export const BODY_PX = 3 * TIER_PX;
export const BASE_PX = 83; // steel angle at the deck
export const BOARD_PX = CAP_PX + BODY_PX + BASE_PX;
export const DEPTH_M = 1.1; // the cubicle itself; the 2.4 m of the ship's drawing include the room to work at it

/** Widths of the sections. The ship's drawing gives only their sum; here, the cubicles of large breakers are wider. */
export const SEC = { gsp: 200, fdr: 210, inc: 334, tie: 334, esbd: 334, ac220: 250 } as const;

/**
 * Colours of paint and plates. The state of a machine shows in its lamps and its band, never in the paint of its door.
 */
// biome-ignore format: a table
export const PC = {
  door: '#93b3a4', doorHi: '#a9c6b8', doorLo: '#6d8d80', carcass: '#7f9f91', seam: '#5c7a6d', base: '#3d5249',
  cap: '#6b8b7e', plate: '#eae7d7', plateEdge: '#8f9483', tab: '#a8322b', ink: '#20302a', micro: '#4a4a42',
  bezel: '#14191c', bezelEdge: '#39444a', dial: '#edeee6', lampPlate: '#e2e0d2', selPlate: '#d5cfb9', knob: '#3c403a',
  chrome: '#c3c8c6', mccb: '#23282b', engrave: '#8c2b25',
} as const;

/** Colours of the pushbuttons, with `dead` for a panel without supply. The 2D screen uses those of its kit instead. */
// biome-ignore format: a table
export const BTN_C = {
  startCap: '#2f9e57', startCapHi: '#57d987', startRing: '#1d5c34',
  stopCap: '#c0392b', stopCapHi: '#ff7a6a', stopRing: '#6e1f16',
  ring: '#20262a', dead: '#5b625e',
} as const;

/** Emergency stops and preferential trips that act on this board. Each 440 V feeder panel has these plates. */
export const ESP_ROWS: readonly (readonly [tag: string, text: string])[] = [
  ['ES-1', 'FANS IN E/R AREA'],
  ['ES-2', 'F.O/D.O PUMPS IN E/R'],
  ['ES-3', 'L.O & HYD. OIL PUMPS'],
  ['ES-4', 'FANS FOR ACCOM.'],
  ['ES-5', 'CARGO HOLD FANS'],
  ['PT-1', '1ST PREFERENCE TRIP'],
  ['PT-2', '2ND PREFERENCE TRIP'],
];

/** Settings of the incoming breaker's relay. */
export const OCRN_ROWS: readonly (readonly [stage: string, setting: string])[] = [
  ['In', '0.916 → 5774 A'],
  ['LTD Ir', '1.0 → 5774 A · 40 s @120%'],
  ['STD Isd', '2.5 → 14 435 A · 5 s'],
  ['INST Ii', '8 → 46 192 A'],
];

/** A breaker on a feeder door. Without a feeder it is drawn dead, or as a spare, and cannot be operated. */
export type Circuit = readonly [circuit: string, load: string, frame: string, rating: string, feeder?: string];

export type Tier =
  | { readonly t: 'mccb'; readonly it: readonly Circuit[] }
  | { readonly t: 'esp' }
  | { readonly t: 'earth'; readonly v: string };

export interface FeederSection {
  readonly sym: string;
  /** Top tier first. */
  readonly tiers: readonly [Tier, Tier, Tier];
}

interface Group {
  readonly key: string;
  readonly sym: string;
  readonly cols: number;
  /** One width for all columns, or one for each. */
  readonly w: number | readonly number[];
  readonly title: string;
  readonly sub: string;
}
interface StarterGroup extends Group {
  readonly kind: 'gsp';
  readonly panel: GspPanel;
  readonly bus?: 'A' | 'B';
}
export interface FeederGroup extends Group {
  readonly kind: 'feeder';
  readonly bus: 'A' | 'B';
  readonly sections: readonly FeederSection[];
  /** Set for the 220 V board, which is live if either section is. */
  readonly v220?: true;
}
export interface IncomerGroup extends Group {
  readonly kind: 'incomer';
  readonly bus: 'A' | 'B';
  readonly acb: 1 | 2;
}
export interface TieGroup extends Group {
  readonly kind: 'tie';
  /** The bus tie, and the feed to the emergency switchboard. */
  readonly sections: readonly { readonly sym: string; readonly role: 'lbt' | 'eb' }[];
}
export type SectionGroup = StarterGroup | FeederGroup | IncomerGroup | TieGroup;

// A feeder can be on two doors: the incomers of the 220 V board are the secondary side of the transformers fed at 440 V.
// biome-ignore format: a table
const FDR1: readonly FeederSection[] = [
  {
    sym: 'B.1',
    tiers: [
      { t: 'mccb', it: [
        ['P3701,02', 'No.1 LV MAIN TR. INCOMER', 'TS630P', 'INST 6000A · OCR 342A', 'lvtr1'],
        ['P3709,10', 'No.1/No.3 M/E AUX. BLOWER', 'TS400P', '300A · SHT ES-1', 'blwr'],
      ] },
      { t: 'mccb', it: [
        ['P3807,08', 'CARGO HOLD FAN LGSP-7', 'TS400P', '400A · ES-5 PT-1', 'chf7'],
        ['P3809,10', 'CARGO HOLD FAN LGSP-9A', 'TS400P', '400A · ES-5 PT-1', 'chf9a'],
      ] },
      { t: 'mccb', it: [
        ['P3815,16', 'CARGO HOLD FAN LGSP-9B', 'TS400P', '400A · ES-5 PT-1', 'chf9b'],
        ['P3812', 'ST. M/E No.1 START-UP PUMP', 'TD100P', '100A · SHT ES-3', 'stup1'],
      ] },
    ],
  },
  {
    sym: 'B.2',
    tiers: [
      { t: 'mccb', it: [
        ['P3814', 'No.1&2 G/E L.O GROUP STARTER', 'TD100P', '63A · SHT ES-3', 'gelo'],
        ['P3904', 'PD-2 GALLEY/LAUNDRY 440V', 'TS160P', 'INST 1920A · OCR 131A', 'pd2'],
      ] },
      { t: 'esp' },
      { t: 'earth', v: '440 V' },
    ],
  },
];
// biome-ignore format: a table
const FDR2: readonly FeederSection[] = [
  {
    sym: 'F.1',
    tiers: [
      { t: 'mccb', it: [
        ['P4101,02', 'No.2 LV MAIN TR. INCOMER', 'TS630P', 'INST 6000A · OCR 342A', 'lvtr2'],
        ['P4201,10', 'CARGO HOLD FAN LGSP-10A', 'TS400P', '400A · ES-5 PT-2', 'chf10a'],
      ] },
      { t: 'mccb', it: [
        ['P4211,12', 'CARGO HOLD FAN LGSP-10B', 'TS400P', '400A · ES-5 PT-2', 'chf10b'],
        ['P4118,19', 'CARGO HOLD FAN LGSP-8', 'TS400P', '400A · ES-5 PT-2', 'chf8'],
      ] },
      { t: 'mccb', it: [
        ['P4202', 'ST. M/E No.2 START-UP PUMP', 'TD100P', '100A · SHT ES-3', 'stup2'],
        ['—', 'SPARE', '', ''],
      ] },
    ],
  },
  {
    sym: 'F.2',
    tiers: [
      { t: 'mccb', it: [
        ['P4208', 'LPD-3 GALLEY/LAUNDRY 220V', 'TS160P', 'INST 960A · OCR 26A', 'lpd3'],
        ['—', 'SPARE', '', ''],
      ] },
      { t: 'esp' },
      { t: 'earth', v: '440 V' },
    ],
  },
];
// biome-ignore format: a table
const AC220: readonly FeederSection[] = [
  {
    sym: 'H',
    tiers: [
      { t: 'mccb', it: [
        ['No.1', 'AC220V TR. INCOMER', 'ABS-803c', 'DSN 800A · INTER LOCK', 'lvtr1'],
        ['No.2', 'AC220V TR. INCOMER', 'ABS-803c', 'DSN 800A · INTER LOCK', 'lvtr2'],
      ] },
      { t: 'mccb', it: [
        ['P4208', 'LPD-3 GALLEY/LAUNDRY', 'TS160P', 'OCR 26A', 'lpd3'],
        ['—', 'LIGHTING DISTRIBUTION', 'ABN', '220 V'],
      ] },
      { t: 'earth', v: '220 V' },
    ],
  },
];

export const LINEUP: readonly SectionGroup[] = [
  {
    key: 'no1',
    kind: 'gsp',
    sym: 'A.1–A.7',
    cols: 7,
    w: SEC.gsp,
    bus: 'A',
    panel: 'no1',
    title: 'No.1 GROUP STARTER PANEL',
    sub: 'SNP1 · AC440V · LV BUS A',
  },
  {
    key: 'fdr1',
    kind: 'feeder',
    sym: 'B.1, B.2',
    cols: 2,
    w: SEC.fdr,
    bus: 'A',
    sections: FDR1,
    title: 'No.1 AC440V FEEDER PANEL',
    sub: '440 V feeders off bus A',
  },
  {
    key: 'inc1',
    kind: 'incomer',
    sym: 'C',
    cols: 1,
    w: SEC.inc,
    bus: 'A',
    acb: 1,
    title: 'No.1 INCOMING PANEL',
    sub: 'ACB1 · AS-63G 3P 6300AF · from No.1 H/V TR',
  },
  {
    key: 'tie',
    kind: 'tie',
    sym: 'D.1, D.2',
    cols: 2,
    w: [SEC.tie, SEC.esbd],
    sections: [
      { sym: 'D.1', role: 'lbt' },
      { sym: 'D.2', role: 'eb' },
    ],
    title: 'BUS-TIE & ESBD FEED PANEL',
    sub: 'LBT bus-tie ACB · EB1 feed to EM’CY SWBD',
  },
  {
    key: 'inc2',
    kind: 'incomer',
    sym: 'E',
    cols: 1,
    w: SEC.inc,
    bus: 'B',
    acb: 2,
    title: 'No.2 INCOMING PANEL',
    sub: 'ACB2 · AS-63G 3P 6300AF · from No.2 H/V TR',
  },
  {
    key: 'fdr2',
    kind: 'feeder',
    sym: 'F.1, F.2',
    cols: 2,
    w: SEC.fdr,
    bus: 'B',
    sections: FDR2,
    title: 'No.2 AC440V FEEDER PANEL',
    sub: '440 V feeders off bus B',
  },
  {
    key: 'no2',
    kind: 'gsp',
    sym: 'G.1–G.6 + o/c',
    cols: 7,
    w: SEC.gsp,
    bus: 'B',
    panel: 'no2',
    title: 'No.2 GROUP STARTER PANEL',
    sub: 'SNP2 · AC440V · LV BUS B',
  },
  {
    key: 'ac220',
    kind: 'feeder',
    sym: 'H',
    cols: 1,
    w: SEC.ac220,
    bus: 'A',
    sections: AC220,
    v220: true,
    title: 'AC220V FEEDER PANEL',
    sub: 'lighting / 220 V distribution',
  },
];

/** The emergency group starter panel, which is part of the emergency switchboard in another room. */
export const EMCY_GROUP: SectionGroup = {
  key: 'emcy',
  kind: 'gsp',
  panel: 'emcy',
  sym: 'SNP6',
  cols: 2,
  w: SEC.gsp,
  title: "EM'CY GROUP STARTER PANEL",
  sub: 'SNP6 · on the EMERGENCY switchboard',
};

export interface PlacedGroup {
  readonly g: SectionGroup;
  readonly x0: number;
  readonly w: number;
  readonly ws: readonly number[];
}

/** Places section groups side by side without a gap. */
export function layout(board: readonly SectionGroup[] = LINEUP): { groups: PlacedGroup[]; width: number } {
  let width = 0;
  const groups = board.map(g => {
    const ws = typeof g.w === 'number' ? Array<number>(g.cols).fill(g.w) : [...g.w];
    const w = ws.reduce((sum, column) => sum + column, 0);
    width += w;
    return { g, x0: width - w, w, ws };
  });
  return { groups, width };
}

/** Width of the whole board, px. */
export const BOARD_W = layout().width;

/** Layout of a starter's door. */
// biome-ignore format: a table
export const D = {
  w: SEC.gsp, h: TIER_PX,
  label: { x: 8, y: 6, w: 184, h: 30, tab: 32 }, // two lines; its first pixels are the red tab with the item number
  lampPlate: { x: 10, y: 44, w: 180, h: 38 },
  lamps: [46, 100, 154], lampY: 69, lampR: 10, lampCapY: 55, // SOURCE, RUNNING, STOP
  meter: { x: 12, y: 92, w: 96, h: 60, px: 60, py: 146, R: 34 }, // the needle turns about px, py
  tabs: { x: 112, y: 92, w: 78, h: 18, dy: 20 }, // timing group, kW, relay setting
  btn: { x: 10, y: 168, w: 104, h: 60, capY: 179, cy: 202, r: 14, start: 38, stop: 84 },
  sel: { x: 118, y: 168, w: 72, h: 60, cx: 154, cy: 202, r: 14, capY: 179, ptr: 14, manu: 136, auto: 172 },
  band: { x: 8, y: 256, w: 184, h: 22 },
} as const;

/** Texts on the doors of the large breakers: title, third lamp, interlock and undervoltage release. */
export const ACB_FACES = {
  lbt: {
    title: 'BUS-TIE PANEL',
    third: 'BUS LIVE',
    interlock: 'INTERLOCK: never parallel TR1 + TR2',
    release: 'NO UVT — rides a blackout through',
  },
  eb: {
    title: "EM'CY SWBD FEED",
    third: 'ESB ON MAIN',
    interlock: 'EB1/EB2 · EG ACB interlocked (no sync)',
    release: 'feeds the 440 V EMERGENCY SWBD',
  },
  incomer: {
    title: '',
    third: 'TRIP 86',
    interlock: 'INTERLOCK: LR1 · LR2 · LBT are 2-of-3',
    release: 'UVT: follows its own TR secondary',
  },
} as const;

/** Layout of a breaker on a feeder door, two to a tier. `less` is the section's width minus that of the element. */
// biome-ignore format: a table
export const FD = {
  unitH: TIER_PX / 2,
  name: { x: 6, y: 4, h: 20, less: 12 },
  body: { x: 10, y: 28, w: 64, h: 88 },
  tog: { cx: 42, cy: 72, w: 15, h: 42 }, // the only control
  lamp: { cx: 92, cy: 40, r: 7 },
  txt: { x: 108, y1: 44, y2: 60, y3: 90 },
  band: { x: 82, y: 98, h: 16, less: 88 },
} as const;

/** Layout of an incomer, the bus tie or the emergency feed: two tiers with instruments above a plain door. */
// biome-ignore format: a table
export const ID = {
  h: 2 * TIER_PX,
  name: { x: 8, y: 8, w: 318, h: 26 },
  volt: { x: 20, y: 44, w: 170, h: 170, px: 105, py: 190, R: 78 },
  relay: { x: 200, y: 44, w: 126, h: 170 },
  lamps: [75, 167, 259], lampY: 250, lampR: 18, lampCapY: 224,
  handle: { x: 100, y: 290, w: 134, h: 134, cx: 167, cy: 357, r: 40, bar: 74 },
  set: { x: 12, y: 436, w: 310, h: 104 },
  band: { x: 12, y: 552, w: 310, h: 24 },
  lower: { y: 2 * TIER_PX },
} as const;
