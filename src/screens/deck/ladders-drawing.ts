/**
 * The ship's side seen from a boat. A stowed ladder lies along the deck edge; a lowered one hangs from its upper
 * platform at its own angle. The pilot's rope ladder begins where the slant ladder ends.
 */
import type { Simulation } from '../../core/simulation';
import * as deck from '../../panels/deck-panel';
import { DECK_DATA } from '../../plant/deck/deck-tables';
import { attributeWriter, stateClassWriter, textWriter } from '../kit/dom';
import { draw, groupAt, label } from '../kit/draw';
import { type Mimic, makeControl, mimic } from '../kit/mimic';

type Side = Mimic<typeof deck>;

const M = 17; // units to a metre
const DECK = 84;
const SEA = DECK + 10.6 * M;
const HIGH = 290;
const RAIL = 22; // height of a handrail

export const laddersDrawing = mimic(926, HIGH, "Ship's side", deck, m => {
  draw(m.svg, 'rect', { x: 0, y: DECK, width: 926, height: HIGH - DECK, class: 'side-plating' });
  draw(m.svg, 'path', { d: `M0 ${DECK}H926`, class: 'side-edge' });
  draw(m.svg, 'path', { d: railing(), class: 'side-rail' });
  draw(m.svg, 'rect', { x: 0, y: SEA, width: 926, height: HIGH - SEA, class: 'side-sea' });
  draw(m.svg, 'path', { d: `M0 ${SEA}H926`, class: 'side-line', 'data-pipe': 'wl2' });
  m.label(12, SEA - 12, "SHIP'S SIDE", 'start');
  m.label(914, SEA + 14, 'L.W.L', 'end', 'lbl lit');
  ladder(m, 26, ACC);
  ladder(m, 408, PSL);
  reel(m, 788);
});

const railing = (): string =>
  `M0 ${DECK - RAIL}H926M0 ${DECK - RAIL / 2}H926${Array.from({ length: 24 }, (_, i) => `M${12 + i * 40} ${DECK - RAIL}v${RAIL}`).join('')}`;

interface LadderRow {
  readonly id: 'acc' | 'psl';
  readonly name: string;
  readonly metres: number;
  readonly lowered: number; // °
  readonly says: 'accArm' | 'pslArm';
  readonly press: (sim: Simulation) => void;
}
const ACC: LadderRow = {
  id: 'acc',
  name: 'ACCOMMODATION LADDER',
  metres: DECK_DATA.accLen,
  lowered: DECK_DATA.accAngleMin,
  says: 'accArm',
  press: deck.orders.accArm,
};
const PSL: LadderRow = {
  id: 'psl',
  name: 'PILOT SLANT LADDER',
  metres: DECK_DATA.pslLen,
  lowered: DECK_DATA.pslAngleMin,
  says: 'pslArm',
  press: deck.orders.pslArm,
};

function ladder(m: Side, x: number, { id, name, metres, lowered, says, press }: LadderRow): void {
  const long = Math.round(metres * M);
  const fall = long - 40; // where its winch wire is attached
  const g = groupAt(m.svg, x, DECK + 14, { class: 'mch' });
  const davit = draw(g, 'path', { d: `M${fall + 12} -14V-62H${fall - 5}`, class: 'side-davit' });
  const wire = draw(g, 'path', { class: 'side-wire' });
  const arm = draw(g, 'g', { class: 'side-arm', 'data-arm': id });
  const steps = Array.from({ length: Math.floor((long - 28) / 12) }, (_, i) => `M${18 + i * 12} -8v16`).join('');
  draw(arm, 'path', { d: steps, class: 'steps' });
  draw(arm, 'path', {
    d: `M0 -8H${long}M0 8H${long}M4 -30H${long - 8}${[4, long / 3, (2 * long) / 3, long - 8].map(post => `M${post} -30V-8`).join('')}`,
    class: 'stringers',
  });
  draw(arm, 'rect', { x: 0, y: -32, width: long, height: 44, class: 'hit' });
  draw(g, 'rect', { x: -20, y: -8, width: 28, height: 9, class: 'side-platform' });
  g.insertBefore(arm, davit);
  const text = label(m.svg, x - 18, 14, `${name} — STOWED`, 'start', 'lbl lit');
  text.setAttribute('data-armlbl', id);
  makeControl(g, m.sim, { press, marks: { 'data-dev': `deck-${id}-arm` } }, name);

  const state = stateClassWriter(g, 'mch-');
  const [turn, hang] = [attributeWriter(arm, 'style'), attributeWriter(wire, 'd')];
  const write = textWriter(text);
  m.onRefresh((sim, lines) => {
    const angle = Math.round((lowered * sim.deck[id].pos) / 10) / 10;
    const slope = (angle * Math.PI) / 180;
    state(deck.states(sim)[id]);
    turn(`transform:rotate(${angle}deg)`);
    hang(`M${fall - 5} -62L${(fall * Math.cos(slope)).toFixed(1)} ${(fall * Math.sin(slope)).toFixed(1)}`);
    write(lines[says]);
  });
}

/** The reel travels along its rail to three places; its ladder hangs down to the sea. */
function reel(m: Side, x: number): void {
  const { reelStops, reelTravelM, ropeLen } = DECK_DATA;
  const rail = reelTravelM * M;
  draw(m.svg, 'path', { d: `M${x - 14} ${DECK - 1}H${x + rail + 14}`, class: 'side-track' });
  for (let i = 0; i < reelStops; i++) {
    draw(m.svg, 'path', { d: `M${x + (i * rail) / (reelStops - 1)} ${DECK - 1}v5`, class: 'side-track' });
  }
  m.label(914, 14, 'PILOT ROPE-LADDER REEL', 'end', 'lbl lit');
  const g = groupAt(m.svg, 0, 0, { class: 'mch', 'data-dev': 'deck-reel-arm' });
  const ropes = draw(g, 'path', { class: 'side-rope', 'data-reelrope': '' });
  const rungs = draw(g, 'path', { class: 'side-rungs' });
  draw(g, 'path', { d: `M-15 ${DECK - 2}L-7 ${DECK - 28}H7L15 ${DECK - 2}Z`, class: 'side-davit' });
  draw(g, 'circle', { cx: 0, cy: DECK - 32, r: 16, class: 'machine' });
  const turns = groupAt(g, 0, DECK - 32);
  draw(turns, 'path', { d: 'M-12 0H12M0 -12V12', class: 'contact', 'data-rotor': '' });
  const state = stateClassWriter(g, 'mch-');
  const place = attributeWriter(g, 'transform');
  const [hang, step] = [attributeWriter(ropes, 'd'), attributeWriter(rungs, 'd')];
  m.onRefresh(sim => {
    const { travelM, pos } = sim.deck.reel;
    state(deck.states(sim).reel);
    place(`translate(${Math.round(x + travelM * M)} 0)`);
    const foot = Math.round(DECK + Math.min((ropeLen * M * pos) / 100, SEA - DECK + 4));
    hang(`M14 ${DECK - 26}V${foot}M26 ${DECK - 26}V${foot}`);
    step(`M20 ${DECK}V${foot}`);
  });
}
