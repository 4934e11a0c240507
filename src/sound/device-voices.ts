/** The voices of this computer, and which of them reads to the trainee. */
import { store, stored } from '../base/stored';

const PINNED = 'qve_voice_name';
const PUBLISHED = 400; // ms in which an engine that has voices names them

export const speechEngine = (): SpeechSynthesis | undefined => globalThis.speechSynthesis;

/** The trainee's own choice, or empty: then the best one speaks. */
export const preferredVoice = (): string => stored(PINNED) ?? '';
export const setPreferredVoice = (name: string): void => store(PINNED, name);

type Named = Pick<SpeechSynthesisVoice, 'name' | 'lang'>;

/** What a name or language tells of a voice. Of each group the first row that fits counts. */
const MERITS: readonly (readonly (readonly [points: number, of: 'name' | 'lang', fits: RegExp])[])[] = [
  [[100, 'name', /natural|neural/]],
  [[80, 'name', /premium|enhanced/]],
  [[50, 'name', /google/]],
  [[40, 'name', /microsoft/]],
  [[30, 'name', /samantha|daniel|karen|moira|alex|allison|ava|tom|nathan|oliver|serena/]],
  [[12, 'name', /\b(david|mark|guy|andrew|eric|brian|matthew|aaron|christopher|roger|steffan|ryan|thomas)\b/]],
  [
    [10, 'lang', /^en-us$/],
    [6, 'lang', /^en-gb$/],
  ],
  [[-100, 'name', /espeak|eloquence|compact|pico|festival/]],
  [
    [
      -200,
      'name',
      /albert|bad news|bahh|bells|boing|bubbles|cellos|deranged|good news|jester|junior|kathy|organ|princess|ralph|superstar|trinoids|whisper|wobble|zarvox|fred|grandma|grandpa|rocko|shelley|sandy|flo|eddy|reed|novelty/,
    ],
  ],
];

export function voiceScore(voice: Named, pinned = ''): number {
  const says = { name: voice.name.toLowerCase(), lang: voice.lang.toLowerCase() };
  const merits = MERITS.map(group => group.find(([, of, fits]) => fits.test(says[of]))?.[0] ?? 0);
  return merits.reduce((sum, points) => sum + points, pinned && voice.name === pinned ? 1000 : 0);
}

const speaking = (language: string, pinned: string, voices: readonly SpeechSynthesisVoice[]) =>
  voices
    .filter(({ lang }) => lang.toLowerCase().startsWith(language))
    .sort((a, b) => voiceScore(b, pinned) - voiceScore(a, pinned) || a.name.localeCompare(b.name));

/** Asked once as the page opens, since most engines only then begin to look for their voices. */
const voicesNow = (): SpeechSynthesisVoice[] => speechEngine()?.getVoices() ?? [];
voicesNow();

export const hasVoice = (): boolean => voicesNow().length > 0;

let waited: Promise<void> | undefined;

/** An engine that names no voice is waited for once in a run, and briefly. */
export async function getVoicesReady(): Promise<SpeechSynthesisVoice[]> {
  const engine = speechEngine();
  if (engine && !hasVoice()) {
    await (waited ??= new Promise(named => {
      engine.addEventListener('voiceschanged', () => named(), { once: true });
      setTimeout(named, PUBLISHED);
    }));
  }
  return voicesNow();
}

/** Who reads each language; Burmese that nobody can read is left to the English voice. */
export async function readers(): Promise<Record<'en' | 'my', SpeechSynthesisVoice | undefined>> {
  const voices = await getVoicesReady();
  const [en] = speaking('en', preferredVoice(), voices);
  const [my = en] = speaking('my', preferredVoice(), voices);
  return { en, my };
}

export interface VoiceEntry {
  readonly name: string;
  readonly lang: string;
  /** Speaks without a network. */
  readonly local: boolean;
  /** Speaks unless the trainee chooses. */
  readonly auto: boolean;
}

/** English voices, the best first; the trainee's choice does not move them. */
export const listVoices = async (): Promise<VoiceEntry[]> =>
  speaking('en', '', await getVoicesReady()).map(({ name, lang, localService }, i) => ({
    name,
    lang,
    local: localService,
    auto: i === 0,
  }));
