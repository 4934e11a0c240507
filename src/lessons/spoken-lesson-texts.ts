/** All texts of lessons, challenges and questions that are read aloud, for the test that checks every spoken text. */
import { FIXES } from './fixes';
import { LESSONS } from './lessons';
import { QUESTIONS } from './questions';

/** A text that the voice may read. */
export interface SpokenText {
  readonly src: string; // kind of source, such as `lesson-title`
  readonly id: string; // place within it
  readonly t: string; // the text
}

export const SPOKEN_LESSON_TEXTS: readonly SpokenText[] = [
  ...LESSONS.flatMap(({ id, title, intro, steps }): SpokenText[] => [
    { src: 'lesson-title', id: `L:${id}`, t: title.en },
    { src: 'learn-say', id: `lesson:${id}:intro`, t: intro },
    ...steps.flatMap((step, i): SpokenText[] => [
      { src: 'step-title', id: `${id}:${i}`, t: step.sayTitle ?? step.title.en },
      { src: step.say ? 'learn-say' : 'step-text-fallback', id: `${id}:${i}`, t: step.say ?? step.text.en },
    ]),
  ]),
  ...QUESTIONS.map(
    (one): SpokenText => ({ src: 'coc', id: `coc:${one.n}`, t: 'model' in one ? one.model.en : one.q.en }),
  ),
  ...Object.entries(FIXES).map(([fault, { en }]): SpokenText => ({ src: 'challenge', id: `chal:${fault}`, t: en })),
];
