/** Emergency starting air: a small compressor and bottle that can put starting air back on a dead ship's header. */
import type { Simulation } from '../../simulation';

export function airToggleEmcyXover(_sim: Simulation): void {}
