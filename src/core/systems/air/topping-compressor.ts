/** The topping-up air compressor: holds the header between the cut-ins of the main machines. */
import type { Simulation } from '../../simulation';
import type { CompressorSelector } from './air-unit';

export function airStartTopping(_sim: Simulation): void {}

export function airStopTopping(_sim: Simulation): void {}

export function airResetTopping(_sim: Simulation): void {}

export function airSetToppingSel(_sim: Simulation, _mode: CompressorSelector): void {}

export function airToggleToppingDischarge(_sim: Simulation): void {}
