/**
 * Finds places for the names of a study, so that their lines are short and never cross. Two lines that cross become shorter
 * when the names exchange their places, so names are exchanged until nothing becomes shorter.
 */

export interface Point {
  readonly x: number;
  readonly y: number;
}
/** A possible place for the middle of a name, px. */
export interface NamePlace extends Point {
  /** Over the machine, where the name needs a ground of its own. Taken only if there is nothing better. */
  readonly over?: boolean;
}

export const NAME_WIDTH = 216; // px, width of a name unless its words are longer
export const NAME_HEIGHT = 44;
const EDGE = 8;
const OVER = 300; // px of extra line that a place over the machine counts as

/**
 * Gives each part a place. Names stay in their `kept` places if they can. Without any, each part in turn gets the first choice,
 * and the result with the shortest lines counts.
 */
export function assignPlaces(
  parts: readonly Point[],
  places: readonly NamePlace[],
  kept: readonly (NamePlace | undefined)[] = [],
): NamePlace[] {
  const length = (i: number, { x, y, over }: NamePlace): number =>
    Math.hypot(parts[i].x - x, parts[i].y - y) + (over ? OVER : 0);
  const total = (taken: readonly NamePlace[]): number => taken.reduce((sum, place, i) => sum + length(i, place), 0);
  const settle = (taken: (NamePlace | undefined)[], first: number): NamePlace[] => {
    for (const i of [first, ...parts.keys()]) {
      taken[i] ??= places.filter(p => !taken.includes(p)).reduce((a, b) => (length(i, a) <= length(i, b) ? a : b));
    }
    return exchange(taken as NamePlace[], length);
  };
  if (!parts.length) return [];
  if (kept.some(Boolean)) return settle([...kept], 0);
  return parts.map((_, first) => settle([], first)).reduce((a, b) => (total(a) <= total(b) ? a : b));
}

function exchange(all: NamePlace[], length: (i: number, place: NamePlace) => number): NamePlace[] {
  for (let shorter = true; shorter; ) {
    shorter = false;
    for (const i of all.keys()) {
      for (let j = 0; j < i; j++) {
        const [a, b] = [all[i], all[j]];
        if (length(i, b) + length(j, a) >= length(i, a) + length(j, b) - 1e-6) continue;
        [all[i], all[j]] = [b, a];
        shorter = true;
      }
    }
  }
  return all;
}

/** The part of the picture that toolbars leave free, in pixels. */
interface Frame {
  readonly width: number;
  readonly top: number;
  readonly bottom: number;
  /** Width of a name. */
  readonly wide?: number;
}

/**
 * Rows of places along the four edges of the picture, moved inwards as far as the machine allows, so that the lines stay short.
 * `clear` is true where a name would not cover the machine, `free` where nothing else is in its way. Places that are not clear
 * are used as well, but count as `over` the machine.
 */
export function possiblePlaces(
  { width, top, bottom, wide = NAME_WIDTH }: Frame,
  clear: (place: Point) => boolean,
  free: (place: Point) => boolean,
): NamePlace[] {
  const across = Math.max(1, Math.floor((width - 2 * EDGE) / (wide + EDGE)));
  const down = Math.max(1, Math.floor((bottom - top - 3 * NAME_HEIGHT) / (2 * NAME_HEIGHT)));
  const column = (i: number): number => EDGE + ((width - 2 * EDGE) / across) * (i + 0.5);
  const line = (i: number): number => top + 1.5 * NAME_HEIGHT + 2 * NAME_HEIGHT * (i + 0.5);
  type Row = (by: number) => NamePlace[];
  const row =
    (count: number, at: (i: number) => Point, inwards: Point): Row =>
    by =>
      Array.from({ length: count }, (_, i) => ({ x: at(i).x + inwards.x * by, y: at(i).y + inwards.y * by })).filter(
        free,
      );
  const rows = [
    row(across, i => ({ x: column(i), y: top + NAME_HEIGHT / 2 }), { x: 0, y: 1 }),
    row(across, i => ({ x: column(i), y: bottom - NAME_HEIGHT / 2 }), { x: 0, y: -1 }),
    row(down, i => ({ x: EDGE + wide / 2, y: line(i) }), { x: 1, y: 0 }),
    row(down, i => ({ x: width - EDGE - wide / 2, y: line(i) }), { x: -1, y: 0 }),
  ];
  const places: NamePlace[] = [];
  const apart = (p: NamePlace): boolean =>
    !places.some(q => Math.abs(p.x - q.x) < wide && Math.abs(p.y - q.y) < NAME_HEIGHT);
  for (const at of rows) {
    const open = (shift: number): NamePlace[] => at(shift).filter(p => clear(p) && apart(p));
    let by = 0;
    while (by < 300 && open(by + 10).length === open(0).length) by += 10;
    places.push(...open(by));
  }
  const over = rows.flatMap(at => at(0)).filter(p => !clear(p));
  return [...places, ...over.map(p => ({ ...p, over: true }))];
}

/** A place that the line of another name runs through, if there is one. */
export function crossedPlace(
  taken: readonly NamePlace[],
  parts: readonly Point[],
  wide = NAME_WIDTH,
): NamePlace | undefined {
  const passes = (from: Point, to: Point, { x, y }: NamePlace): boolean =>
    Array.from({ length: 40 }, (_, i) => i / 39).some(
      t =>
        Math.abs(from.x + (to.x - from.x) * t - x) < wide / 2 &&
        Math.abs(from.y + (to.y - from.y) * t - y) < NAME_HEIGHT / 2,
    );
  return taken.find(place => taken.some((own, i) => own !== place && passes(own, parts[i], place)));
}
