import type { Channel, FaultRow } from '../kit/tables';

export const STG_CHANNELS: readonly Channel[] = [];

export const STG_FAULTS: readonly FaultRow[] = [];
