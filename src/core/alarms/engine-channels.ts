import type { Channel } from '../../plant/kit/tables';

/** The main engine and its systems. */
export const CHANNELS: readonly Channel[] = [];
