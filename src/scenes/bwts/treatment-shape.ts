/** Dimensions that filter and reactor of the room share with their cutaway versions. */

/** Heights on the filter's body, as shares of its height from the lower weld. Raw water is above the tube plate. */
export const FILTER_HEIGHTS = { inlet: 0.86, plate: 0.69, outlet: 0.45, candles: 0.19, arm: 0.14 } as const;
/** Number of candles, as in the plant model. Each is a bundle of four screens. */
export const CANDLES = 8;

/** Columns of the lamps in each row, from the top down. They are staggered, so that all water passes close to a lamp. */
const ROWS = [[0], [-1, 1], [-2, 0, 2], [-1, 1], [-2, 0, 2], [-1, 1], [-2, 0, 2]] as const;
/** Row and column of lamps L1 to L16. */
export const LAMP_GRID = ROWS.flatMap((columns, row) => columns.map(column => ({ row, column })));
export const LAMP_ROWS = ROWS.length;
