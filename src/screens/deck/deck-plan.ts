/**
 * Plan of both mooring decks, bow to the left, with the cargo area between them shortened. Each winch lies
 * athwartships, brake outboard and motor inboard; a line leads from its drum to the ship's side.
 */
import { fmt } from '../../base/format';
import * as deck from '../../panels/deck-panel';
import { WINCHES } from '../../plant/deck/deck-tables';
import { isWindlass } from '../../plant/deck/deck-winch';
import { attributeWriter, classSwitch, stateClassWriter, textWriter } from '../kit/dom';
import { draw, groupAt, label } from '../kit/draw';
import { type Mimic, makeControl, mimic } from '../kit/mimic';

type Plan = Mimic<typeof deck>;

const MIDDLE = 100;
const OUT = 54; // from the centreline to a drum
const HULL = 'M14 100C20 66 80 10 230 8H880Q912 8 912 40V160Q912 192 880 192H230C80 190 20 134 14 100Z';

interface Place {
  readonly x: number;
  /** -1 on the upper side of the drawing, 1 on the lower. */
  readonly side: -1 | 1;
  /** Path of its line: from the drum along the deck, then out to the ship's side. */
  readonly line: string;
}

const upper = (x: number, line: string): Place => ({ x, side: -1, line });
const lower = (x: number, line: string): Place => ({ x, side: 1, line });
const drum = (side: -1 | 1): number => MIDDLE + side * OUT;

/** In the order of `WINCHES`. */
const PLACES: readonly Place[] = [
  upper(176, `M163 ${drum(-1)}H130V18`),
  lower(176, `M163 ${drum(1)}H130V182`),
  upper(316, `M303 ${drum(-1)}H272V8`),
  lower(316, `M303 ${drum(1)}H272V192`),
  upper(640, `M653 ${drum(-1)}H684V8`),
  upper(786, `M799 ${drum(-1)}H912`),
  lower(786, `M799 ${drum(1)}H912`),
  lower(640, `M653 ${drum(1)}H684V192`),
];

const LIFTER = 17; // from the drum to the cable lifter
const HAWSE = 38;

export const deckPlan = mimic(926, 200, 'Deck plan', deck, m => {
  draw(m.svg, 'path', { d: HULL, class: 'deck-hull' });
  cargo(m);
  draw(m.svg, 'path', { d: `M92 ${MIDDLE}H400M576 ${MIDDLE}H838`, class: 'signal' });
  m.label(64, MIDDLE + 3.5, 'BOW', 'middle', 'lbl lit');
  m.label(874, MIDDLE + 3.5, 'STERN', 'middle', 'lbl lit');
  strands(m);
  for (const i of PLACES.keys()) winch(m, i);
});

/** The cargo area between the two decks, shortened. */
function cargo(m: Plan): void {
  for (const x of [412, 450, 498, 536]) {
    draw(m.svg, 'path', {
      d: `M${x} 22h32v156h-32ZM${x} 48h32M${x} 74h32M${x} 100h32M${x} 126h32M${x} 152h32`,
      class: 'deck-bay',
    });
  }
  draw(m.svg, 'path', { d: 'M487 2Q481 52 487 100T487 198M493 2Q487 52 493 100T493 198', class: 'deck-cut' });
}

/** Chains and lines move with their drums. */
function strands(m: Plan): void {
  const moved = PLACES.flatMap(({ side, line }, i) => {
    const { id } = WINCHES[i];
    const made = [strand(m, line, 'rope', `line-${i}`, `line${id}`)];
    if (id === 'W1' || id === 'W2') {
      const y = drum(side) - side * LIFTER;
      made.push(strand(m, `M160 ${y}H${HAWSE}`, 'chain', `chain-${i}`, `chain${id}`));
    }
    return made;
  });
  m.onRefresh(sim => {
    const speeds = deck.flows(sim);
    for (const move of moved) move(speeds);
  });
}

type Leg = keyof ReturnType<typeof deck.flows>;

function strand(m: Plan, d: string, look: 'rope' | 'chain', id: string, leg: Leg) {
  draw(m.svg, 'path', { d, class: `pipe-bed ${look}` });
  const thread = draw(m.svg, 'path', { d, class: `pipe ${look}`, 'data-pipe': id });
  const [still, back] = [classSwitch(thread, 'flow-off'), classSwitch(thread, 'flow-rev')];
  return (speeds: Readonly<Record<Leg, number>>): void => {
    still(!speeds[leg]);
    back(speeds[leg] < 0);
  };
}

