import { descent, ROD } from '../../core/engine/crank-angle';
import { ENGINE } from '../../plant/kit/engine';

/**
 * Measures of the main engine, in metres; heights are counted from the middle of the crankshaft. Both drawings are made
 * from them, so a piston is as wide, and goes as far, against the engine around it as on board.
 */
export const BORE = ENGINE.bore / 1000;
export const STROKE = ENGINE.stroke / 1000;
export const THROW = STROKE / 2;
export const ROD_LENGTH = THROW * ROD;
export const PITCH = 1.6; // from cylinder to cylinder

const CROSSHEAD = THROW + ROD_LENGTH; // its pin at top dead centre
export const HEIGHT = {
  foot: -2.1, // of the bedplate
  bedplate: 0.4, // where the columns stand on it
  frameTop: 6.2, // with the stuffing boxes
  crosshead: CROSSHEAD,
  linerFoot: 6.9,
  crown: 10.8, // of the piston at top dead centre
  liner: 10.95,
  cover: 11.6,
  valve: 13.2,
} as const;

/** The piston uncovers the ports at this local angle. */
const PORTS_AT = 140;
export const PORTS = {
  top: HEIGHT.crown - STROKE * descent(PORTS_AT),
  foot: HEIGHT.crown - STROKE,
} as const;

export type Point = readonly [x: number, y: number];

/** A sheet of paper: so many units for each metre, with the crankshaft at a given place. */
export function sheet(scale: number, x0: number, y0: number) {
  const x = (m: number): number => round(x0 + m * scale);
  const y = (m: number): number => round(y0 - m * scale);
  return {
    scale,
    x,
    y,
    /** The outline through points in metres, closed. */
    outline: (...points: readonly Point[]): string => `M${points.map(([px, py]) => `${x(px)} ${y(py)}`).join('L')}Z`,
    /** The same round a middle line, of which only the right half is given, from below upwards. */
    turned: (middle: number, ...half: readonly Point[]): string =>
      `M${[...half, ...half.map(([px, py]): Point => [-px, py]).reverse()]
        .map(([px, py]) => `${x(middle + px)} ${y(py)}`)
        .join('L')}Z`,
  };
}
export type Sheet = ReturnType<typeof sheet>;

export const round = (v: number): number => Math.round(v * 10) / 10;
