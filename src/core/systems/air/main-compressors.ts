/** The three main air compressors: lead and follow on one header, each with its own protections. */
import type { Simulation } from '../../simulation';
import type { CompressorSelector } from './air-unit';

export function airStartUnit(_sim: Simulation, _i: number): void {}

export function airStopUnit(_sim: Simulation, _i: number): void {}

export function airTrip(_sim: Simulation, _i: number, _reason: string): void {}

export function airResetUnit(_sim: Simulation, _i: number): void {}

export function airSetLead(_sim: Simulation, _i: number): void {}

export function airSetSel(_sim: Simulation, _i: number, _mode: CompressorSelector): void {}

export function airSetAuto(_sim: Simulation, _on: boolean): void {}

export function airToggleDischarge(_sim: Simulation, _i: number): void {}
