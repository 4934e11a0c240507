import type { Channel, FaultRow } from '../kit/tables';

export const BWT_CHANNELS: readonly Channel[] = [];

export const BWT_FAULTS: readonly FaultRow[] = [];
