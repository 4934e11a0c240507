import {
  type FeederDef,
  GEN_PANELS,
  type GenPanelId,
  HV_DATA,
  HV_PANELS,
  LV_FEEDERS,
  type PanelDef,
  type PanelId,
} from './hv-tables';

/** State of a 6.6 kV cubicle. Its fixed data are in `HV_PANEL`. */
export interface HvPanel {
  readonly id: PanelId;
  truck: 'service' | 'moving' | 'test';
  /** Crank turns towards the service position, up to `HV_DATA.crankTurns`. */
  rackProgress: number;
  rackDir: 1 | -1 | 0;
  cbClosed: boolean;
  spring: boolean;
  /** s until the gear motor has charged the closing spring again. */
  springMotorT: number;
  chargeFail: boolean;
  /** Cable earthing switch closed. */
  es: boolean;
  padlock: boolean;
  sf6: number; // bar
  /** The cubicle's CB-OP key is out of its lock, in the operator's hand. */
  keyFree: boolean;
  lockout86: boolean;
  lastTrip: { code: string; name: string } | null;
  /** s for which the anti-pumping relay still blocks a closing order. */
  antiPumpT: number;
  /** Opened by its undervoltage release, and may reclose by itself. */
  _uvtTripped: boolean;
  /** Already logged: a close refused to the power management, and a generator excited while earthed. */
  _pmsRefusedLogged: boolean;
  _esExcLogged: boolean;
}

const newPanel = ({ id, type }: PanelDef): HvPanel => ({
  id,
  truck: 'service',
  rackProgress: HV_DATA.crankTurns,
  rackDir: 0,
  cbClosed: type === 'riser', // a passive link always conducts
  spring: true,
  springMotorT: 0,
  chargeFail: false,
  es: false,
  padlock: false,
  sf6: HV_DATA.sf6Nominal,
  keyFree: false,
  lockout86: false,
  lastTrip: null,
  antiPumpT: 0,
  _uvtTripped: false,
  _pmsRefusedLogged: false,
  _esExcLogged: false,
});

export const newPanels = () =>
  Object.fromEntries(HV_PANELS.map(row => [row.id, newPanel(row)])) as Record<PanelId, HvPanel>;

/** What the instruments of a generator cubicle show. */
const newGen = () => ({
  running: false,
  tripped: false,
  volt: 0,
  freq: 0, // Hz
  kw: 0, // negative when motoring
  kvar: 0,
  amps: 0,
  phase: 0, // degrees on this board's synchroscope; 180 is twelve o'clock, in phase
  govBias: 0, // steps of the governor switch, -8 to 8
  negSeqPct: 0,
});
export type GenMeters = ReturnType<typeof newGen>;
export const newGens = () => Object.fromEntries(GEN_PANELS.map(id => [id, newGen()])) as Record<GenPanelId, GenMeters>;

export interface FeederState {
  closed: boolean;
  trip: boolean;
  /** Disconnected by a contactor of the preferential trip; the breaker itself is still closed. */
  ptShed: boolean;
}
export const newFeeder = (def: FeederDef): FeederState => ({ closed: !def.open, trip: false, ptShed: false });
export const newFeeders = (): Record<string, FeederState> =>
  Object.fromEntries(LV_FEEDERS.map(def => [def.id, newFeeder(def)]));

/** The 440 V main board. LR1 connects transformer TR1 to section A, LR2 connects TR2 to section B, LBT joins the sections. */
export const newLvBoard = () => ({
  lr1: false,
  lr2: false,
  lbt: false,
  eb1: true, // the two ends of the tie to the emergency switchboard
  eb2: true,
  ebManualOpen: false,
  ebAutoTripped: false,
  lrTrip: { 1: false, 2: false },
  busLive: { A: false, B: false }, // sections of the 440 V board
  busV: { A: 0, B: 0 },
  trLive: { A: false, B: false }, // transformer secondaries
  esbFromMain: false,
  live: false,
  fdr: newFeeders(),
  pt1: false,
  pt2: false,
  _lr1Uvt: false, // opened by its undervoltage release, and may reclose by itself
  _lr2Uvt: false,
  _lostFeed: 0 as 0 | 1 | 2, // transformer whose 6.6 kV bus died while it fed the board; 0 once live again or after an order
  ac220Live: false,
  _liveWas: false,
  _blwrLogged: false, // already logged: the feeder of two auxiliary blowers is dead
});
export type LvBoard = ReturnType<typeof newLvBoard>;

export type TestPoint = 'U-E' | 'V-E' | 'W-E' | 'U-V' | 'V-W' | 'W-U';

/** The 5 kV insulation test set. */
export const newInsulationTester = () => ({
  open: false,
  pid: null as PanelId | null,
  leadsOn: false, // connected to that circuit, until the test set is taken off
  live: false, // the circuit carries 6.6 kV
  point: 'U-E' as TestPoint,
  state: 'IDLE' as 'IDLE' | 'TESTING' | 'SETTLED' | 'DISCHARGING',
  t: 0, // s
  reading: 0, // MΩ
  final: 0, // MΩ at which this test settles
  leak: 0, // µA
  charged: false,
  dischT: 0, // s
  refusal: null as string | null,
  note: null as 'earthed' | 'fail' | 'poor' | 'good' | null,
  earthedTest: false,
  results: {} as Partial<Record<TestPoint, number>>,
  auto: null as TestPoint[] | null,
});

export type InsulationTester = ReturnType<typeof newInsulationTester>;

/** Seconds for which each relay element of a generator has picked up. */
const newElements = () => ({ uv2: 0, ov1: 0, of2: 0, uf2: 0, 32: 0, 40: 0, 51: 0, inst50: 0, 46: 0 });
export type ElementClocks = ReturnType<typeof newElements>;
export const newRelayClocks = () =>
  Object.fromEntries(GEN_PANELS.map(id => [id, newElements()])) as Record<GenPanelId, ElementClocks>;
