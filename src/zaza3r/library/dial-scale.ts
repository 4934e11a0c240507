/** Scales of dials: numbers that can be read at a glance, and red zones only where no normal reading lies. */
import type { Vec2 } from './shapes';

interface ScaleTicks {
  /** Values that have a number. */
  readonly majors: readonly number[];
  readonly minors: readonly number[];
  readonly digits: number;
}

const NICE = [1, 2, 2.5, 5, 10];
const NUMBERS = { least: 4, best: 7, most: 9 }; // more would touch

/** Chooses the strokes of a scale. `whole` prefers whole numbers from 10 on, for panel meters, which have few numbers. */
export function scaleTicks(from: number, to: number, whole = false): ScaleTicks {
  const power = 10 ** Math.floor(Math.log10((to - from) / NUMBERS.most));
  const round = (v: number): number => +v.toFixed(6);
  const every = (step: number): number[] => {
    const first = Math.ceil(from / step - 1e-6);
    const last = Math.floor(to / step + 1e-6);
    return Array.from({ length: last - first + 1 }, (_, i) => round((first + i) * step));
  };
  const rank = (step: number): number => {
    const majors = every(step);
    if (majors.length < NUMBERS.least || majors.length > NUMBERS.most) return 100;
    const full = majors[0] === round(from) && majors[majors.length - 1] === round(to);
    const broken = whole && to >= 10 && step % 1 > 0;
    return Math.abs(majors.length - NUMBERS.best) + (full ? 0 : 10) + (broken ? 20 : 0);
  };
  const steps = NICE.flatMap(nice => [10 * nice * power, nice * power]).sort((a, b) => b - a);
  const chosen = steps.reduce((best, next) => (rank(next) < rank(best) ? next : best));
  const digits = Math.max(...every(chosen).map(v => `${v}`.split('.')[1]?.length ?? 0));
  return { majors: every(chosen), minors: every(chosen / 5), digits };
}

/** An instrument with its range and its limits. */
export interface Sensor {
  readonly tag?: string;
  readonly units?: string;
  readonly min?: number;
  readonly max?: number;
  readonly setpoint?: string;
  readonly red?: Vec2 | readonly Vec2[];
  /** Wedges at the rim that show where a switch acts. While the plant is stopped, a needle beyond them is no fault. */
  readonly marks?: readonly DialMark[];
}
export type DialMark = readonly [at: number, ink: keyof typeof MARK_COLOURS];
/** Colours of marks: the machine trips there, an alarm warns of that, or the machine starts. */
export const MARK_COLOURS = { trip: '#c8202a', warning: '#e39a00', start: '#1f66c4' } as const;

const NUMBER = '([+−-]?\\d+(?:\\.\\d+)?)';
/** Patterns for upper and lower limits in a text. */
const HIGH = [`(?:≤|\\bAH|\\bHH|\\bHIGH ALARM|\\bSV|\\bsafety)\\s*${NUMBER}`, `${NUMBER}\\s*\\([A-Z]*AH[A-Z]*\\)`];
const LOW = [`(?:≥|\\bAL|\\bLL|<)\\s*${NUMBER}`, `${NUMBER}\\s*\\([A-Z]*AL[A-Z]*\\)`];

/** The red zones of a dial. Without `red`, they follow from limits in the text of `setpoint`; if it has none, all is white. */
export function redBands({ min = 0, max = 10, setpoint = '', red }: Sensor): readonly Vec2[] {
  if (red) return (typeof red[0] === 'number' ? [red] : red) as readonly Vec2[];
  const limits = (forms: readonly string[]): number[] =>
    forms.flatMap(form =>
      [...setpoint.matchAll(new RegExp(form, 'g'))].map(found => Number(found[1].replace('−', '-'))),
    );
  const inside = (limit: number): boolean => limit > min + 0.02 * (max - min) && limit < max - 0.02 * (max - min);
  const low = Math.max(...limits(LOW).filter(inside));
  const high = Math.min(...limits(HIGH).filter(inside));
  return [
    ...(Number.isFinite(low) ? [[min, low] as const] : []),
    ...(Number.isFinite(high) ? [[high, max] as const] : []),
  ];
}
