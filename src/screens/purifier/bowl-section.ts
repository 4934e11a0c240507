/**
 * The bowl within its frame. Oil comes down the middle, is thrown outward along the bottom, and rises inward between the
 * discs to the paring disc, which pumps it out. Water stays outside the interface and leaves over the gravity disc; sludge
 * gathers at the widest place until the sliding bottom drops and opens the ports.
 */
import * as purifier from '../../panels/purifier-panel';
import { attributeWriter, classSwitch, stateClassWriter } from '../kit/dom';
import { draw, groupAt, label } from '../kit/draw';
import { makeControl } from '../kit/mimic';
import {
  orderToSelected,
  type SeparatorMimic,
  selectedPurifier,
  type selectedPurifierPanel,
} from './selected-purifier';

type Bowl = ReturnType<typeof purifier.bowl>;
type Moves = (now: Bowl) => void;
export const BOWL_X = 500;
const DISCS = 8;

export function bowlSection(m: SeparatorMimic): void {
  frame(m);
  const bowl = groupAt(m.svg, BOWL_X, 0, { class: 'bowl' });
  const halves = [groupAt(bowl, 0, 0), draw(bowl, 'g', { transform: 'scale(-1 1)' })] as const;
  const moves = [oilZone(bowl), ...halves.map((side, i) => half(side, i ? 'l' : 'r')), middle(bowl)];
  oilPaths(m, bowl, halves);
  callouts(m);
  m.onRefresh(sim => {
    const now = purifier.bowl(sim, selectedPurifier.unit);
    for (const move of moves) move(now);
  });
}

function frame(m: SeparatorMimic): void {
  const body = groupAt(m.svg, BOWL_X, 0, { class: 'frame' });
  draw(body, 'path', {
    d: 'M-108 330V150C-108 102 -62 74 -26 66H26C62 74 108 102 108 150V330L84 404H-84Z',
    class: 'frame-body',
    'data-framebody': '',
  });
  draw(body, 'path', { d: 'M-108 330H108M-122 407H122', class: 'frame-edge' });
  draw(body, 'rect', { x: -84, y: 339, width: 46, height: 17, rx: 1, class: 'nameplate' });
  m.text(BOWL_X - 61, 351.5, { id: 'pur-m-plate', text: 'plate', look: 'on-plate' });
  m.text(BOWL_X, 397, { id: 'pur-m-stencil', text: 'stencil', look: 'stencil' });
  const look = stateClassWriter<'run' | 'off' | 'flt' | 'ready'>(body, 'mch-');
  m.onRefresh(sim => look(purifier.states(sim, selectedPurifier.unit).separator));
  const title = 'Separator (click = START / STOP)';
  makeControl(body, m.sim, { title, ...orderToSelected('run'), marks: { 'data-dev': 'pur-m-sep' } });
}

/** The oil in the bowl. During a discharge only its lowest part is left. */
function oilZone(bowl: Element): Moves {
  const zone = draw(bowl, 'path', {
    d: 'M-34 114H34L92 206V238L16 262H-16L-92 238V206Z',
    class: 'oil',
    'data-oilzone': '',
  });
  const thrownOut = classSwitch(zone, 'thrown-out');
  const atRest = classSwitch(zone, 'at-rest');
  return ({ open, turns }) => {
    thrownOut(open);
    atRest(!turns);
  };
}

/** One half of the rotating parts; the other is its mirror image. */
function half(side: Element, mark: 'l' | 'r'): Moves {
  const cake = draw(side, 'path', { d: 'M94 200V240L66 248L84 214Z', class: 'cake', 'data-sludgecake': mark });
  const discs = Array.from({ length: DISCS }, (_, i) => `M15 ${128 + i * 8}L60 ${166 + i * 8}`).join('');
  draw(side, 'path', { d: discs, class: 'discs' });
  draw(side, 'path', { d: 'M8 66V194L66 236', class: 'distributor' });
  draw(side, 'path', { d: 'M24 98L36 112L97 204V225M97 241V247L84 272L18 298H0', class: 'wall' });
  draw(side, 'path', { d: 'M25 117H38', class: 'gravity-disc' });
  draw(side, 'path', { d: 'M100 226L116 229V239L100 241Z', class: 'port', 'data-port': mark });
  const border = draw(side, 'path', { d: 'M72 232V190L32 128', class: 'interface', 'data-eline': '' });
  const thick = attributeWriter(cake, 'style');
  const outward = attributeWriter(border, 'style');
  const lost = classSwitch(border, 'lost');
  return now => {
    thick(`opacity:${(now.open ? 0.08 : 0.12 + 0.6 * now.sludge).toFixed(2)}`);
    outward(`transform:translateX(${Math.round(now.interface * 10)}px)`);
    lost(now.leaks);
  };
}

/** Paring disc, spindle with its belt, and the bottom that slides down for a discharge. */
function middle(bowl: Element): Moves {
  draw(bowl, 'path', { d: 'M-28 106H28', class: 'paring-disc' });
  draw(bowl, 'path', { d: 'M28 347H148M28 357H148', class: 'belt' });
  draw(bowl, 'path', { d: 'M-7 298V376H7V298', class: 'spindle' });
  draw(bowl, 'path', { d: 'M-28 343H28V361H-28ZM-28 347H28M-28 357H28', class: 'pulley' });
  draw(bowl, 'path', { d: 'M-94 238L-16 264H16L94 238V246L16 273H-16L-94 246Z', class: 'slide', 'data-slide': '' });
  const opens = classSwitch(bowl, 'open');
  return ({ open }) => opens(open);
}

type Leg = keyof ReturnType<typeof selectedPurifierPanel.flows>;

function oilPaths(m: SeparatorMimic, bowl: Element, [right, left]: readonly [Element, Element]): void {
  const rising = 'M5 236L70 243Q84 240 79 222L62 196L20 160V112';
  const ways = (
    [
      [bowl, 'pur-p-bowl', 'M0 66V230', 'fo', 'feed'],
      [right, 'pur-p-sepr', rising, 'lo-gold', 'clean'],
      [left, 'pur-p-sepl', rising, 'lo-gold', 'clean'],
      [right, 'pur-p-clean', 'M15 106V84H56', 'lo-gold', 'clean'],
      [right, 'pur-p-wint', 'M88 222V206L40 130V121H50L108 172', 'fw', 'water'],
    ] as const satisfies readonly (readonly [Element, string, string, string, Leg])[]
  ).map(([side, id, d, medium, leg]) => {
    const way = draw(side, 'path', { d, class: `pipe thin ${medium}`, 'data-pipe': id });
    return [leg, classSwitch(way, 'flow-off')] as const;
  });
  m.onRefresh(sim => {
    const flows = purifier.flows(sim, selectedPurifier.unit);
    for (const [leg, still] of ways) still(!flows[leg]);
  });
}

/** Names of the parts, clear of the moving ones. */
function callouts(m: SeparatorMimic): void {
  for (const [y, text, x, to] of [
    [72, 'PARING DISC → CLEAN OIL', -28, 106],
    [106, 'DISTRIBUTOR + FEED', -8, 120],
    [140, 'DISC STACK', -46, 164],
    [196, 'SLUDGE SPACE', -86, 218],
    [226, 'SLUDGE PORTS', -108, 234],
    [256, 'SLIDING BOWL BOTTOM', -60, 254],
    [288, 'OPERATING WATER IN', -46, 284],
  ] as const) {
    label(m.svg, 378, y, text, 'end');
    draw(m.svg, 'path', { d: `M382 ${y - 3.5}L${BOWL_X + x} ${to}`, class: 'leader' });
  }
}
