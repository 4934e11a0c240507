import type { Machine } from './machine';

export function setTankFill(tank: Machine, percent: number): void {
  tank.get('liquid')?.fill(Math.min(100, Math.max(0, percent)) / 100);
}
