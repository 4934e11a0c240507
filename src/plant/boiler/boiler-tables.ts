import type { Channel, FaultRow } from '../kit/tables';

export const BLR_CHANNELS: readonly Channel[] = [];

export const BLR_FAULTS: readonly FaultRow[] = [];
