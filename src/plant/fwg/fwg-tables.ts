import type { Channel, FaultRow } from '../kit/tables';

export const FWG_CHANNELS: readonly Channel[] = [];

export const FWG_FAULTS: readonly FaultRow[] = [];
