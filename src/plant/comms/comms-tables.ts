import type { Channel, FaultRow } from '../kit/tables';

export const COM_CHANNELS: readonly Channel[] = [];

export const COM_FAULTS: readonly FaultRow[] = [];
