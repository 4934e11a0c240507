/** One lamp test for the whole compartment: the lamps of set and board burn until it is over, whichever screen is shown. */
const LASTS = 1600; // ms

let until = 0;

export function testLamps(): void {
  until = performance.now() + LASTS;
}

export const lampsTested = (): boolean => performance.now() < until;
