import type { Line } from '../../src/panels/toned-line';

/** The words of a status line, without colours and lamps. */
export const words = (line: Line): string =>
  line.map(piece => (typeof piece === 'string' ? piece : 'text' in piece ? piece.text : '')).join('');
