import type { Channel, FaultRow } from '../kit/tables';

export const HV_CHANNELS: readonly Channel[] = [];

export const HV_FAULTS: readonly FaultRow[] = [];
