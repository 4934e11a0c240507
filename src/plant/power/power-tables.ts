import type { Channel, FaultRow } from '../kit/tables';

export const POWER_CHANNELS: readonly Channel[] = [];

export const POWER_FAULTS: readonly FaultRow[] = [];

export const EG_CHANNELS: readonly Channel[] = [];

export const EG_FAULTS: readonly FaultRow[] = [];
