/** One section of a feeder panel: three doors with moulded-case breakers, the emergency stop plates, or the earth lamps. */
import { type Circuit, ESP_ROWS, type FeederGroup, type FeederSection } from '../../panels/gsp-face';
import { feederLive, mccbCost, mccbInService, mccbRefusal, mccbState, operateMccb } from '../../panels/gsp-face-state';
import { sectionBand } from '../../panels/gsp-station';
import { type Colour, door, type Front, flag, lamp, liveTextLines, paintedText, plate } from '../kit/front';
import { mouldedBreaker, pushbutton } from '../kit/front-switches';
import { makeControl } from '../kit/mimic';
import { BOARD_HEIGHT, ROW_HEIGHT } from './board-dimensions';

const BANDS = { live: 'green', trip: 'red', dead: 'dark' } as const;
const STOP_PLATES =
  'The ship’s own ESP nameplate set — one on each AC440V feeder panel (36-LV-MAIN-SWITCHBOARD §6). ES-1…ES-5 are the manual emergency-stop groups; PT-1/PT-2 are the LV-side receiving end of the HV switchboard’s generator preference-trip signals.';

export function feederDoors(f: Front, x: number, w: number, group: FeederGroup, section: FeederSection): void {
  section.tiers.forEach((tier, i) => {
    const leaf = door(f, x, i * ROW_HEIGHT, w, ROW_HEIGHT, tier.t === 'mccb' ? 'right' : undefined);
    if (tier.t === 'mccb') tier.it.forEach((row, n) => breaker(leaf.groupAt(0, n * (ROW_HEIGHT / 2)), w, group, row));
    else if (tier.t === 'esp') stopPlates(leaf, w);
    else earthLamps(leaf, w, group, tier.v);
  });
  flag(f, x + 6, BOARD_HEIGHT - 23, w - 12, 18, {
    says: sim => {
      const { state, text } = sectionBand(sim, group, section);
      return [text, BANDS[state as keyof typeof BANDS]];
    },
    marks: { 'data-gspsection': section.sym },
  });
}

function breaker(f: Front, w: number, group: FeederGroup, row: Circuit): void {
  const [circuit, load, frame, rating, feeder] = row;
  plate(f, 6, 4, w - 12, 20, [load === 'SPARE' ? load : `${circuit}  ${load}`]);
  if (load === 'SPARE') return;
  const inService = feeder ? mccbInService : () => feederLive(f.sim, group);
  mouldedBreaker(f, 10, 28, 62, 72, {
    name: load,
    closed: sim => inService(mccbState(sim, feeder)),
    tripped: sim => mccbState(sim, feeder).trip,
    press: feeder ? sim => operateMccb(sim, feeder) : undefined,
    refusal: sim => (feeder ? mccbRefusal(sim, feeder) : null),
    costs: sim => (feeder ? mccbCost(sim, feeder) : null),
    title: feeder && `${circuit} ${load} — ${frame} ${rating}. Press the handle to throw this breaker.`,
    marks: feeder ? { 'data-v': `gsp-mccb-${feeder}`, 'data-gspmccb': feeder } : {},
  });
  lamp(f, 90, 38, {
    colour: 'green',
    r: 6,
    lit: sim => (feeder ? mccbState(sim, feeder).live : feederLive(sim, group)),
  });
  paintedText(f, 106, 42, frame, 'start');
  const lines = { text: () => rating };
  liveTextLines(f, 106, 55, lines, 'start', 'painted');
  if (!feeder) return;
  flag(f, 80, 82, w - 86, 17, {
    says: sim => {
      const face = mccbState(sim, feeder);
      const colour: Colour | 'dark' = face.trip ? 'red' : face.ptShed ? 'amber' : 'dark';
      return [face.kw ? `${face.word} · ${Math.round(face.kw)} kW` : face.word, colour];
    },
  });
}

function stopPlates(f: Front, w: number): void {
  makeControl(f.svg, f.sim, { title: STOP_PLATES });
  plate(f, 8, 8, w - 16, 24, ["EM'CY STOP PLATE"]);
  ESP_ROWS.forEach(([tag, text], i) => {
    const y = 38 + 26 * i;
    plate(f, 8, y, 38, 21, [tag], tag.startsWith('E') ? 'red' : 'black');
    plate(f, 46, y, w - 54, 21, [text]);
  });
}

function earthLamps(f: Front, w: number, group: FeederGroup, volts: string): void {
  plate(f, 8, 8, w - 16, 24, [`${volts} EARTH LAMPS`]);
  ['R', 'S', 'T'].forEach((name, i) => {
    lamp(f, 8 + ((w - 16) * (2 * i + 1)) / 6, 72, { name, colour: 'blue', r: 13, lit: sim => feederLive(sim, group) });
  });
  paintedText(f, w / 2, 124, 'UNGROUNDED (IT) SYSTEM');
  paintedText(f, w / 2, 138, 'INSULATION MONITOR GAU30');
  pushbutton(f, w / 2, 186, { name: 'LAMP TEST', colour: 'blue' });
}
