/** Front of the emergency generator panel: meters, earth lamps, state lamps and the group alarm unit. */
import { fmt } from '../../base/format';
import { GROUP_ALARMS, insulation, METERS, PANEL_LAMPS } from '../../panels/eg-board-panel';
import { type Colour, display, door, type Front, front, lamp, paintedText, plate } from '../kit/front';
import { meter } from '../kit/front-meters';
import { isLampTestOn } from './lamp-test';

const LENS = { white: 'white', green: 'green', blue: 'blue', orange: 'amber', red: 'red' } as const;
type PanelLamp = (typeof PANEL_LAMPS)[number];

function panelLamp(f: Front, x: number, y: number, { id, name, lens, lit }: PanelLamp): void {
  const colour: Colour = LENS[lens];
  const on = (sim: Front['sim']): boolean => isLampTestOn() || lit(sim);
  lamp(f, x, y, { name, side: 'right', colour, lit: on, marks: { 'data-eglamp': id } });
}

const DIAL = 72;
const PITCH = 76; // from one meter to the next

export const generatorPanelFront = front(906, 178, "EM'CY GENERATOR PANEL — panel face", f => {
  const steel = door(f, 0, 0, 906, 178, 'right');
  const dial = (i: number, name: string, row: Pick<Parameters<typeof meter>[5], 'to' | 'unit' | 'value' | 'marks'>) => {
    meter(steel, 12 + PITCH * i, 14, DIAL, DIAL, { sweep: 90, ...row });
    paintedText(steel, 12 + PITCH * i + DIAL / 2, 103, name);
  };
  METERS.forEach(({ id, unit, name, full, dec, reads }, i) => {
    dial(i, name, { to: full, unit, value: reads, marks: { 'data-egneedle': id } });
    display(steel, 18 + PITCH * i, 110, DIAL - 12, 22, [{ text: s => fmt(reads(s), dec), marks: { 'data-val': id } }]);
  });
  dial(METERS.length, 'INSULATION', { to: 5, unit: 'MΩ', value: insulation });
  ['R', 'S', 'T'].forEach((phase, i) => {
    const on = (s: Front['sim']): boolean => isLampTestOn() || s.plant.emergBusLive;
    lamp(steel, 112 + 34 * i, 158, {
      colour: 'amber',
      r: 6,
      lit: on,
      marks: { 'data-eglamp': `earth${i}`, 'data-phase': phase },
    });
  });
  paintedText(steel, 98, 162, 'EARTH LAMPS R-S-T', 'end');
  PANEL_LAMPS.forEach((row, i) => panelLamp(steel, 410 + 150 * Math.floor(i / 4), 30 + 34 * (i % 4), row));
  plate(steel, 706, 12, 184, 18, ['GROUP ALARM UNIT · GAU10'], 'black');
  GROUP_ALARMS.forEach((row, i) => panelLamp(steel, 718, 46 + 27 * i, row));
  paintedText(steel, 798, 154, "Insulation & em'cy-stop-line");
  paintedText(steel, 798, 167, 'channels: drawn, not simulated');
});
