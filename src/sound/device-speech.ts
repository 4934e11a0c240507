/** Speaks through the computer's own speech engine, one utterance at a time: engines lose what is queued ahead. */
import { hasVoice, readers, speechEngine } from './device-voices';
import { spokenPreview, type Utterance } from './speech-text';

const RATE = 0.94;
const PITCH = 0.95;
const TAG = { en: 'en-US', my: 'my-MM' };
const REST = { look: 25, looks: 12 }; // ms; an engine that was just cut short needs a moment
const NUDGE = 5000; // ms; some engines fall asleep over a long text

/** A shell around the page that speaks itself. The desktop's windows have none. */
interface SpeechBridge {
  call(request: { speak: readonly Utterance[] } | { stop: true }): Promise<unknown>;
}
const bridge = (): SpeechBridge | undefined => (globalThis as { speechBridge?: SpeechBridge }).speechBridge;

/** Whether a text without a recording would be heard. */
export const canSpeak = (): boolean => !!bridge() || hasVoice();

const sleep = (ms: number): Promise<void> => new Promise(awake => setTimeout(awake, ms));
const letters = (utterances: readonly Utterance[]): number =>
  utterances.reduce((sum, { text }) => sum + text.length, 0);

/**
 * Resolves when it is done, when it is hung up, or when nobody will ever tell: the lesson goes on. `giveUp` is called in the
 * last case.
 */
function atMost(
  ms: number,
  hungUp: AbortSignal,
  begin: (done: () => void) => void,
  giveUp = (): void => {},
): Promise<void> {
  return new Promise(over => {
    const done = (): void => {
      clearTimeout(watch);
      hungUp.removeEventListener('abort', done);
      over();
    };
    const watch = setTimeout(() => {
      done();
      giveUp();
    }, ms);
    hungUp.addEventListener('abort', done);
    begin(done);
  });
}

async function speakThrough(shell: SpeechBridge, utterances: readonly Utterance[], hungUp: AbortSignal): Promise<void> {
  await atMost(4000 + 120 * letters(utterances), hungUp, done => {
    shell.call({ speak: utterances }).then(done, done);
  });
  if (hungUp.aborted) void shell.call({ stop: true }).catch(() => {});
}

async function speakSegs(
  engine: SpeechSynthesis,
  utterances: readonly Utterance[],
  hungUp: AbortSignal,
): Promise<void> {
  const voices = await readers();
  for (const { lang, text } of utterances) {
    for (let n = 0; n < REST.looks && (engine.speaking || engine.pending); n++) await sleep(REST.look);
    if (hungUp.aborted) return;
    const words = new SpeechSynthesisUtterance(text);
    Object.assign(words, { lang: TAG[lang], rate: RATE, pitch: PITCH });
    if (voices[lang]) words.voice = voices[lang];
    const nudge = setInterval(() => engine.resume(), NUDGE);
    const speak = (done: () => void): void => {
      words.onend = words.onerror = done;
      engine.speak(words);
    };
    await atMost(2500 + 130 * text.length, hungUp, speak, () => engine.cancel()); // or all that follows would wait behind it
    clearInterval(nudge);
  }
}

export async function speakParts(parts: readonly string[], hungUp: AbortSignal): Promise<void> {
  const shell = bridge();
  const engine = speechEngine();
  if (!shell && !engine) return;
  if (!shell) hungUp.addEventListener('abort', () => engine?.cancel(), { once: true });
  for (const part of parts) {
    const utterances = spokenPreview(part);
    if (hungUp.aborted) return;
    if (!utterances.length) continue;
    if (shell) await speakThrough(shell, utterances, hungUp);
    else if (engine) await speakSegs(engine, utterances, hungUp);
  }
}
