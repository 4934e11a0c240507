/**
 * The drawn board has the dimensions of the real one, but without the bare steel between the rows of doors, so that
 * more of them fit on the screen.
 */
export const DOOR_ROWS = 3;
export const ROW_HEIGHT = 256; // px from row to row
export const BOARD_HEIGHT = DOOR_ROWS * ROW_HEIGHT;
/** y of a door's status band. */
export const BAND_Y = ROW_HEIGHT - 31;
export const BAND_HEIGHT = 30; // high enough to be pressed, since it is a key after a trip
