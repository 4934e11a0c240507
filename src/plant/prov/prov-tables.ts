import type { Channel, FaultRow } from '../kit/tables';

export const PROV_CHANNELS: readonly Channel[] = [];

export const PROV_FAULTS: readonly FaultRow[] = [];
