import type { Channel, FaultRow } from '../kit/tables';

export const ELX_CHANNELS: readonly Channel[] = [];

export const ELX_FAULTS: readonly FaultRow[] = [];
