import type { Channel, FaultRow } from '../kit/tables';

export const SCR_CHANNELS: readonly Channel[] = [];

export const SCR_FAULTS: readonly FaultRow[] = [];
