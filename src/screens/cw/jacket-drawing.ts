/**
 * The engine's jacket water loop: pumps, engine, deaerator and cooler, and back along the bottom. The hot water also
 * heats the fresh-water generator; the preheater keeps a stopped engine warm.
 */
import { costs } from '../../panels/cool-costs';
import * as cool from '../../panels/cool-panel';
import { ENGINE } from '../../plant/kit/engine';
import { engineUnit, type ValveLook } from '../kit/draw';
import { type Mimic, mimic } from '../kit/mimic';
import { ordersOf } from '../kit/order';

const order = ordersOf({ ...cool, costs });

type JacketMimic = Mimic<typeof cool>;

const MAIN = 76; // y of the pumps' header, engine, deaerator and cooler
const [NO1, NO2] = [MAIN - 28, MAIN + 28];
const BYPASS = 120; // y of the pre-heating pump's bypass
const SIDE = 144; // y of preheater and fresh-water generator
const RETURN = 182; // y of the return line

export const jacketDrawing = mimic(926, 192, 'Jacket cooling water', cool, m => {
  m.box(240, 24, 244, 104); // the engine, drawn first so that its pipes lie over it
  m.pipes([
    ['j-suc', `M20 ${NO2}H51`, 'jcw', 'jacketPump2'],
    ['j-suc', `M20 ${NO2}V${NO1}H51`, 'jcw', 'jacketPump1'],
    ['j-dis', `M81 ${NO1}H112V${MAIN}`, 'jcw', 'jacketPump1'],
    ['j-dis', `M81 ${NO2}H112V${MAIN}`, 'jcw', 'jacketPump2'],
    ['j1', `M112 ${MAIN}H216`, 'jcw', 'jacket'],
    ['j2', `M216 ${MAIN}H240`, 'jcw', 'jacket'],
    ['j3', `M484 ${MAIN}H510`, 'jcw', 'jacket'],
    ['j4', `M510 ${MAIN}H562`, 'jcw', 'jacket'],
    ['j5', `M562 ${MAIN}H588`, 'jcw', 'deaerator'],
    ['j5-bypass', `M548 ${MAIN}V${MAIN + 36}H676V${MAIN}`, 'jcw thin', 'deaeratorBypass'],
    ['j6', `M627 ${MAIN - 25}V26H700`, 'jcw thin', 'jacketExpansion'],
    ['j7', `M666 ${MAIN}H709`, 'jcw', 'jacket'],
    ['j8', `M727 ${MAIN}H774`, 'jcw', 'jacket'],
    ['j-back', `M860 ${MAIN}H900V${RETURN}H20V${NO2}`, 'jcw', 'jacket'],
    ['j9', `M536 ${MAIN}V${SIDE}H588`, 'jcw thin', 'freshWaterGenerator'],
    ['j10', `M640 ${SIDE}H692V${RETURN}`, 'jcw thin', 'freshWaterGenerator'],
    ['j11', `M20 ${SIDE}H38M104 ${SIDE}H125`, 'jcw thin', 'preheating'],
    ['j12', `M125 ${SIDE}H151`, 'jcw thin', 'preheating'],
    ['j12', `M151 ${SIDE}H157`, 'jcw thin', 'preheatPump'],
    ['j12b', `M187 ${SIDE}H200V${BYPASS}`, 'jcw thin', 'preheatPump'],
    ['j12c', `M151 ${SIDE}V${BYPASS}H200`, 'jcw thin', 'preheatBypass'],
    ['j12b', `M200 ${BYPASS}V${MAIN}`, 'jcw thin', 'preheating'],
  ]);
  m.label(14, 12, 'ME JACKET (H.T) COOLING FW — HF (DA700M001-15)', 'start', 'lbl lit');
  pumps(m);
  engine(m);
  afterTheEngine(m);
});

function valve(m: JacketMimic, x: number, y: number, tag: keyof typeof cool.JACKET_VALVES, look: ValveLook = {}): void {
  m.valve(x, y, `jcw:${cool.JACKET_VALVES[tag]}`, {
    kind: 'mechanical',
    tag,
    open: s => cool.valveOpen(s, tag),
    ...order('valve', tag),
    ...look,
  });
}

function pumps(m: JacketMimic): void {
  [NO1, NO2].forEach((y, i) => {
    m.machine(66, y, `cw-jp${i + 1}`, {
      name: `JCW P.${i + 1}`,
      shows: i ? 'jacketPump2' : 'jacketPump1',
      on440V: true,
      faultAt: [54, 4, 'start'], // beyond the pipe, since the other pump is too close
      ...order('jacketPump', i),
    });
  });
  m.box(38, SIDE - 17, 66, 34, {
    shows: 'preheater',
    heated: true,
    text: ['PREHEATER', { id: 'cw-ph-v', text: 'preheater' }],
  });
  valve(m, 125, SIDE, 'HF008');
  m.machine(172, SIDE, 'cw-php', {
    name: 'PRE-HEAT P. HF027/028',
    side: 'below',
    shows: 'preheatPump',
    on440V: true,
    faultAt: [34, 4, 'start'],
    ...order('preheatPump'),
  });
}

function engine(m: JacketMimic): void {
  valve(m, 216, MAIN, 'HF003');
  m.label(362, 38, 'ENGINE JACKETS — 9 CYL + T/C');
  for (let n = 1; n <= ENGINE.cylinders; n++) engineUnit(m.svg, 232 + 26 * n, 102, n);
  m.text(362, 120, { id: 'cw-eng-v', channel: 'TE 8408, TE 8407', text: 'engine' });
  valve(m, 510, MAIN, 'HF001');
}

function afterTheEngine(m: JacketMimic): void {
  valve(m, 562, MAIN, 'HF011');
  m.box(588, MAIN - 25, 78, 50, {
    shows: 'deaerator',
    text: ['DEAERATOR', { id: 'cw-deaer-v', channel: 'LS 8412', text: 'deaerator' }, 'LS 8412'],
  });
  valve(m, 662, 26, 'HF026', { side: 'below' });
  m.box(700, 14, 78, 24, { text: ['JKT EXP TK'] });
  m.regulator(718, MAIN, 'HF016', {
    port: 'jacketThreeWay',
    tone: s => (s.jcw.tc3wayPos > 50 ? 'good' : 'warn'),
    group: 'tc3:jcw',
    ...order('jacketThreeWayMode'),
  });
  m.box(774, MAIN - 17, 86, 34, { text: ['ME JW COOLER'] });
  m.label(817, MAIN + 30, '(→ 36°C L.T cooler leg)');
  valve(m, 562, SIDE, 'HF012', { side: 'below' });
  m.box(588, SIDE - 13, 52, 26, { text: ['FWG'] });
  valve(m, 666, SIDE, 'HF013', { side: 'below' });
}
