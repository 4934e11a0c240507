import { clamp } from '../../base/maths';
import type { Step } from '../kit/lesson';

/** Keeps the pressure between two figures, in bar, for as long as somebody reads about it. */
export const holdSteam =
  (from: number, to = 10): NonNullable<Step['tick']> =>
  ({ boiler }) => {
    boiler.steamP = clamp(boiler.steamP, from, to);
  };
