/**
 * Chooses a place on the ring for each label: the one nearest to its part on the screen, so that leaders stay short and cross
 * neither each other nor the model.
 */

interface OnScreen {
  /** −1 to 1, y up. */
  x: number;
  y: number;
}
export interface Slot extends OnScreen {
  /** Metres from the camera. */
  distance: number;
}

export const SLOT_COUNT = 18;
const EDGE = { x: 0.87, y: 0.88 }; // a label beyond this is clipped
const NEAREST = 0.55; // ring radii; a slot further in front of the model is not used
const MIDDLE = 0.35; // slots closer than this to the middle of the model cost more
const NOTABLE = 1e-4; // a smaller gain does not count

const square = (a: OnScreen, b: OnScreen): number => (a.x - b.x) ** 2 + (a.y - b.y) ** 2;

/** The cost of each slot by itself; infinite where a label would not be seen well. */
export function slotPenalties(slots: readonly Slot[], toRing: number, radius: number, column: number): number[] {
  const costs = slots.map(({ x, y, distance }) => {
    const near = Math.min(1, Math.max(0, (toRing - distance) / radius));
    const hidden = Math.abs(x) > EDGE.x || Math.abs(y) > EDGE.y || near > NEAREST;
    return hidden ? Infinity : 0.3 * near ** 2 + Math.max(0, MIDDLE - Math.abs(x - column)) ** 2;
  });
  return costs.some(Number.isFinite) ? costs : costs.map(() => 0);
}

/** Returns the index of each part's slot, in the order of the parts. */
export function assignSlots(parts: readonly OnScreen[], slots: readonly Slot[], penalty: readonly number[]): number[] {
  const cost = (part: number, slot: number): number => square(parts[part], slots[slot]) + penalty[slot];
  const taken = new Set<number>();
  const chosen = greedy(parts.length, cost, taken);
  chosen.forEach((now, part) => {
    if (now >= 0) return;
    chosen[part] = slots.findIndex((_, slot) => !taken.has(slot));
    taken.add(chosen[part]);
  });
  improve(chosen, cost, taken);
  untangle(chosen, parts, slots);
  return chosen;
}

type Cost = (part: number, slot: number) => number;

/** Takes the cheapest pairs first. Neighbours of a taken slot stay free as long as there are others. */
function greedy(count: number, cost: Cost, taken: Set<number>): number[] {
  const chosen = Array<number>(count).fill(-1);
  const pairs = [];
  for (let part = 0; part < count; part++) {
    for (let slot = 0; slot < SLOT_COUNT; slot++) {
      const price = cost(part, slot);
      if (Number.isFinite(price)) pairs.push({ part, slot, price });
    }
  }
  pairs.sort((a, b) => a.price - b.price || a.part - b.part || a.slot - b.slot);
  const blocked = new Set<number>();
  for (const spaced of [true, false]) {
    for (const { part, slot } of pairs) {
      if (chosen[part] >= 0 || taken.has(slot) || (spaced && blocked.has(slot))) continue;
      chosen[part] = slot;
      taken.add(slot);
      blocked.add((slot + 1) % SLOT_COUNT).add((slot + SLOT_COUNT - 1) % SLOT_COUNT);
    }
  }
  return chosen;
}

/** Moves labels to cheaper slots, because short leaders matter more than spacing. */
function improve(chosen: number[], cost: Cost, taken: Set<number>): void {
  for (let sweep = 0; sweep < 3; sweep++) {
    let moved = false;
    chosen.forEach((now, part) => {
      let best = now;
      for (let slot = 0; slot < SLOT_COUNT; slot++) {
        if (!taken.has(slot) && cost(part, slot) < cost(part, best) - NOTABLE) best = slot;
      }
      if (best === now) return;
      taken.delete(now);
      taken.add(best);
      chosen[part] = best;
      moved = true;
    });
    if (!moved) return;
  }
}

/** Exchanges the places of two leaders that cross, which makes them shorter in all. */
function untangle(chosen: number[], parts: readonly OnScreen[], slots: readonly Slot[]): void {
  for (let sweep = 0; sweep < 8; sweep++) {
    let swapped = false;
    for (let a = 0; a < parts.length; a++) {
      for (let b = a + 1; b < parts.length; b++) {
        if (!leadersCross(parts[a], slots[chosen[a]], parts[b], slots[chosen[b]])) continue;
        [chosen[a], chosen[b]] = [chosen[b], chosen[a]];
        swapped = true;
      }
    }
    if (!swapped) return;
  }
}

