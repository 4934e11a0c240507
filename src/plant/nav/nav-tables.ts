import type { Channel, FaultRow } from '../kit/tables';

export const NAV_CHANNELS: readonly Channel[] = [];

export const NAV_FAULTS: readonly FaultRow[] = [];
