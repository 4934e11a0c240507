import type { Simulation } from '../../src/core/simulation';

/** Follows the plate for a release into the engine room, up to the opened valves. */
export function releaseCo2({ co2 }: Simulation): void {
  co2.erOpenDoor('fcs');
  co2.erConfirmMuster();
  co2.erStopFuelUnits();
  co2.erStopVentFans();
  co2.erCloseDamper();
  co2.erCloseDoors();
  co2.erOpenPilot();
  co2.erOpenValves();
}
