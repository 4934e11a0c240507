import type { Channel, FaultRow } from '../kit/tables';

export const FIRE_CHANNELS: readonly Channel[] = [];

export const FIRE_FAULTS: readonly FaultRow[] = [];
