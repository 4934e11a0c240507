import type { FaultRow } from '../../plant/kit/tables';

export const FAULTS: readonly FaultRow[] = [];
