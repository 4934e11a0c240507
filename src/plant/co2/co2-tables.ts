import type { Channel, FaultRow } from '../kit/tables';

export const CO2_CHANNELS: readonly Channel[] = [];

export const CO2_FAULTS: readonly FaultRow[] = [];
