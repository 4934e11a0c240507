/**
 * An animation on a flat screen. One frame loop draws all visible ones and stops when there are none. The refresh of a
 * screen, which runs only while it is shown, starts the loop again.
 */
interface ScreenAnimation {
  readonly visible: () => boolean;
  readonly frame: (seconds: number) => void;
}

const STEP = 33; // ms between two frames at least: 30 frames per second on any display, as in 3D
const REST = 25; // ms before the next frame is requested, because each frame makes the browser check the whole page
const LONGEST_STEP = 0.1; // s; avoids jumps after a pause

const animations: ScreenAnimation[] = [];
let last = 0;
let running = false;

/**
 * Adds an animation. `frame` gets the seconds of real time since the last frame. Call the returned function at each refresh
 * of the screen.
 */
export function addAnimation(visible: ScreenAnimation['visible'], frame: ScreenAnimation['frame']): () => void {
  animations.push({ visible, frame });
  return startLoop;
}

/** For `visible`: true while the screen with this element is shown. */
export const whileShown = (node: Element) => (): boolean => Boolean(node.closest('.screen.active'));

/** Seconds by which to move machinery: 0 if the user prefers reduced motion. */
export const unlessReducedMotion = (seconds: number): number =>
  matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : seconds;

function startLoop(): void {
  if (running) return;
  running = true;
  last = performance.now();
  requestAnimationFrame(drawFrame);
}

function drawFrame(now: number): void {
  if (now - last < STEP) {
    requestAnimationFrame(drawFrame);
    return;
  }
  const seen = animations.filter(({ visible }) => visible());
  running = seen.length > 0;
  if (!running) return;
  setTimeout(() => requestAnimationFrame(drawFrame), REST); // first, so that an error in a drawing does not stop the others
  const seconds = Math.min((now - last) / 1000, LONGEST_STEP);
  last = now;
  for (const { frame } of seen) frame(seconds);
}
