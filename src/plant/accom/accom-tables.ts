import type { Channel, FaultRow } from '../kit/tables';

export const ACCOM_CHANNELS: readonly Channel[] = [];

export const ACCOM_FAULTS: readonly FaultRow[] = [];
