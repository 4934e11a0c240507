/**
 * One look for hot gas in every room: bare steel begins to glow, and on lagging a band of heat paint takes the same colour. Cold
 * steel is grey, behind a boiler that has done its work it is brown, straight from an engine it shines.
 */
import { clamp } from '../../base/maths';
import { blend } from './blend';

const FROM = 60; // °C, up to which nothing is seen
const TO = 430; // °C, at which it shines most
export const EMBERS = { cold: 0x4a515a, dull: 0x8a4320, bright: 0xf07030 } as const;

/** How strongly something glows that is so hot, 0 to 1. */
export const glowAt = (celsius: number): number => clamp((celsius - FROM) / (TO - FROM), 0, 1);
/** The colour of heat paint that glows so strongly. */
export const heatColour = (glow: number): number =>
  glow < 0.5 ? blend(EMBERS.cold, EMBERS.dull, 2 * glow) : blend(EMBERS.dull, EMBERS.bright, 2 * glow - 1);

/** Fire and the brick behind it, by their °C. */
const FIRE = [
  [150, 0x5c1a08],
  [400, 0xd2480e],
  [700, 0xff8a3d],
  [950, 0xfff2cc],
] as const;
const STEP = 10; // °C between two colours that an eye tells apart
export function fireColour(celsius: number): number {
  const heat = clamp(STEP * Math.round(celsius / STEP), FIRE[0][0], FIRE[FIRE.length - 1][0]);
  const next = Math.max(
    1,
    FIRE.findIndex(([from]) => heat <= from),
  );
  const [[low, dark], [high, bright]] = [FIRE[next - 1], FIRE[next]];
  return blend(dark, bright, (heat - low) / (high - low));
}
