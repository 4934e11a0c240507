import type { Simulation } from '../../core/simulation';

/** The fuel separators as a step needs them, whichever of their keys has been pressed meanwhile. For a `hold`. */
export function run({ plant }: Simulation): void {
  if (!plant.foPur.running) plant.startPurifier('fo');
}

export function stop({ plant }: Simulation): void {
  if (plant.foPur.running) plant.stopPurifier('fo');
}

export function heat({ plant, boiler }: Simulation): void {
  if (!boiler.brPurHtr) boiler.toggleValve('brPurHtr');
  if (!plant.foPur.heater) plant.setPurifierHeater('fo', true);
}
