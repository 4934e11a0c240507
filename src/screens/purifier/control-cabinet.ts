import type { Simulation } from '../../core/simulation';
import { purifierFace } from '../../panels/purifier-face';
import { orders } from '../../panels/purifier-panel';
import { PURIFIER_UNITS } from '../../panels/purifier-units';
import { textWriter } from '../kit/dom';
import { draw, label } from '../kit/draw';
import { type DisplayLine, display, door, type Front, front, lamp, paintedText, plate, slab } from '../kit/front';
import { pushbutton } from '../kit/front-switches';
import { orderToSelected, selectedPurifier } from './selected-purifier';

type Face = ReturnType<typeof purifierFace>;

/** The local control cabinet: on its door the control unit with its display, beside that the operating keys. */
export const controlCabinet = front(458, 312, 'Separator control unit', f => {
  let now: Face;
  f.onRefresh(sim => {
    now = purifierFace(sim, selectedPurifier.unit);
  });
  const read =
    (says: (face: Face) => string): ((sim: Simulation) => string) =>
    () =>
      says(now);
  const line = (mark: string, says: (face: Face) => string, tone?: DisplayLine['tone']): DisplayLine => ({
    text: read(says),
    tone,
    marks: { 'data-el': mark },
  });
  const cabinet = door(f, 0, 0, 458, 312, 'right');
  controlUnit(cabinet.groupAt(12, 12), line, () => now);
  operatingKeys(cabinet, line);
  plate(cabinet, 278, 146, 160, 18, ['ACTIVE ALARM CODES']);
  display(
    cabinet,
    278,
    166,
    160,
    52,
    [0, 1, 2].map(i =>
      line(
        `a${i + 1}`,
        face => face.alarms.lines[i] ?? '',
        () => (now.alarms.wrong ? 'alarm' : ''),
      ),
    ),
  );
  display(
    cabinet,
    12,
    248,
    434,
    54,
    [0, 1, 2].map(i => line(`s${i + 1}`, face => (face.live ? face.status[i] : ''))),
  );
  stencil(cabinet);
});

type Lines = (mark: string, says: (face: Face) => string) => DisplayLine;

function controlUnit(f: Front, line: Lines, now: () => Face): void {
  slab(f.svg, 0, 0, 254, 186, 'bezel', 'raised', 3);
  paintedText(f, 127, 17, 'SEPARATOR CONTROL UNIT');
  display(
    f,
    8,
    26,
    170,
    56,
    [0, 1, 2].map(i => line(`lcd${i + 1}`, face => face.display[i])),
  );
  for (let key = 0; key < 16; key++) {
    slab(f.svg, 188 + (key % 4) * 15, 26 + Math.floor(key / 4) * 14, 12, 11, 'keycap');
  }
  (
    [
      ['l-run', 'RUN', 'green', 'run'],
      ['l-alarm', 'ALARM', 'red', 'alarm'],
      ['l-disc', 'DISCH', 'amber', 'discharge'],
      ['l-heat', 'HEATER', 'amber', 'heater'],
    ] as const
  ).forEach(([mark, name, colour, key], i) => {
    lamp(f, 28 + i * 43, 102, { colour, name, r: 6, lit: () => now().lamps[key], marks: { 'data-el': mark } });
  });
  ['MENU', '◀', '▶'].forEach((name, i) => {
    plate(f, [188, 218, 234][i], 96, [28, 14, 14][i], 16, [name], 'black');
  });
  const unit = label(f.svg, 127, 152, '', 'middle', 'painted');
  unit.setAttribute('data-el', 'unitTxt');
  const write = textWriter(unit);
  f.onRefresh(() =>
    write(`${PURIFIER_UNITS[selectedPurifier.unit].model} — ${PURIFIER_UNITS[selectedPurifier.unit].name}`),
  );
  paintedText(f, 127, 172, 'A20/A21 FEED TEMP · A50/A51 BACKPRESSURE');
}

const turn = (by: number) => ({ press: (sim: Simulation) => orders.setHeater(sim, selectedPurifier.unit, by) });
const OPERATING = {
  START: orderToSelected('start'),
  STOP: orderToSelected('stop'),
  DISCHARGE: orderToSelected('discharge'),
  HEATER: orderToSelected('heater'),
  'SET+': turn(1),
  'SET-': turn(-1),
};
function operatingKeys(f: Front, line: Lines): void {
  const key = (
    x: number,
    y: number,
    name: string,
    colour: 'green' | 'red' | 'blue' | 'amber' | 'black',
    act: keyof typeof OPERATING,
  ) => pushbutton(f, x, y, { name, colour, ...OPERATING[act], marks: { 'data-act': act } });
  key(306, 40, 'START', 'green', 'START');
  key(358, 40, 'STOP', 'red', 'STOP');
  key(306, 92, 'DISCHARGE', 'blue', 'DISCHARGE');
  key(370, 92, 'HEATER', 'amber', 'HEATER');
  key(420, 32, '▲', 'black', 'SET+');
  key(420, 102, '▼', 'black', 'SET-');
  display(f, 396, 50, 48, 22, [line('setTxt', face => (face.live ? face.setPoint : ''))]);
  plate(f, 390, 116, 60, 26, ['HEATER', 'SET-POINT'], 'black');
}

/** The name that is stencilled on the cabinet. */
function stencil(f: Front): void {
  const words = draw(f.svg, 'text', {
    x: 139,
    y: 232,
    class: 'cabinet-stencil',
    'text-anchor': 'middle',
    'data-el': 'stencil',
  });
  const write = textWriter(words);
  f.onRefresh(() => write(PURIFIER_UNITS[selectedPurifier.unit].cabinet));
}
