/**
 * Reads the trainee's texts aloud, in English whatever the page shows: a recorded clip where there is one, else the device's
 * own voice. Where there is neither, every text is over as soon as it begins.
 */
import { language } from '../base/language';
import { store, stored } from '../base/stored';
import { canSpeak, speakParts } from './device-speech';
import { playClip } from './play-clip';
import { leaveChannel, stopSpeak, takeChannel } from './speech-channel';
import { packAudioUrl } from './voice-packs';

export { isSpeaking, onSpeechEnd, speechToken, stopSpeak, stopSpeakIf } from './speech-channel';

/** A recorded clip, the device's own voice, a voice that is switched off, or somebody else took the channel. */
export type Spoken = 'pack' | 'tts' | 'silent' | 'superseded';

const VOICE = 'qve_voice';

let switched: boolean | undefined; // in this run; it holds also where nothing can be stored

/** The trainee's switch. Off also ends what is being said. */
export function setVoice(on: boolean): void {
  switched = on;
  store(VOICE, on ? '1' : '0');
  if (!on) stopSpeak();
}
export const voiceEnabled = (): boolean => switched ?? stored(VOICE) !== '0';

/** Whether a text of which there is no recording would be heard. */
export const speechAvailable = (): boolean => voiceEnabled() && canSpeak();

const NEVER_RECORDED = /^(?:walk|seq):/;

/** Speaks one text from beginning to end. The channel is taken before this returns. */
async function speakUnit(unit: string | null, parts: readonly string[]): Promise<Spoken> {
  const hungUp = takeChannel(unit);
  let outcome: Spoken = 'tts';
  try {
    if (await playRecording(unit, hungUp)) outcome = 'pack';
    else await speakParts(parts, hungUp);
  } catch (error) {
    console.warn('[voice]', error);
  }
  leaveChannel(hungUp);
  return hungUp.aborted ? 'superseded' : outcome;
}

async function playRecording(unit: string | null, hungUp: AbortSignal): Promise<boolean> {
  if (!unit || NEVER_RECORDED.test(unit)) return false;
  const address = await packAudioUrl(unit);
  try {
    return !!address && !hungUp.aborted && (await playClip(address, hungUp));
  } finally {
    if (address?.startsWith('blob:')) URL.revokeObjectURL(address);
  }
}

/** Reads a unit of the teaching: `tour:0`, `lesson:coldstart:intro`, `walk:fwg:vacuum:1`. Its recording has the same name. */
export const narrate = async (unit: string | null, ...parts: string[]): Promise<Spoken> =>
  voiceEnabled() ? speakUnit(unit, parts) : 'silent';

export const speakEnglish = (...parts: string[]): Promise<Spoken> => narrate(null, ...parts);

/** For texts that are shown in the page's language: whoever reads Burmese is not talked to in English. */
export const speak = async (...parts: string[]): Promise<Spoken> =>
  language.now === 'en' ? speakEnglish(...parts) : 'silent';
