import type { Channel, FaultRow } from '../kit/tables';

export const THR_CHANNELS: readonly Channel[] = [];

export const THR_FAULTS: readonly FaultRow[] = [];
