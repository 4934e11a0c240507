import type { Channel, FaultRow } from '../kit/tables';

export const STP_CHANNELS: readonly Channel[] = [];

export const STP_FAULTS: readonly FaultRow[] = [];
