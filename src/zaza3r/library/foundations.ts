/** Builds foundations under machines that would otherwise float above the plating. */
import { Vector3 } from 'three';
import type { Machine } from './machine';
import type { MachineBuilder } from './machine-builder';
import { legs, plinth, post } from './supports.parts';

/** A level surface on which a machine can stand. */
export interface Flat {
  readonly deck: string;
  readonly y: number;
  readonly x0: number;
  readonly x1: number;
  readonly z0: number;
  readonly z1: number;
  readonly floor?: boolean;
  /** Distance between the pillars below it, m. */
  readonly span?: number;
}
interface Footing {
  readonly min: { readonly x: number; readonly y: number; readonly z: number };
  readonly max: { readonly x: number; readonly y: number; readonly z: number };
}

const OVERLAP = 0.15; // m by which a machine must overlap a flat in both directions
const SEATED = 0.12; // m; a smaller gap between machine and flat is not visible
const MAX_PLINTH = 1.2; // m; higher machines stand on legs
const SHARE = 0.82; // width of a foundation, as a share of the machine's
const LEAST = 0.22; // m, least width of a foundation

/** The highest flat under a body, the first of equals. */
export function flatUnder<F extends Flat>({ min, max }: Footing, flats: readonly F[], tol = SEATED): F | undefined {
  let best: F | undefined;
  for (const flat of flats) {
    const across = Math.min(max.x, flat.x1) - Math.max(min.x, flat.x0);
    const deep = Math.min(max.z, flat.z1) - Math.max(min.z, flat.z0);
    if (across > OVERLAP && deep > OVERLAP && flat.y <= min.y + tol && (!best || flat.y > best.y)) best = flat;
  }
  return best;
}

interface SeatOptions {
  readonly tol?: number;
  readonly maxPlinth?: number;
}

/** Builds the missing foundations and returns them. `machines` must not include those that hang on pipes or walls. */
export function seatMachines(
  builder: MachineBuilder,
  machines: readonly Machine[],
  flats: readonly Flat[],
  options: SeatOptions = {},
): Machine[] {
  const { tol = SEATED, maxPlinth = MAX_PLINTH } = options;
  const built: Machine[] = [];
  for (const { box } of machines) {
    const flat = box.isEmpty() ? undefined : flatUnder(box, flats, tol);
    const gap = flat ? box.min.y - flat.y : 0;
    if (!flat || gap <= tol) continue;
    const size = box.getSize(new Vector3());
    const [w, d] = [size.x, size.z].map(side => Math.max(LEAST, SHARE * side));
    const { x, z } = box.getCenter(new Vector3());
    built.push(builder.add((gap <= maxPlinth ? plinth : legs)(w, gap, d), [x, flat.y, z]));
  }
  return built;
}

const DECK = -0.05; // m
const LOWEST = 0.06; // m above the deck; a machine that stands lower needs no stool

/** Stools under light machines. Their tops count as flats. */
export class SupportSet {
  readonly flats: Flat[] = [];
  private readonly deckY: number;

  constructor(deckY = DECK) {
    this.deckY = deckY;
  }

  add(x: number, z: number, topY: number, w = 0.6, d = 0.6): this {
    if (topY > this.deckY + LOWEST) {
      this.flats.push({ deck: 'SUPPORT', y: topY, x0: x - w / 2, x1: x + w / 2, z0: z - d / 2, z1: z + d / 2 });
    }
    return this;
  }

  finalize(builder: MachineBuilder): readonly Flat[] {
    for (const { x0, x1, z0, z1, y } of this.flats) {
      const [w, d, h] = [x1 - x0, z1 - z0, y - this.deckY];
      builder.add((Math.max(w, d) < 0.3 ? post : plinth)(w, h, d), [(x0 + x1) / 2, this.deckY, (z0 + z1) / 2]);
    }
    return this.flats;
  }
}
