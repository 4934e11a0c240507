/** A status line in pieces. The style sheet makes colours of the tones. */
export type Tone = 'good' | 'warn' | 'alarm' | 'dim';

export interface Words {
  readonly text: string;
  readonly tone?: Tone;
  readonly strong?: true;
  readonly flashes?: true;
}

/** An indicator lamp within the line. `note` is the blue of a message received. */
export interface Lamp {
  readonly lamp: 'off' | 'good' | 'warn' | 'alarm' | 'note';
}

export type Line = readonly (string | Words | Lamp)[];
/** The words of a line alone, for where there is one colour. */
export const wordsOf = (line: Line): string =>
  line.map(piece => (typeof piece === 'string' ? piece : 'text' in piece ? piece.text : '')).join('');

/** Without lines that have nothing to say. */
export const said = (...all: readonly Line[]): readonly Line[] => all.filter(line => line.length > 0);

const toned =
  (tone: Tone) =>
  (text: string): Words => ({ text, tone });
export const good = toned('good');
export const warn = toned('warn');
export const alarm = toned('alarm');
export const dim = toned('dim');
export const strong = (text: string): Words => ({ text, strong: true });
export const bold = (words: Words): Words => ({ ...words, strong: true });
export const flashing = (words: Words): Words => ({ ...words, flashes: true });
export const lamp = (lit: unknown, colour: Lamp['lamp'] = 'good'): Lamp => ({ lamp: lit ? colour : 'off' });

/** A lit lamp with what it stands for, or the failure in words. */
export const lampOr = (well: unknown, text: string, failure: Words): Line => (well ? [lamp(true), text] : [failure]);
