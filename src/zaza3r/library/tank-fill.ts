import type { Machine } from './machine';
import { PAL } from './materials';

const LOW = 12; // %; below this the liquid has the colour of a warning

export function setTankFill(tank: Machine, percent: number, colour: number = PAL.liquid): void {
  const liquid = tank.get('liquid');
  liquid?.fill(Math.min(100, Math.max(0, percent)) / 100);
  liquid?.paint(percent < LOW ? PAL.warn : colour);
}
