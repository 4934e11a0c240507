import type { SpokenText } from '../lessons/spoken-lesson-texts';
import { reportSayTest, type SayTest, sayTest } from '../sound/say-test';
import { spokenPreview } from '../sound/speech-text';

declare global {
  interface Window {
    __sayTest(): Promise<SayTest>;
    __say(text: string): string;
    __sayTestResult?: SayTest;
  }
}

/** Tours and sequences of the 3D scenes. They are plain tables in files with these names. */
const SCENES = import.meta.glob<Record<string, unknown>>('../scenes/*/*-{tours,sequences}.ts');

/** All texts with the key `name` in a table, at any depth. */
function* textsUnder(name: string, table: unknown, seen = new Set<unknown>()): Generator<string> {
  if (typeof table !== 'object' || table === null || seen.has(table)) return;
  seen.add(table);
  for (const [key, value] of Object.entries(table)) {
    if (key === name && typeof value === 'string') yield value;
    else yield* textsUnder(name, value, seen);
  }
}

const numbered = (src: string, file: string, texts: Iterable<string>): SpokenText[] =>
  [...texts].map((t, i) => ({ src, id: `${file}#${i}`, t }));

async function sceneTexts(): Promise<SpokenText[]> {
  const scenes = Object.entries(SCENES).map(async ([path, load]) => {
    const file = path.split('/').at(-1)!;
    const tables = await load();
    return ['say', 'en'].flatMap(key => numbered(`scene-${key}`, file, textsUnder(key, tables)));
  });
  return (await Promise.all(scenes)).flat();
}

const lessonTexts = async (): Promise<readonly SpokenText[]> =>
  (await import('../lessons/spoken-lesson-texts')).SPOKEN_LESSON_TEXTS;

async function tourTexts(): Promise<SpokenText[]> {
  const { TOUR } = await import('../screens/guide/texts/tour-steps');
  return numbered('app-tour', 'tour', textsUnder('en', TOUR));
}

/** Collects all texts that the voice may read, for the self-test of pronunciation. */
export async function buildCorpus(): Promise<SpokenText[]> {
  const sources = [lessonTexts, sceneTexts, tourTexts].map(load =>
    load().catch((error): readonly SpokenText[] => {
      console.warn('[saytest]', error);
      return [];
    }),
  );
  return (await Promise.all(sources)).flat();
}

async function runSayTest({ verbose = true } = {}): Promise<SayTest> {
  const result = sayTest(await buildCorpus());
  window.__sayTestResult = result;
  if (verbose) reportSayTest(result);
  return result;
}

export function sayTestOnLoad(): Promise<SayTest> {
  window.__sayTest = runSayTest;
  window.__say = text =>
    spokenPreview(text)
      .map(utterance => utterance.text)
      .join(' ‖ ');
  return runSayTest();
}
