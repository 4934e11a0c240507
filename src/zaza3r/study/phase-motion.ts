/** Functions for the movements in a phase: from where, to where, and in which part of the phase. */
import { clamp } from '../../base/maths';

/** Quadratic easing from 0 to 1: starts and ends gently. */
export const ease = (t: number): number => (t < 0.5 ? 2 * t ** 2 : 1 - (2 - 2 * t) ** 2 / 2);

/** Goes gently from one value to another while the phase goes from 0 to 1. */
export const easeBetween = (from: number, to: number, k: number): number => from + (to - from) * ease(k);

/** 0 until the phase has come to `from`, 1 after `to`, with a gentle change in between. */
export const easeDuring = (k: number, from: number, to: number): number => ease(clamp((k - from) / (to - from), 0, 1));
