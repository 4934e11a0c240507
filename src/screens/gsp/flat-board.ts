/**
 * The drawn board has the dimensions of the real one, but without the bare steel between the rows of doors, so that
 * more of them fit on the screen.
 */
export const ROWS = 3;
export const ROW = 256; // px from row to row
export const BOARD_HIGH = ROWS * ROW;
/** y of a door's status band. */
export const BAND_AT = ROW - 31;
export const BAND_HIGH = 30; // high enough to be pressed, since it is a key after a trip
