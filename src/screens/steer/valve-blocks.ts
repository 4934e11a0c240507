import { states } from '../../panels/steer-panel';
import { STG_DATA } from '../../plant/steer/steer-tables';
import { classSwitch } from '../kit/dom';
import { draw, label, labelLines } from '../kit/draw';
import type { SteerMimic } from './steer-drawing';

/** Position of the valve blocks. Each ram system has one, with its isolating, safety and transfer valves. */
export const VALVE_BLOCKS = { x: 276, w: 104, h: 94, tops: [46, 170] } as const;

const { ramDia, stockDia, tillerR, torque, workMax } = STG_DATA;
/** Particulars of the gear, as on its nameplate. */
const PARTICULARS = [
  `STOCK Φ${stockDia}`,
  `TILLER R${tillerR}`,
  `RAM Φ${ramDia}`,
  `${torque} tf·m @${workMax}°`,
  'TRAVEL = R·tan θ',
];

export function valveBlocks(m: SteerMimic): void {
  labelLines(m.svg, VALVE_BLOCKS.x + 22, VALVE_BLOCKS.tops[1] + VALVE_BLOCKS.h + 15, PARTICULARS, 'start');
  for (const i of [0, 1]) {
    const n = (i + 1) as 1 | 2;
    const y = VALVE_BLOCKS.tops[i];
    const middle = VALVE_BLOCKS.x + VALVE_BLOCKS.w / 2;
    m.box(VALVE_BLOCKS.x, y, VALVE_BLOCKS.w, VALVE_BLOCKS.h);
    label(m.svg, middle, y + 16, `No.${n} VALVE BLOCK`, 'middle', 'lbl lit');
    m.valve(middle, y + 38, `block${n}`, {
      kind: 'mechanical',
      quick: true,
      open: s => states(s)[`block${n}`] === 'run',
      title: `System ${n} is isolated while the stop valves of both its units are shut`,
      marks: { 'data-stgsysiso': i },
    });
    label(m.svg, middle + 6, y + 68, `SAFETY ${STG_DATA.reliefBar} bar`);
    label(m.svg, middle, y + 84, 'TRANSFER VLV');
    const poppet = draw(m.svg, 'circle', {
      cx: VALVE_BLOCKS.x + 10,
      cy: y + 64.5,
      r: 4,
      class: 'poppet',
      'data-stgsafety': i,
    });
    const lifts = classSwitch(poppet, 'lifts');
    m.onRefresh(sim => lifts(states(sim)[`safety${n}`]));
  }
}
