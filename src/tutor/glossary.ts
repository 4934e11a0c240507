import type { Term } from './terms';

/** What the words of the lessons name on the screens, by training module. */
export const termsOf = (_module: string): readonly Term[] => [];
