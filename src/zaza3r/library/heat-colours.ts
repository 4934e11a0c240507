/**
 * Colours that show how hot the gas in a duct is, the same in every room. Bare steel takes them, and on lagging a band of
 * heat paint. Cold steel is grey, after a boiler it is brown, and right after an engine it glows orange.
 */
import { clamp } from '../../base/maths';
import { blend } from './colours';

const FROM = 60; // °C; no glow below this
const TO = 430; // °C; strongest glow
export const HEAT_COLOURS = { cold: 0x4a515a, dull: 0x8a4320, bright: 0xf07030 } as const;

/** Strength of the glow at a temperature, 0 to 1. */
export const glowAt = (celsius: number): number => clamp((celsius - FROM) / (TO - FROM), 0, 1);
/** Colour of heat paint for a strength of glow. */
export const heatColour = (glow: number): number =>
  glow < 0.5
    ? blend(HEAT_COLOURS.cold, HEAT_COLOURS.dull, 2 * glow)
    : blend(HEAT_COLOURS.dull, HEAT_COLOURS.bright, 2 * glow - 1);

/** Colours of fire and of the brick behind it, by °C. */
const FIRE = [
  [150, 0x5c1a08],
  [400, 0xd2480e],
  [700, 0xff8a3d],
  [950, 0xfff2cc],
] as const;
const STEP = 10; // °C; in smaller steps the eye sees no difference
export function fireColour(celsius: number): number {
  const heat = clamp(STEP * Math.round(celsius / STEP), FIRE[0][0], FIRE[FIRE.length - 1][0]);
  const next = Math.max(
    1,
    FIRE.findIndex(([from]) => heat <= from),
  );
  const [[low, dark], [high, bright]] = [FIRE[next - 1], FIRE[next]];
  return blend(dark, bright, (heat - low) / (high - low));
}
