import type { Simulation } from '../../core/simulation';
import { ELX_DATA } from '../../plant/elec2/elec2-tables';
import { draw, groupAt } from '../kit/draw';
import { flag, lamp, liveTransform, slab } from '../kit/front';
import { type FromShip, type Mimic, mimic } from '../kit/mimic';
import type { ScreenPart } from '../kit/panel';

const FOOT = 176; // y at 0 rpm
const RPM = 1.95; // units for each rpm
const [ECR, MARKS, BRIDGE] = [40, 112, 184]; // x

/**
 * The two stations that can control the main engine, each with its lever. Control passes from one to the other only while
 * the lever of the bridge is in the window around the current order.
 */
export const controlPositionDrawing: ScreenPart = mimic(281, 202, 'Main engine control position', {}, m => {
  m.svg.classList.add('control');
  for (const [name, rpm] of Object.entries(ELX_DATA.telegraph)) {
    const y = FOOT - rpm * RPM;
    m.label(MARKS, y + 3.5, name);
    draw(m.svg, 'path', { d: `M${ECR + 16} ${y}h16M${BRIDGE - 16} ${y}h-16`, class: 'mark' });
  }
  station(m, ECR, 'ECR', ({ elec2 }) => elec2.rcs.order);
  const band = groupAt(m.svg, BRIDGE, FOOT);
  const half = ELX_DATA.handleMatch * RPM;
  const window = draw(band, 'rect', { x: -13, y: -half - 5, width: 26, height: 2 * half + 10, rx: 2, class: 'window' });
  liveTransform(m, window, ({ elec2 }) => leverTransform(elec2.rcs.order));
  station(m, BRIDGE, 'BRIDGE', ({ elec2 }) => elec2.rcs.bridgeLever);
  lamp(m, 250, 30, { colour: 'green', r: 8, name: 'HANDLE\nMATCH', lit: ({ elec2 }) => elec2.rcs.handleMatch });
});

const leverTransform = (rpm: number): string => `translateY(${(-rpm * RPM).toFixed(0)}px)`;

function station(m: Mimic<object>, x: number, name: string, rpm: FromShip<number>): void {
  draw(m.svg, 'path', { d: `M${x} ${FOOT - 84 * RPM - 3}V${FOOT + 3}`, class: 'track' });
  const lever = draw(groupAt(m.svg, x, FOOT), 'g');
  slab(lever, -11, -4, 22, 8, 'knob', 'raised', 2);
  liveTransform(m, lever, s => leverTransform(rpm(s)));
  flag(m, x - 35, FOOT + 9, 70, 15, { says: s => controlStatus(s, name) });
}

/** Tells whether a station has control of the engine, or has been asked to take it. */
function controlStatus({ elec2: { rcs } }: Simulation, name: string): readonly [string, ('green' | 'amber' | 'dark')?] {
  if (rcs.position === name) return [`${name} HAS IT`, 'green'];
  return rcs.pending === name ? [`${name} ASKED`, 'amber'] : [name, 'dark'];
}
