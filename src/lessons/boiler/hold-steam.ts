import { clamp } from '../../base/maths';
import type { Step } from '../kit/lesson';

/** Keeps the steam pressure between two values, in bar, while the trainee reads. */
export const holdSteam =
  (from: number, to = 10): NonNullable<Step['tick']> =>
  ({ boiler }) => {
    boiler.steamP = clamp(boiler.steamP, from, to);
  };
