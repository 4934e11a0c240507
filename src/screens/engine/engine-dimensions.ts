/**
 * Dimensions of the main engine in metres, heights from the centre of the crankshaft. Both drawings use them, so their
 * proportions are true.
 */
import { crossheadDescent, ROD_RATIO } from '../../core/engine/crank-angle';
import { ENGINE } from '../../plant/kit/engine';

export const BORE = ENGINE.bore / 1000;
export const STROKE = ENGINE.stroke / 1000;
export const THROW = STROKE / 2;
export const ROD_LENGTH = THROW * ROD_RATIO;
export const PITCH = 1.6; // from cylinder to cylinder

const CROSSHEAD = THROW + ROD_LENGTH; // height of its pin at top dead centre
export const HEIGHT = {
  foot: -2.1, // lower edge of the bedplate
  bedplate: 0.4, // top of the bedplate, where the columns begin
  frameTop: 6.2, // top of the columns, with the stuffing boxes
  crosshead: CROSSHEAD,
  linerFoot: 6.9,
  crown: 10.8, // top of the piston at top dead centre
  liner: 10.95,
  cover: 11.6,
  valve: 13.2,
} as const;

/** Degrees after top dead centre at which the piston uncovers the ports. */
const PORTS_AT = 140;
export const PORTS = {
  top: HEIGHT.crown - STROKE * crossheadDescent(PORTS_AT),
  foot: HEIGHT.crown - STROKE,
} as const;

export type Point = readonly [x: number, y: number];

/** Converts metres to drawing units: `scale` units for each metre, with the crankshaft at (x0, y0). */
export function scaledDrawing(scale: number, x0: number, y0: number) {
  const x = (m: number): number => roundToTenth(x0 + m * scale);
  const y = (m: number): number => roundToTenth(y0 - m * scale);
  return {
    scale,
    x,
    y,
    /** Closed path through points in metres. */
    outline: (...points: readonly Point[]): string => `M${points.map(([px, py]) => `${x(px)} ${y(py)}`).join('L')}Z`,
    /**
     * Closed path that is symmetric about the vertical line at `middle`. `half` is its right side, from bottom to top.
     */
    turned: (middle: number, ...half: readonly Point[]): string =>
      `M${[...half, ...half.map(([px, py]): Point => [-px, py]).reverse()]
        .map(([px, py]) => `${x(middle + px)} ${y(py)}`)
        .join('L')}Z`,
  };
}

export const roundToTenth = (v: number): number => Math.round(v * 10) / 10;
