/**
 * Speaks the steps of a tour or a study. While a sentence is heard the caption is a short headline, the step waits for the end
 * of the sentence, and a short animation may stretch to it. Without a voice every step keeps its own pace and its full text.
 */
import * as narration from '../sound/narration';

/** What the narrator needs to know of a step. */
interface Spoken {
  /** The spoken text; a step without it is never narrated. */
  readonly say?: string;
  /** Headline while the step is spoken. */
  readonly cap?: string;
  readonly en: string;
}

interface NarratorOptions {
  sceneId?: string;
  /** "seq" for studies, so that their ids never meet those of a tour. */
  ns?: string;
  speed?(): number;
  /** Writes the caption of the present step again, and does nothing else. */
  recap?(): void;
}

const NARRATE_MIN_SPEED = 1; // a lower one is faster than real and leaves no time to speak
const MAX_WAIT = 70_000; // ms; then the step goes on, even if the voice hangs
const MIN_SPOKEN = 400; // ms; speech that ends sooner was not heard
const WORDS_PER_S = 2.75;
const SPEECH_LEAD = 600; // ms
const MAX_STRETCH = 45_000; // ms

export const tourUnitId = (sceneId: string, kind: string, i: number): string => `walk:${sceneId}:${kind}:${i}`;
export const seqUnitId = (sceneId: string, kind: string, i: number): string => `seq:${sceneId}:${kind}:${i}`;

const lengthOf = (script: string): number =>
  Math.min(MAX_STRETCH, SPEECH_LEAD + (script.trim().split(/\s+/).length / WORDS_PER_S) * 1000);

/** The functions of the narration that are needed here. */
type Voice = Pick<
  typeof narration,
  'isSpeaking' | 'narrate' | 'speechAvailable' | 'speechToken' | 'stopSpeakIf' | 'voiceEnabled'
>;

export type TourNarrator = ReturnType<typeof createTourNarrator>;

export function createTourNarrator(
  { sceneId = 'x', ns, speed = () => 1, recap = () => {} }: NarratorOptions = {},
  voice: Voice = narration,
) {
  const idOf = ns === 'seq' ? seqUnitId : tourUnitId;
  let generation = 0; // counts the steps, so that a sentence that ends after its step has no effect
  let ticket = -1;
  let pending = false;
  let yielded = false; // something else has spoken meanwhile: the rest of this tour is only read
  let deadline = 0; // ms
  let full = true;
  let stretch = 0; // ms

  const hush = (): void => {
    voice.stopSpeakIf(ticket);
    ticket = -1;
  };
  const unitId = (kind: string, i: number): string => idOf(sceneId, kind, i);
  const narrating = (): boolean => voice.voiceEnabled() && speed() >= NARRATE_MIN_SPEED && voice.speechAvailable();

  function stop(): void {
    generation++;
    pending = false;
    deadline = stretch = 0;
    hush();
  }

  /** Cuts the sentence off. The caption then shows the full text. */
  function breakOff(): void {
    if (!pending && full) return;
    stop();
    full = true;
    recap();
  }

  /** To be called when a step begins, before its caption is written. */
  function say(kind: string, i: number, step?: Spoken): void {
    const mine = ++generation;
    pending = false;
    deadline = 0;
    yielded = i > 0 && (yielded || (voice.isSpeaking() && voice.speechToken() !== ticket));
    const script = step?.say;
    if (!script || yielded || !narrating()) {
      full = true;
      stretch = 0;
      hush();
      return;
    }
    full = false;
    stretch = lengthOf(script);
    pending = true;
    const began = performance.now();
    deadline = began + MAX_WAIT;
    const spoken = voice.narrate(unitId(kind, i), script);
    ticket = voice.speechToken();
    void spoken
      .catch(() => 'silent')
      .then(outcome => {
        if (mine !== generation) return;
        pending = false;
        yielded ||= outcome === 'superseded' && voice.isSpeaking();
        const heard = outcome === 'pack' || outcome === 'tts';
        if (heard && performance.now() - began >= MIN_SPOKEN) return;
        full = true;
        stretch = 0;
        recap();
      });
  }

  return {
    say,
    stop,
    breakOff,
    unitId,
    narrating,
    capEn: (step?: Spoken): string => (!full && step?.cap) || step?.en || step?.cap || '',
    /** True while the step has to wait for its sentence. */
    holding(): boolean {
      if (pending && performance.now() > deadline) pending = false;
      return pending;
    },
    /** Duration of a step's animation, ms. */
    phaseMs: (authored: number): number => Math.max(authored, stretch),
    /** True if the words decide that duration, and not the chosen speed. */
    pacing: (authored: number): boolean => stretch > authored,
    /** To be called after the speed has changed. */
    syncSpeed(): void {
      if (narrating()) return;
      stretch = 0;
      breakOff();
    },
  };
}
