/**
 * Overview of the board, with each door in the colour of its state. A click on a door scrolls to it, a click on a group
 * to its first section.
 */
import { BODY_PX, D, EMCY_GROUP, layout, type PlacedGroup } from '../../panels/gsp-face';
import { acbState } from '../../panels/gsp-face-state';
import { gspLights, gspPanelUnits, gspUnitState } from '../../panels/gsp-panel';
import { groupLive, isBeingSequenced, sectionBand } from '../../panels/gsp-station';
import { stateClassWriter } from '../kit/dom';
import { draw, groupAt, label } from '../kit/draw';
import { type FromShip, type Mimic, makeControl, mimic, type PlantPanel } from '../kit/mimic';

const WIDE = 906;
const GAP = 300; // px between the board and the emergency panel, at the board's scale
const TOP = 16;
const HIGH = 48;

const CAPTION =
  'ONE CONTINUOUS 12.5 m LINE-UP — the group starter panels are sections A.1–A.7 and G.1–G.6 OF THIS BOARD. Click a block to scroll the elevation to it.';

type State = 'run' | 'start' | 'trip' | 'live' | 'stop' | 'dead';
type Cell = readonly [name: string, x: number, y: number, w: number, h: number, find: string, state: FromShip<State>];

function cells({ g, ws }: PlacedGroup): Cell[] {
  if (g.kind === 'gsp') {
    return gspPanelUnits(g.panel).map((unit, i): Cell => {
      const [x, y] = [(i % g.cols) * D.w, Math.floor(i / g.cols) * D.h];
      const state: FromShip<State> = ({ gsp }) =>
        isBeingSequenced(gsp, unit) ? 'start' : gspLights(gspUnitState(gsp, unit)).band;
      return [unit.item, x, y, D.w, D.h, `[data-gspdoor="${unit.id}"]`, state];
    });
  }
  let x = 0;
  return ws.map((w, i): Cell => {
    x += w;
    const state: FromShip<State> = sim => {
      if (g.kind === 'feeder') return sectionBand(sim, g, g.sections[i]).state as State;
      const { tripped, closed, live } = acbState(sim, g, i);
      return tripped ? 'trip' : !live ? 'dead' : closed ? 'live' : 'stop';
    };
    return [
      g.kind === 'incomer' ? g.sym : g.sections[i].sym,
      x - w,
      0,
      w,
      BODY_PX,
      `[data-gspgroup="${g.key}"]`,
      state,
    ];
  });
}

const main = layout();
const emergency = layout([EMCY_GROUP]);
const SCALE = WIDE / (main.width + GAP + emergency.width);
const GROUPS = [...main.groups, ...emergency.groups.map(place => ({ ...place, x0: main.width + GAP }))];

export const lvBoardOverview = mimic(926, TOP + HIGH + 24, 'The board in small', {}, m => {
  for (const place of GROUPS) group(m, place);
  m.label(10, TOP + HIGH + 16, CAPTION, 'start');
});

function group(m: Mimic<PlantPanel>, place: PlacedGroup): void {
  const { g, x0, w } = place;
  const block = groupAt(m.svg, 10 + SCALE * x0, TOP, { class: 'gsp-block', 'data-gspkey': g.key });
  draw(block, 'rect', { x: -1, y: -1, width: SCALE * w + 1, height: HIGH + 5, class: 'frame' });
  for (const [name, x, y, wide, high, find, state] of cells(place)) {
    const cell = groupAt(block, SCALE * x + 0.5, (HIGH * y) / BODY_PX + 0.5);
    const [width, height] = [SCALE * wide - 1.5, (HIGH * high) / BODY_PX - 1.5];
    draw(cell, 'rect', { width, height });
    draw(cell, 'path', { d: `M0 0L${width} ${height}M0 ${height}L${width} 0`, class: 'cross' });
    label(cell, width / 2, height / 2 + 4, name, 'middle', 'no');
    const paint = stateClassWriter<State>(cell);
    m.onRefresh(sim => paint(state(sim)));
    cell.addEventListener('click', event => {
      event.stopPropagation();
      show(m.svg, find, 'center');
    });
  }
  const strip = stateClassWriter<State>(
    draw(block, 'rect', { y: HIGH, width: SCALE * w - 1, height: 3, class: 'strip' }),
  );
  m.onRefresh(sim => strip(groupLive(sim, g) ? 'live' : 'dead'));
  m.label(10 + SCALE * (x0 + w / 2), 10, g.sym.replace(' + o/c', ''), 'middle', 'lbl lit');
  makeControl(block, m.sim, {
    title: `${g.sym} — ${g.title}`,
    press: () => show(m.svg, `[data-gspgroup="${g.key}"]`, 'start'),
  });
}

const show = (from: Element, find: string, inline: ScrollLogicalPosition): void =>
  from.closest('.screen')?.querySelector(find)?.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline });
