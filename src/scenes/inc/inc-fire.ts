/** Fire behind the sight glasses of the incinerator. Its colour shows the temperature. */
import type { Simulation } from '../../core/simulation';
import { fireColour } from '../../zaza3r/library/heat-colours';
import { PAL } from '../../zaza3r/library/materials';
import type { LiveEffect, ShipFunction } from '../../zaza3r/live/live-spec';
import { BASE_Y, pointAtSightGlass, type SIGHT_GLASSES } from './incinerator.parts';

type Sight = keyof typeof SIGHT_GLASSES;
const GLOWS = 300; // °C above which the brick glows without a flame
const isBurning = ({ inc }: Simulation, sight: Sight): boolean =>
  sight === 'primary' ? inc.priBurner || inc.woBurner : inc.secBurner;
const temperatureIn = ({ inc }: Simulation, sight: Sight): number =>
  sight === 'primary' ? inc.primaryTemp : inc.secondaryTemp;

const BEHIND = 300; // K by which the brick is shown cooler than the flame in front of it, so that the flame stands out
/** Colour of a sight glass. It is dark while nothing burns and the brick is cold. */
export const sightGlassColour =
  (sight: Sight): ShipFunction<number> =>
  ship =>
    isBurning(ship, sight) || temperatureIn(ship, sight) > GLOWS
      ? fireColour(temperatureIn(ship, sight) - BEHIND)
      : PAL.cowl;

const aboveBase = ([x, y, z]: readonly [number, number, number]) => [x, y + BASE_Y, z] as const;
const fireStrength = (ship: Simulation, sight: Sight): number =>
  isBurning(ship, sight) ? 0.35 + 0.65 * ship.inc.flameSig : 0;
/** The flame in a sight glass, and its glow in front of it. */
export const fireEffects = (sight: Sight): readonly LiveEffect[] => [
  {
    effect: 'flame',
    at: [aboveBase(pointAtSightGlass(sight, 0.015, -0.15)), aboveBase(pointAtSightGlass(sight, 0.015, 0.12))],
    width: 0.15,
    colour: ship => fireColour(temperatureIn(ship, sight)),
    level: ship => fireStrength(ship, sight),
  },
  {
    effect: 'glow',
    at: [aboveBase(pointAtSightGlass(sight, 0.12))],
    width: 1.1,
    colour: ship => fireColour(temperatureIn(ship, sight)),
    level: ship =>
      temperatureIn(ship, sight) > GLOWS || isBurning(ship, sight) ? 0.25 + 0.35 * fireStrength(ship, sight) : 0,
  },
];
