import type { Channel, FaultRow } from '../kit/tables';

export const COOL_CHANNELS: readonly Channel[] = [];

export const COOL_FAULTS: readonly FaultRow[] = [];
