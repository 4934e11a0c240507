// A lock, so that two starts at once do not install or build into the same folders.
import { createHash } from 'node:crypto';
import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

/** Says in one line for the user why Tarnwick cannot be installed or built. */
export class SetupError extends Error {}

const WINDOWS = process.platform === 'win32';
const RETRY = 100; // ms before another try
const NOT_WRITABLE = ['EACCES', 'EROFS', 'ENOSPC', 'EDQUOT'];

/**
 * The lock is a socket, which ends with the processes that hold it. After a kill its address stays behind, and the next start
 * takes the next number: removing the address could hit a lock that is held.
 */
function addressOf(n) {
  if (!WINDOWS) return `dist/preparing-${n}`; // relative, as the address of a socket must be short
  return `\\\\.\\pipe\\tarnwick-${createHash('sha256').update(process.cwd()).digest('hex').slice(0, 24)}-${n}`;
}

let lock;

/** File descriptors that the installer and builder inherit, so that the lock holds as long as they run, even after a kill. */
export const lockDescriptors = () => (lock?._handle?.fd > 0 ? [lock._handle.fd] : []);

/** Runs `work` unless it is done, and never while another start does it. */
export async function runExclusively(isDone, work) {
  for (let n = 0; !isDone(); ) {
    const state = await stateOfLock(addressOf(n));
    if (state === 'dead') n++;
    else if (state === 'finished') n = 0;
    else lock = await takeLock(addressOf(n));
    if (!lock) continue;
    try {
      if (!isDone()) await work();
      while (n > 0) rmSync(addressOf(--n), { force: true }); // left by killed starts, and no longer needed
    } finally {
      lock.close();
      lock = undefined;
    }
  }
}

/** State of the lock at an address. One that is just being taken refuses a connection too, so only two refusals mean dead. */
async function stateOfLock(address) {
  const state = await waitForOwner(address);
  if (state !== 'dead') return state;
  await pause(RETRY);
  return waitForOwner(address);
}

const LOCK_STATES = { ECONNREFUSED: 'dead', ECONNRESET: 'finished', EPIPE: 'finished' };

/** Waits until the owner of a lock has finished. Undefined if nobody has it. */
function waitForOwner(address) {
  return new Promise(resolve => {
    const visit = connect(address, () => console.log('Another start is preparing the ship: waiting for it.'));
    visit.on('error', ({ code }) => resolve(LOCK_STATES[code]));
    visit.on('close', () => resolve('finished'));
    visit.resume();
  });
}

/** Takes the lock; undefined if another start was quicker. Locks nothing where sockets fail, as on some network drives. */
function takeLock(address) {
  const server = createServer();
  return new Promise((resolve, reject) => {
    const refuse = ({ code, message }) => {
      if (NOT_WRITABLE.includes(code))
        reject(new SetupError(`The ship must be prepared, and ${process.cwd()} cannot be written (${message})`));
      else if (code === 'EADDRINUSE') setTimeout(resolve, RETRY);
      else resolve({ close() {} });
    };
    try {
      mkdirSync('dist', { recursive: true });
      server.on('error', refuse);
      server.listen({ path: address, writableAll: !WINDOWS }, () => resolve(server)); // another user may wait for us
    } catch (error) {
      refuse(error);
    }
  });
}