/* Outlines with the drum in the middle and the ship's side above. */
const DRUM = 'M-13 -17H13V5H-13ZM-19 -21H19V-17H-19ZM-19 5H19V9H-19Z';
const TWIN = 'M-13 -17H13V5H-13ZM-19 -21H19V-17H-19ZM-19 -8H19V-4H-19ZM-19 5H19V9H-19Z'; // two drums on one shaft
const WRAPS = 'M-13 -13.5H13M-13 -10.5H13M-13 -1.5H13M-13 1.5H13';
const WINDLASS = 'M-16 12H16V22H-16ZM-15 26H15V34H-15ZM-9 34H9V48H-9Z'; // cable lifter, gear, motor
const MOORING = 'M-15 13H15V23H-15ZM-9 23H9V39H-9Z';
const POCKETS = 'M-9 12V22M-3 12V22M3 12V22M9 12V22';

function winch(m: Plan, i: number): void {
  const { x, side } = PLACES[i];
  const { id, loc, twin, kw } = WINCHES[i];
  const windlass = isWindlass(i);
  const forward = loc === 'BOW';
  const g = groupAt(m.svg, x, drum(side), { class: 'mch' });
  const frame = { x: -26, y: side < 0 ? -31 : -53, width: 52, height: 84, rx: 3 };
  draw(g, 'rect', { ...frame, class: 'chosen' });
  const body = draw(g, 'g', { transform: side < 0 ? undefined : 'scale(1 -1)' });
  draw(body, 'path', { d: 'M0 -21V34', class: 'shaft' });
  draw(body, 'path', { d: windlass ? WINDLASS : MOORING, class: 'drive' });
  if (windlass) draw(body, 'path', { d: POCKETS, class: 'pockets' });
  draw(body, 'path', { d: twin ? TWIN : DRUM, class: 'machine' });
  draw(body, 'path', { d: WRAPS, class: 'wraps' });
  const band = draw(body, 'rect', { x: -19, width: 38, height: 4, rx: 1, 'data-brake': i });
  draw(g, 'rect', { ...frame, class: 'hit' });

  const [away, anchor] = forward ? [30, 'start' as const] : [-30, 'end' as const];
  label(g, away, -2, id, anchor, 'val');
  const tag = label(g, away, 12, '', anchor);
  tag.setAttribute('data-wtag', String(i));
  makeControl(g, m.sim, {
    press: sim => deck.orders.select(sim, i),
    title: `${id} — ${loc}, ${kw} kW`,
    marks: { 'data-dev': `deck-plan-${i}`, 'data-winch': id },
  });
  if (windlass) chainCounter(m, i);

  const state = stateClassWriter(g, 'mch-');
  const chosen = classSwitch(g, 'sel');
  const [grip, where] = [attributeWriter(band, 'class'), attributeWriter(band, 'y')];
  const write = textWriter(tag);
  m.onRefresh((sim, says) => {
    state(deck.states(sim).winches[i]);
    chosen(sim.deck.sel === i);
    const { brake } = sim.deck.w[i];
    grip(brake ? 'holds' : 'free');
    where(brake ? '-25' : '-29'); // on its drum when applied, off it when released
    write(says.tags[i]);
  });
}

/** Shows the length of chain that is out, and the anchor while it is housed. */
function chainCounter(m: Plan, i: number): void {
  const { side } = PLACES[i];
  const y = drum(side) - side * LIFTER;
  const figure = label(m.svg, 96, side < 0 ? y + 18 : y - 9, '0.0 shk', 'middle', 'val');
  figure.setAttribute('data-chaincnt', String(i));
  const anchor = draw(groupAt(m.svg, HAWSE - 2, y), 'path', {
    d: 'M8 0H-8M-3 -8Q-12 0 -3 8M3 -3V3',
    class: 'deck-anchor',
  });
  const gone = classSwitch(anchor, 'hidden');
  const write = textWriter(figure);
  m.onRefresh(sim => {
    const { chain, anchorHoused } = sim.deck.w[i];
    write(`${fmt(chain)} shk`);
    gone(!anchorHoused);
  });
}
