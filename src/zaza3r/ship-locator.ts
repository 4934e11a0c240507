/** The ship from the side, with the engine room and a dot where this room's plant stands. */
import type { Picture } from './library/printed-faces';

export interface LocatorSpec {
  readonly system: string;
  /** Text for a place outside the engine room. */
  readonly place?: string;
  /** Place in the engine room, 0 to 1: from its aft to its forward end, and from its floor to its deckhead. */
  readonly along?: number;
  readonly deck?: number;
}

type Points = readonly (readonly [x: number, y: number])[];
/** The outline of the ship, in shares of length and height, stern at the left. */
const OUTLINES: readonly Points[] = [
  [
    [0, 0.34],
    [0, 0.6],
    [0.85, 0.6],
    [1, 0.48],
    [0.97, 0.3],
    [0.07, 0.27],
    [0, 0.34],
  ],
  [
    [0.05, 0.6],
    [0.05, 0.9],
    [0.23, 0.9],
    [0.23, 0.6],
  ],
  [
    [0.1, 0.9],
    [0.1, 1],
    [0.18, 1],
    [0.18, 0.9],
  ],
];
const ROOM = { aft: 0.1, fwd: 0.34, floor: 0.28, top: 0.6 };
const INK = { ground: '#101a27', ship: '#7f97b8', room: '#ffd24a', text: '#cfe0f4' };

export const shipLocator = ({ system, place = 'E/R', along = 0.5, deck = 0.4 }: LocatorSpec): Picture => ({
  picture: `locator ${system} ${along} ${deck}`,
  density: 260,
  paint(pen, w, h) {
    const at = (x: number, y: number) => [w * (0.05 + 0.9 * x), h * (0.98 - 0.72 * y)] as const;
    const line = (points: Points): void => {
      pen.beginPath();
      for (const [x, y] of points) pen.lineTo(...at(x, y));
      pen.stroke();
    };
    pen.fillStyle = INK.ground;
    pen.fillRect(0, 0, w, h);
    Object.assign(pen, { strokeStyle: INK.ship, lineWidth: h / 90, lineJoin: 'round' });
    for (const points of OUTLINES) line(points);
    const { aft, fwd, floor, top } = ROOM;
    pen.strokeStyle = INK.room;
    line([
      [aft, floor],
      [fwd, floor],
      [fwd, top],
      [aft, top],
      [aft, floor],
    ]);
    pen.fillStyle = INK.room;
    pen.beginPath();
    pen.arc(...at(aft + (fwd - aft) * along, 0.3 + 0.28 * deck), h / 26, 0, 7);
    pen.fill();
    pen.fillStyle = INK.text;
    pen.font = `600 ${Math.round(h * 0.13)}px sans-serif`;
    pen.fillText(`LOCATOR · ${system} — ${place}`, w / 2, h * 0.13, w * 0.94);
  },
});
