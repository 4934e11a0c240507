import type { Channel, FaultRow } from '../kit/tables';

export const INC_CHANNELS: readonly Channel[] = [];

export const INC_FAULTS: readonly FaultRow[] = [];
