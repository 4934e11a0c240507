/** Stripes on what has failed, so that nobody has to tell red from green. */

/** Added to the red of a copy's colour, which a colour alone never reaches. */
export const STRIPED = 2;
/** m from one to the next, across the room. */
export const STRIPE = 0.17;
/** m; on anything smaller, such as a lamp, there is no room for them. */
export const LEAST_STRIPED = 0.22;
