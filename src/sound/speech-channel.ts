/**
 * The ship has one voice, and one text owns it at a time. Whoever takes the channel hangs up whoever spoke before; nothing
 * waits in a queue.
 */
import { callbacks } from './callbacks';

interface Call {
  readonly unit: string | null;
  readonly since: number; // ms
  readonly line: AbortController;
}

let token = 0;
let call: Call | undefined;

/** Somebody began or ceased to speak. */
export const speechChanged = callbacks<[]>();
const ended = callbacks<[unit: string | null]>();

/** Told once for every text that was begun, with its id if it has one. */
export const onSpeechEnd = ended.add;

/** Names the text that owns the channel now. Read right after `narrate`, it is that text's own. */
export const speechToken = (): number => token;
export const isSpeaking = (): boolean => call !== undefined;
/** ms for which the present text has been going on. */
export const spokenFor = (): number => (call ? performance.now() - call.since : 0);

function close(): void {
  const over = call;
  if (!over) return;
  call = undefined;
  speechChanged.tell();
  ended.tell(over.unit);
}

/** The signal aborts as soon as somebody hangs up. */
export function takeChannel(unit: string | null): AbortSignal {
  stopSpeak();
  token++;
  const line = new AbortController();
  call = { unit, since: performance.now(), line };
  speechChanged.tell();
  return line.signal;
}

/** A text that has come to its end. One that was hung up has nothing left to give back. */
export function leaveChannel(line: AbortSignal): void {
  if (call?.line.signal === line) close();
}

export function stopSpeak(): void {
  token++;
  call?.line.abort();
  close();
}

/** Silences a text only while it is still the one that speaks. */
export function stopSpeakIf(spoken: number): void {
  if (spoken === token) stopSpeak();
}
