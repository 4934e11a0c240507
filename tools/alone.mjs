// Two starts at once must not install or build into the same folders.
import { closeSync, mkdirSync, openSync, readFileSync, rmSync, writeSync } from 'node:fs';

const SIGN = 'dist/preparing';

/** Does the work while no other start does it. A start that was killed at it is in nobody's way. */
export function alone(work) {
  mkdirSync('dist', { recursive: true });
  for (let waited = false; !hangUp(); waited = true) {
    if (!waited) console.log('Another start is preparing the ship: waiting for it.');
    Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 300);
  }
  const takeDown = () => rmSync(SIGN, { force: true });
  process.on('exit', takeDown);
  work();
  takeDown();
  process.off('exit', takeDown);
}

function hangUp() {
  try {
    const sign = openSync(SIGN, 'wx');
    writeSync(sign, String(process.pid));
    closeSync(sign);
    return true;
  } catch {
    if (!isAlive()) rmSync(SIGN, { force: true });
    return false;
  }
}

function isAlive() {
  try {
    process.kill(Number(readFileSync(SIGN, 'utf8')), 0);
    return true;
  } catch (error) {
    return error.code === 'EPERM';
  }
}
