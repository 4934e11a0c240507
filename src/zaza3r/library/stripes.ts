/** Stripes on failed machines, so that nobody has to tell red from green. */

/** Added to the red of an instance's colour to give it stripes. No real colour has so much red. */
export const STRIPED_RED = 2;
/** Distance from one stripe to the next along an axis of the room, m. */
export const STRIPE_SPACING = 0.17;
/** Smallest diagonal of a part with stripes, m. On smaller ones, such as lamps, there is no room for them. */
export const LEAST_STRIPED_SIZE = 0.22;
