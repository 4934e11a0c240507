/** The 30 bar starting-air header and its two receivers. */
import type { Simulation } from '../../simulation';
import type { Air } from './air';

/** Whether a receiver (0 is No.1) feeds the starting-air header: model, mimic and room all ask here. */
export function receiverOnHeader(air: Air, i: number): boolean {
  const { iso, drain } = air.recv[i];
  return iso && !drain && (i === 0 || air.crossV);
}

export function airToggleReceiver(_sim: Simulation, _i: number): void {}

export function airToggleReceiverDrain(_sim: Simulation, _i: number): void {}

export function airToggleCross(_sim: Simulation): void {}
