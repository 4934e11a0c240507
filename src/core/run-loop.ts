import { type Ship, STEP } from './ship';

const LONGEST_FRAME = 5; // s; longer frames are not made up in full. Without a graphics card, 3D frames take long, but the ship must keep time
const STALL = 0.5; // s that count of such a frame, or of the time for which the window was hidden
const MOST_STEPS = 600; // per frame; the rest is dropped, or the ship would still run fast after its speed has been reduced
const REFRESH = 100; // ms between two refreshes of the page
const REPORTED = 5; // failures that are reported, at most

interface RunLoop {
  readonly ship: Ship;
  /** Called after each step, so that an exam also notices what lasts half a second at sixty times the speed. */
  stepped?(): void;
  /** Updates the page. `seconds` have passed since the last time, but at most `STALL`. */
  refresh(seconds: number): void;
  report(error: unknown): void;
}

/**
 * Creates the clock of the ship: a function to be called with every frame of the display, with the time in ms and
 * whether the window has been hidden since the last frame. No exception stops the clock. If a step fails, the rest of
 * the frame's plant time is dropped.
 */
export function createRunLoop({ ship, stepped, refresh, report }: RunLoop, startedAt: number) {
  const { sim, safety } = ship;
  let pending = 0; // s of plant time still to be simulated
  let last = startedAt;
  let refreshed = 0;
  let failures = 0;

  function runSafely(run: () => void): boolean {
    try {
      run();
      return true;
    } catch (error) {
      if (failures++ < REPORTED) report(error);
      return false;
    }
  }

  function step(): void {
    for (let n = 0; pending >= STEP && n < MOST_STEPS; n++) {
      sim.tick(STEP);
      safety.tick(STEP);
      pending -= STEP;
      if (stepped) runSafely(stepped);
    }
    pending = Math.min(pending, STEP);
  }

  return (now: number, wasHidden = false): void => {
    const passed = (now - last) / 1000;
    pending += (wasHidden || passed > LONGEST_FRAME ? Math.min(STALL, passed) : passed) * sim.speedFactor;
    last = now;
    if (!runSafely(step)) pending = 0;
    const since = now - refreshed;
    if (since <= REFRESH) return;
    refreshed = now;
    runSafely(() => refresh(Math.min(STALL, since / 1000)));
  };
}
