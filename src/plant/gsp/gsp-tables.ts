import type { Channel, FaultRow } from '../kit/tables';

export const GSP_CHANNELS: readonly Channel[] = [];

export const GSP_FAULTS: readonly FaultRow[] = [];
