/** Control air: dryer towers, filters and the ring that every pneumatic consumer hangs on. */
import type { Simulation } from '../../simulation';

export function ctrlDryerChangeover(_sim: Simulation): void {}
