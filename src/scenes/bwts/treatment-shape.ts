/** What the closed filter and reactor of the room and the sawn ones have in common. */

/** Where things are on the filter's body: shares of its height from the lower weld. Raw water stands over the tube plate. */
export const BODY = { inlet: 0.86, plate: 0.69, outlet: 0.45, candles: 0.19, arm: 0.14 } as const;
/** As the plant counts them; each is a bundle of four screens. */
export const CANDLES = 8;
export const SCREENS = 4;

/** Where the lamps cross the reactor: columns of each row from the top down. No water finds a way up between them. */
const ROWS = [[0], [-1, 1], [-2, 0, 2], [-1, 1], [-2, 0, 2], [-1, 1], [-2, 0, 2]] as const;
/** L1 to L16. */
export const LAMP_GRID = ROWS.flatMap((columns, row) => columns.map(column => ({ row, column })));
export const LAMP_ROWS = ROWS.length;
