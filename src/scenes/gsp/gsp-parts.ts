/** The main switchboard and the separate emergency starter panel. Metres; −x is forward, both boards face +z. */
import { BOARD_PX, EMCY_GROUP, LINEUP, layout, px2m } from '../../panels/gsp-face';
import type { PlaceOnBoard } from '../../zaza3r/arrangement';
import type { Vec3 } from '../../zaza3r/library/shapes';
import type { LivePart } from '../../zaza3r/live/live-spec';
import { type Switchboard, switchboard } from './gsp-board';
import { BOARD_TEXTS, type TextsWithTag } from './gsp-texts';

export const FRONT = -0.95;
export const FLOOR_BESIDE = 1.6; // m of floor beyond the ends of the boards
const GAP = 1.45; // m between the two boards
const HIGH = px2m(BOARD_PX);
export const BOARD_HALF_WIDTH = px2m(layout().width) / 2;

const MAIN_AT: Vec3 = [-BOARD_HALF_WIDTH, 0, FRONT];
const EMCY_AT: Vec3 = [BOARD_HALF_WIDTH + GAP, 0, FRONT];
const MAIN = switchboard(LINEUP, MAIN_AT);
const EMCY = switchboard([EMCY_GROUP], EMCY_AT);
export const EMCY_RIGHT_X = EMCY_AT[0] + EMCY.wide;
export const EMCY_X = EMCY_AT[0] + EMCY.wide / 2;

/** A whole board, with the live elements of all its doors. */
function switchboardPart({ board, wide }: Switchboard, at: Vec3, words: TextsWithTag, loc: PlaceOnBoard): LivePart {
  const x = at[0] + wide / 2;
  return {
    ...words,
    ...board.bindings,
    heading: 'BOARDS',
    machine: { kind: 'panel', shape: board.shape, at },
    r: 0.4,
    at: [x, HIGH + 0.62, at[2]],
    focusPos: [x, HIGH / 2, at[2]],
    size: [wide, HIGH],
    face: [0, 0, 1],
    name: words.tag,
    nameAt: [at[0] + 0.6, HIGH, at[2]], // above the forward end, as the middle is full of names
    hero: true,
    loc,
  };
}

export const GSP_PARTS: readonly LivePart[] = [
  ...MAIN.parts,
  switchboardPart(MAIN, MAIN_AT, BOARD_TEXTS.main, { deck: 'TANKTOP', fr: 38, side: 'PORT', est: true }),
  ...EMCY.parts,
  switchboardPart(EMCY, EMCY_AT, BOARD_TEXTS.emcy, { deck: 'D1', fr: 30, side: 'PORT', est: true }),
];
