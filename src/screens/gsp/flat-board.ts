/**
 * The flat board stands on the measures of the real one, but for the bare steel between its rows of doors: without that, one
 * window shows more of them.
 */
export const ROWS = 3;
export const ROW = 256; // px from row to row
export const BOARD_HIGH = ROWS * ROW;
/** Where the status band of a door begins. */
export const BAND_AT = ROW - 31;
export const BAND_HIGH = 30; // after a trip it is a key
