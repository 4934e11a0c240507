/** A text that the voice may read, and where it stands. */
export interface SpokenText {
  readonly src: string;
  readonly id: string;
  readonly t: string;
}

/**
 * What lessons, exams and the question bank let the voice read, for the test that reads every spoken text of the ship. Whoever
 * writes such texts adds a row here that fetches them.
 */
export const LESSON_TEXTS: readonly (() => Promise<readonly SpokenText[]>)[] = [];
