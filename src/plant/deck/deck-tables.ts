import type { Channel, FaultRow } from '../kit/tables';

export const DECK_CHANNELS: readonly Channel[] = [];

export const DECK_FAULTS: readonly FaultRow[] = [];
