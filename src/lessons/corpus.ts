/** A text that the voice may read, and where it stands. */
export interface SpokenText {
  readonly src: string;
  readonly id: string;
  readonly t: string;
}

async function lessonTexts(): Promise<SpokenText[]> {
  const { LESSONS } = await import('./lessons');
  return LESSONS.flatMap(lesson => [
    { src: 'lesson-title', id: `L:${lesson.id}`, t: lesson.title.en },
    ...lesson.steps.flatMap(({ title, text, sayTitle, say }, n) => [
      { src: 'step-title', id: `${lesson.id}:${n}`, t: sayTitle ?? title.en },
      { src: say === undefined ? 'step-text-fallback' : 'learn-say', id: `${lesson.id}:${n}`, t: say ?? text.en },
    ]),
  ]);
}

async function questionTexts(): Promise<SpokenText[]> {
  const { QUESTIONS } = await import('./oral');
  return QUESTIONS.map(question => {
    const { en } = question.type === 'examiner' ? question.model : question.q;
    return { src: 'coc', id: `coc:${question.n}`, t: en };
  });
}

async function challengeTexts(): Promise<SpokenText[]> {
  const { FIXES } = await import('./fixes');
  return Object.entries(FIXES).map(([fault, { en }]) => ({ src: 'chal', id: `chal:${fault}`, t: en }));
}

/**
 * What the voice reads of lessons, questions and challenges, for the test that reads every spoken text of the ship. Whoever
 * writes other such texts adds a row that fetches them.
 */
export const LESSON_TEXTS: readonly (() => Promise<readonly SpokenText[]>)[] = [
  lessonTexts,
  questionTexts,
  challengeTexts,
];
