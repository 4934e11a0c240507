/**
 * Sets all paused animations of the page to the same time, in ms. Style sheets declare as `paused` whatever flows, spins or
 * flashes; this moves all of it together at each refresh, so that a drawing is painted only once. No element changes.
 */
export function setAnimationTime(time: number): void {
  const moving = document.getAnimations().filter(({ playState }) => playState === 'paused'); // read all states first: after a change, each read recalculates styles
  for (const animation of moving) animation.currentTime = time;
}
