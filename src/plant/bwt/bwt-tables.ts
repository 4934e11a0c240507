import type { Channel, FaultRow } from '../kit/tables';

export const BWT_DATA = {
  model: 'PureBallast 3.0 Flow 750 (UV/AOT)',
  flowBallast: 750, // m³/h
  flowDeballast: 1000, // m³/h
  flowMinBallast: 190, // m³/h
  flowMinDeballast: 100, // m³/h
  lamps: 16,
  lampKw: 6, // kW
  warmup: 90, // s
  ignitionTimeout: 200, // s
  uvLow: 550, // W/m²
  dpTrigger: 0.5, // bar
  dpBase: 0.2, // bar across a clean filter
  backflushTime: 20, // s
  backflushInterval: 1800, // s
  tempWarn: 55, // °C
  tempSwitch: 65, // °C
  pressMax: 6.0, // bar
  cipHours: 30, // h after an operation
  cipCircTime: 45, // s
  cipTank: 250, // L
} as const;

/** The two ballast pumps and the items of the group starter panels that start them. */
export const BALLAST_PUMPS = [
  { flag: 'bwP1', name: 'No.1 BALLAST PUMP', gspItem: 13 },
  { flag: 'bwP2', name: 'No.2 BALLAST PUMP', gspItem: 36 },
] as const;

export const BWT_CHANNELS: readonly Channel[] = [];

export const BWT_FAULTS: readonly FaultRow[] = [
  { id: 'bwtFilterClog', label: 'Heavy dirt load — muddy water (filter)', sys: 'BWT' },
  { id: 'bwtUvLow', label: 'Quartz sleeve fouling — UV intensity falling', sys: 'BWT' },
  { id: 'bwtLampFail', label: 'UV lamp broken', sys: 'BWT' },
  { id: 'bwtCoolingFail', label: 'Reactor cooling water not available', sys: 'BWT' },
  { id: 'bwtBackflushStuck', label: 'Backflush ineffective (V309-1 / flushing arm)', sys: 'BWT' },
  { id: 'bwtCipLow', label: 'CIP liquid tank leaking empty', sys: 'BWT' },
];
