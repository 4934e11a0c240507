/** Fire behind the sight glasses of the incinerator. Its colour shows the temperature. */
import type { Simulation } from '../../core/simulation';
import { fireColour } from '../../zaza3r/library/heat-colours';
import { PAL } from '../../zaza3r/library/materials';
import type { LiveEffect, ShipFunction } from '../../zaza3r/live/live-spec';
import { BASE_Y, pointAtSightGlass, type SIGHT_GLASSES } from './incinerator.parts';

type Sight = keyof typeof SIGHT_GLASSES;
const GLOWS = 300; // °C above which the brick glows without a flame
const burns = ({ inc }: Simulation, sight: Sight): boolean =>
  sight === 'primary' ? inc.priBurner || inc.woBurner : inc.secBurner;
const heat = ({ inc }: Simulation, sight: Sight): number => (sight === 'primary' ? inc.primaryTemp : inc.secondaryTemp);

const BEHIND = 300; // K by which the brick is shown cooler than the flame in front of it, so that the flame stands out
/** Colour of a sight glass. It is dark while nothing burns and the brick is cold. */
export const sightGlassColour =
  (sight: Sight): ShipFunction<number> =>
  ship =>
    burns(ship, sight) || heat(ship, sight) > GLOWS ? fireColour(heat(ship, sight) - BEHIND) : PAL.cowl;

const lift = ([x, y, z]: readonly [number, number, number]) => [x, y + BASE_Y, z] as const;
const strength = (ship: Simulation, sight: Sight): number => (burns(ship, sight) ? 0.35 + 0.65 * ship.inc.flameSig : 0);
/** The flame in a sight glass, and its glow in front of it. */
export const fireEffects = (sight: Sight): readonly LiveEffect[] => [
  {
    effect: 'flame',
    at: [lift(pointAtSightGlass(sight, 0.015, -0.15)), lift(pointAtSightGlass(sight, 0.015, 0.12))],
    width: 0.15,
    colour: ship => fireColour(heat(ship, sight)),
    level: ship => strength(ship, sight),
  },
  {
    effect: 'glow',
    at: [lift(pointAtSightGlass(sight, 0.12))],
    width: 1.1,
    colour: ship => fireColour(heat(ship, sight)),
    level: ship => (heat(ship, sight) > GLOWS || burns(ship, sight) ? 0.25 + 0.35 * strength(ship, sight) : 0),
  },
];
