/** Positions of everything in the starting-air room, in metres; forward is −x, starboard is +z, y 0 is the tank top. */
import { pointInRoom } from '../../zaza3r/library/ports';
import type { Vec3 } from '../../zaza3r/library/shapes';

export const portAt = (at: Vec3, port: Vec3, scale?: number): Vec3 => pointInRoom(port, { at, scale });

export const FLOOR = { x0: -10.6, x1: 9.2, z0: -4.6, z1: 5.9 };

/**
 * The 30 bar compressors. The topping-up one has the same shape, only smaller. `unit` is its name in the states and
 * flows of the panel.
 */
export const COMPRESSORS = [
  { key: 'm0', unit: 'main1', at: [-8.9, 0, -3], scale: 1 },
  { key: 'm1', unit: 'main2', at: [-8.9, 0, -1], scale: 1 },
  { key: 'm2', unit: 'main3', at: [-8.9, 0, 1], scale: 1 },
  { key: 't', unit: 'topping', at: [-8.9, 0, 3], scale: 0.82 },
] as const;

export const AIR_LINE_Y = 1.9; // m, height of the header and of the supply to the engine
export const OVERHEAD_Y = 3.45; // m, height of the pipes over the receivers
export const UNDERFLOOR_Y = -0.35; // m, height of the pipes under the floor plates
export const HEADER_X = -6; // x of the compressors' header
export const STOP_VALVES_X = -7.2; // x of the compressors' stop valves

export const RECEIVERS: readonly Vec3[] = [
  [-2.6, 0, -1.6],
  [-2.6, 0, 1.6],
];
export const SUPPLY_X = 0.8; // x at which the outlets of both receivers join
export const STARTING_VALVE_AT: Vec3 = [3.2, 0, 0];
export const ENGINE_AT: Vec3 = [6.95, 0, 0];

export const STATION_30_TO_7: Vec3 = [2, 0, 3];
export const STATION_30_TO_8: Vec3 = [-1.3, 0, 3.3];

const AUX = 4.45; // z of the 8 bar compressors and reservoirs
export const SERVICE_AIR = { compressor: [-4.6, 0, AUX], reservoir: [-2.35, 0, AUX] } as const;
export const CONTROL_AIR = { compressor: [0.35, 0, AUX], reservoir: [2.6, 0, AUX] } as const;
export const DRYERS = { A: [3.6, 0, 2.9], B: [4.6, 0, 2.9] } as const;
export const QCV_BOTTLE_AT: Vec3 = [5.75, 0, 3.5];

export const EMERGENCY_AIR = { compressor: [2, 0, -3.8], bottle: [3.9, 0, -3.8] } as const;
/** Aft of the compressors' delivery lines, which would hide the set points on the panel. */
export const MASTER_PANEL_AT: Vec3 = [-5.35, 0, -4.25];
export const DUTY_SELECTOR_AT: Vec3 = [-4.35, 0, -4.25];
