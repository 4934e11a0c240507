import type { Channel, FaultRow } from '../kit/tables';

export const BILGE_CHANNELS: readonly Channel[] = [];

export const BILGE_FAULTS: readonly FaultRow[] = [];