const side = (a: OnScreen, b: OnScreen, p: OnScreen): number =>
  Math.sign((b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x));
export const leadersCross = (a: OnScreen, b: OnScreen, c: OnScreen, d: OnScreen): boolean =>
  side(a, b, c) * side(a, b, d) < 0 && side(c, d, a) * side(c, d, b) < 0;

/** Bearings of labels if there is no camera: that of the part, or further on if it would crowd the last label. */
export function spreadBearings(bearings: readonly number[]): number[] {
  const gap = ((2 * Math.PI) / Math.max(bearings.length, 5)) * 0.86;
  const order = bearings.map((_, i) => i).sort((a, b) => bearings[a] - bearings[b]);
  const result = [...bearings];
  order.forEach((i, k) => {
    if (k) result[i] = Math.max(result[i], result[order[k - 1]] + gap);
  });
  return result;
}

/** A rectangle in pixels of the page, y down. */
export interface ScreenArea {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}
/** The middle of a label, and half its size. */
interface Box {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
}
const AIR = 5; // px of space around a label
/** px that a label moves rather than lie across a machine, and rather than hide a small one, such as a door. */
const HIDES = { across: 90, whole: 200 };

/** The share of a label that lies over others, 0 to 1. */
const covered = (label: ScreenArea, others: readonly ScreenArea[]): number => {
  const shared = others.reduce((sum, { left, right, top, bottom }) => {
    const wide = Math.min(label.right, right) - Math.max(label.left, left);
    const high = Math.min(label.bottom, bottom) - Math.max(label.top, top);
    return sum + Math.max(0, wide) * Math.max(0, high);
  }, 0);
  return Math.min(1, shared / ((label.right - label.left) * (label.bottom - label.top)));
};

/** The hidden share of whatever the label hides most, 0 to 1. */
const hidden = (label: ScreenArea, others: readonly ScreenArea[]): number =>
  Math.max(0, ...others.map(other => covered(other, [label])));

/**
 * Moves labels as little as possible, so that each lies within the picture, clear of the others and of toolbars, and beside the
 * machines where there is room.
 */
export function spreadLabels(
  labels: readonly Box[],
  { width, height, bars, machines = [] }: Pick<CalloutPicture, 'width' | 'height' | 'bars' | 'machines'>,
): { x: number; y: number }[] {
  const placed: (Box & ScreenArea)[] = [];
  const meets = (a: ScreenArea, b: ScreenArea): boolean =>
    a.left < b.right + AIR && b.left < a.right + AIR && a.top < b.bottom + AIR && b.top < a.bottom + AIR;
  const within = (v: number, half: number, all: number): number =>
    Math.round(Math.min(Math.max(v, half + AIR), Math.max(half + AIR, all - half - AIR)));
  for (const { x, y, w, h } of labels) {
    const at = (cx: number, cy: number): Box & ScreenArea => {
      const [mx, my] = [within(cx, w, width), within(cy, h, height)];
      return { x: mx, y: my, w, h, left: mx - w, right: mx + w, top: my - h, bottom: my + h };
    };
    const first = at(x, y);
    const taken = [...bars, ...placed];
    // Places beside, above and below whatever is in the way.
    const tries = [...taken, ...machines].flatMap(({ left, right, top, bottom }) => [
      at(first.x, top - h - AIR),
      at(first.x, bottom + h + AIR),
      at(left - w - AIR, first.y),
      at(right + w + AIR, first.y),
    ]);
    const cost = (box: Box & ScreenArea): number =>
      Math.hypot(box.x - first.x, box.y - first.y) +
      HIDES.across * covered(box, machines) +
      HIDES.whole * hidden(box, machines);
    const free = [first, ...tries].filter(box => !taken.some(other => meets(box, other)));
    placed.push(free.length ? free.reduce((a, b) => (cost(b) < cost(a) ? b : a)) : first);
  }
  return placed;
}

/** The picture as the page shows it, in pixels of the page. */
export interface CalloutPicture {
  readonly width: number;
  readonly height: number;
  /** Toolbars and cards over it. A part behind one cannot be seen, so its name is left out. */
  readonly bars: readonly ScreenArea[];
  /** Other signs in the picture. */
  readonly taken?: readonly ScreenArea[];
  /** Machines that names hide only if there is no other place. */
  readonly machines?: readonly ScreenArea[];
  /** Tag of the part that has a sign at the moment. */
  readonly signed?: string;
}
