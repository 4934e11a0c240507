/** The one voice of the ship. Whoever speaks takes the channel; only the last to take it may fall silent by name. */
import { store, stored } from '../base/stored';

/** A recorded clip, the device's own voice, nothing to be heard, or somebody else took the channel. */
export type Spoken = 'pack' | 'tts' | 'silent' | 'superseded';

let token = 0;
let hangUp: () => void = () => {};

const VOICE = 'qve_voice';

export const voiceEnabled = (): boolean => stored(VOICE) !== '0';
export const speechAvailable = (): boolean => voiceEnabled() && 'speechSynthesis' in globalThis;
export const speechToken = (): number => token;

export function narrate(_unit: string, ...parts: string[]): Promise<Spoken> {
  if (!speechAvailable()) return Promise.resolve('silent');
  hangUp();
  const mine = ++token;
  return new Promise(resolve => {
    const words = new SpeechSynthesisUtterance(parts.join(' '));
    words.lang = 'en';
    const end = (outcome: Spoken) => () => resolve(mine === token ? outcome : 'superseded');
    words.onend = end('tts');
    words.onerror = end('silent');
    hangUp = () => {
      speechSynthesis.cancel();
      resolve('superseded');
    };
    speechSynthesis.speak(words);
  });
}

/** Silences a unit only while it is still the one that speaks. */
export function stopSpeakIf(spoken: number): void {
  if (spoken !== token) return;
  token++;
  hangUp();
  hangUp = () => {};
}

export const stopSpeak = (): void => stopSpeakIf(token);

/** The trainee's switch. Off also ends what is being said. */
export function setVoice(on: boolean): void {
  store(VOICE, on ? '1' : '0');
  if (!on) stopSpeak();
}
