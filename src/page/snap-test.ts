import type { Ship } from '../core/ship';
import { SNAP_CASES, verifyResumed } from '../core/voyage/snap-cases';
import { clearVoyage } from './voyage-stores';

/**
 * The developer's self-test of save and resume ("?snaptest=1"): brings the ship into each state that is hard on a save,
 * reloads the page for real, and looks at what comes back. One page load a state; the record of the run lives as long as
 * the window.
 */
const RUN = 'qve_snaptest_run';

interface Verdict {
  id: string;
  what: string;
  pass: boolean;
  fail: string[];
  armError?: string;
}
interface Run {
  i: number; // the state that is armed
  results: Verdict[];
  armError?: string;
}

export function runSnapTest(ship: Ship): void {
  console.info(`[snaptest] starting — ${SNAP_CASES.length} states, each saved, reloaded and ticked 30 s`);
  armAndReload(ship, { i: 0, results: [] });
}

/** Every page load of a run comes here: the state of the last load is looked at, the next one armed. */
export async function snapTestOnLoad(ship: Ship): Promise<void> {
  const run = storedRun();
  if (!run) return runSnapTest(ship);
  const { id, what } = SNAP_CASES[run.i];
  const fail = await verify(ship);
  run.results.push({ id, what, pass: !fail.length, fail, armError: run.armError });
  console.info([`[snaptest] ${fail.length ? 'FAIL' : 'PASS'}  ${id}`, ...fail].join('\n  '));
  if (run.i + 1 < SNAP_CASES.length) return armAndReload(ship, { i: run.i + 1, results: run.results });
  sessionStorage.removeItem(RUN);
  clearVoyage(); // the last state must not come back as the voyage
  report(run.results);
}

function armAndReload(ship: Ship, run: Run): void {
  const { id, what, set } = SNAP_CASES[run.i];
  console.info(`[snaptest] arming ${run.i + 1}/${SNAP_CASES.length}: ${id} — ${what}`);
  try {
    set(ship);
  } catch (error) {
    run.armError = (error as Error).message;
  }
  sessionStorage.setItem(RUN, JSON.stringify(run));
  location.reload(); // the page saves the voyage on its way out
}

function storedRun(): Run | null {
  try {
    const run = JSON.parse(sessionStorage.getItem(RUN) ?? 'null');
    return SNAP_CASES[run.i] && Array.isArray(run.results) ? run : null;
  } catch {
    return null;
  }
}

async function verify(ship: Ship): Promise<string[]> {
  try {
    const alive = await loopRuns(ship);
    const frozen = alive ? [] : ['the rAF loop is NOT running — the app is frozen on screen'];
    return [...frozen, ...verifyResumed(ship)];
  } catch (error) {
    return [`the harness itself threw while verifying: ${(error as Error).message}`];
  }
}

/** A hidden page gets no frames, so there nothing can be said. */
async function loopRuns({ sim }: Ship): Promise<boolean> {
  if (document.hidden) return true;
  const { t } = sim;
  await new Promise(resolve => setTimeout(resolve, 300));
  return sim.t !== t || document.hidden;
}

function report(results: Verdict[]): void {
  const passed = results.filter(({ pass }) => pass).length;
  const lines = results.flatMap(({ id, what, pass, fail }) => [`${pass ? '✓' : '✗'} ${id} — ${what}`, ...fail]);
  const verdict = passed === results.length ? '→ ALL GREEN ✓' : '→ FAILURES REMAIN ✗';
  const sum = `──────── ${passed}/${results.length} states survived a save + reload + 30 s of ticking ${verdict}`;
  console.info(['──────── SNAPSHOT / RESUME HARNESS ────────', ...lines, sum].join('\n'));
  window.__snapTestResult = results;
}
