/** Speeds are multipliers of a phase's duration: above 1 slow motion, below 1 faster than real. */
import { speechAvailable, voiceEnabled } from '../sound/narration';

export interface SpeedSet {
  readonly key: string;
  readonly label: string;
  readonly def: number;
  readonly opts: readonly { readonly v: number; readonly t: string }[];
  cap(v: number): string;
}

const slow = (v: number): string => `slow-mo ×${v}`;
const fast = (v: number): string => `${Math.round(1 / v)}× faster than real`;
const REAL = 'real time';

export const SPEED_SETS = {
  slowmo: {
    key: 'slowmo',
    label: 'SLOW-MO',
    def: 25,
    opts: [
      { v: 10, t: '10×' },
      { v: 25, t: '25×' },
      { v: 50, t: '50×' },
      { v: 1, t: 'real' },
    ],
    cap: v => (v > 1 ? slow(v) : REAL),
  },
  fast: {
    key: 'fast',
    label: 'SPEED',
    def: 1,
    opts: [
      { v: 1, t: 'REAL' },
      { v: 0.25, t: '4× FAST' },
      { v: 0.125, t: '8× FAST' },
    ],
    cap: v => (v >= 1 ? REAL : fast(v)),
  },
  mixed: {
    key: 'mixed',
    label: 'SPEED',
    def: 1,
    opts: [
      { v: 10, t: '10× SLOW' },
      { v: 1, t: 'REAL' },
      { v: 0.25, t: '4× FAST' },
      { v: 0.125, t: '8× FAST' },
    ],
    cap: v => (v > 1 ? slow(v) : v === 1 ? REAL : fast(v)),
  },
} satisfies Record<string, SpeedSet>;

const offers = (set: SpeedSet, v: number): boolean => set.opts.some(chip => chip.v === v);

/** The speed, or the default one if the toolbar does not offer it: a scene never runs at a speed that the bar cannot show. */
export const snapSpeed = (set: SpeedSet, v: number): number => (offers(set, v) ? v : set.def);

/** The speed at which a scene opens. One that would be faster than real opens in real time if a voice can speak. */
export function openingSpeed(set: SpeedSet, authored: number): number {
  const heard = voiceEnabled() && speechAvailable();
  return authored < 1 && heard && offers(set, 1) ? 1 : authored;
}

/** The end of a caption: the speed, or that the words set the pace, and how long the real process takes. */
export function speedSuffix(set: SpeedSet, v: number, ms = 0, paced = false): string {
  const s = ms / 1000;
  const real = s < 1 ? '' : ` · ${s >= 10 ? Math.round(s) : s.toFixed(1)} s real`;
  return `  ·  ${paced ? 'slowed to the words' : set.cap(v)}${real}`;
}
