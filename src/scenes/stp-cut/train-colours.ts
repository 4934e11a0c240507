/**
 * Colours that show how far the treatment has come: of the water in the four tanks, and of the biofilm in the first.
 */
import { clamp } from '../../base/maths';
import { blend } from '../../zaza3r/library/colours';

/** Water in the tanks 1 to 4 while the biofilm is healthy. */
export const TREATED_WATER_COLOURS = [0x8a6a34, 0x8f9a52, 0x6fae84, 0x3fb68a] as const;
const FOUL = 0x30281a;
/** How foul the water in a tank is, 0 to 1. A dead film leaves it foul, though less so in the last tank. */
export const foulness = (tank: number, health: number): number => (1 - health) * (tank === 3 ? 0.55 : 1);
export const waterColour = (tank: number, health: number): number =>
  blend(TREATED_WATER_COLOURS[tank], FOUL, 0.85 * foulness(tank, health));

const FILM = { alive: 0xc08f48, dead: 0x100e0c, diesAt: 0.35 } as const;
/** Colour of the biofilm: brown while it lives, black when it is dead. */
export const biofilmColour = (health: number): number =>
  blend(FILM.dead, FILM.alive, clamp((health - FILM.diesAt) / (1 - FILM.diesAt), 0, 1));
