/** Colour of a text; the style sheet defines it. */
export type Tone = 'good' | 'warn' | 'alarm' | 'dim';

export interface TonedText {
  readonly text: string;
  readonly tone?: Tone;
  readonly strong?: true;
  readonly flashes?: true;
}

/** An indicator lamp within the line. `note` is the blue of a message received. */
export interface Lamp {
  readonly lamp: 'off' | 'good' | 'warn' | 'alarm' | 'note';
}

/** A status line, made of texts and lamps. */
export type Line = readonly (string | TonedText | Lamp)[];
/** The text of a line without its colours. */
export const plainText = (line: Line): string =>
  line.map(piece => (typeof piece === 'string' ? piece : 'text' in piece ? piece.text : '')).join('');

/** Removes lines without content. */
export const withoutEmptyLines = (...all: readonly Line[]): readonly Line[] => all.filter(line => line.length > 0);

const toned =
  (tone: Tone) =>
  (text: string): TonedText => ({ text, tone });
export const good = toned('good');
export const warn = toned('warn');
export const alarm = toned('alarm');
export const dim = toned('dim');
export const strong = (text: string | TonedText): TonedText => ({
  ...(typeof text === 'string' ? { text } : text),
  strong: true,
});
export const flashing = (words: TonedText): TonedText => ({ ...words, flashes: true });
export const lamp = (lit: unknown, colour: Lamp['lamp'] = 'good'): Lamp => ({ lamp: lit ? colour : 'off' });

/** A lit lamp with its caption if all is well, otherwise the failure in words. */
export const lampOrFailure = (well: unknown, text: string, failure: TonedText): Line =>
  well ? [lamp(true), text] : [failure];
