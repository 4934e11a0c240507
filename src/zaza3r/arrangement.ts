/** Places on board: decks, frames and sides, as the cards write them. */

/** Height of each deck in the scenes, m: lower than on the ship, but in the same order and proportion. */
export const DECK = { DB: -1.25, TANKTOP: 0, D3: 3, D2: 5.7, D1: 8.2, UPPER: 8.2 } as const;
export const DECK_LABEL = {
  DB: 'DOUBLE BOTTOM',
  TANKTOP: 'TANK TOP (FLOOR)',
  D3: '3RD DECK',
  D2: '2ND DECK',
  D1: '1ST / A DECK',
  UPPER: 'UPPER DK',
} as const;
export type Deck = keyof typeof DECK;

/** The aft-most and forward-most frame of a room, and the x of both. */
interface Frames {
  aft: number;
  fwd: number;
  x0: number;
  x1: number;
}
const ENGINE_ROOM: Frames = { aft: 22, fwd: 58, x0: -9, x1: 9 };

/** The x of a frame. Frames count from aft, and forward is −x. */
export function frameX(frame: number, frames: Partial<Frames> = {}): number {
  const { aft, fwd, x0, x1 } = { ...ENGINE_ROOM, ...frames };
  return x1 + ((frame - aft) / (fwd - aft)) * (x0 - x1);
}

export interface PlaceOnBoard {
  readonly deck?: string;
  readonly fr?: number;
  readonly side?: string;
  /** Estimated, not taken from a drawing. */
  readonly est?: boolean;
}
const SIDES: Readonly<Record<string, string>> = { PORT: 'port side', STBD: 'stbd side', CL: 'centreline', AFT: 'aft' };

export function locLine(location?: PlaceOnBoard): string {
  if (!location) return '';
  const { deck = '', fr, side = '', est } = location;
  const words = [DECK_LABEL[deck as Deck] ?? deck, fr === undefined ? '' : `FR ${fr}`, SIDES[side] ?? side];
  return words.filter(Boolean).join(' · ') + (est ? '  (est.)' : '');
}
