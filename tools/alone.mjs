// Two starts at once must not install or build into the same folders.
import { createHash } from 'node:crypto';
import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

/** Why Tarnwick cannot be installed or built, in one line for the user. */
export class Unprepared extends Error {}

const WINDOWS = process.platform === 'win32';
const AGAIN = 100; // ms
const NO_ROOM = ['EACCES', 'EROFS', 'ENOSPC', 'EDQUOT'];

/**
 * The lock is a socket, which dies with its owners. One that was killed leaves the address behind: the next start takes the
 * next number, as clearing it away could hit a living one.
 */
function addressOf(n) {
  if (!WINDOWS) return `dist/preparing-${n}`; // from here, as a socket takes no long address
  return `\\\\.\\pipe\\tarnwick-${createHash('sha256').update(process.cwd()).digest('hex').slice(0, 24)}-${n}`;
}

let lock;

/** For the tools that do the work: the lock is theirs too, so it holds while one of them outlives a start that was killed. */
export const inherited = () => (lock?._handle?.fd > 0 ? [lock._handle.fd] : []);

/** Does what is not done yet, while no other start does it. */
export async function alone(isDone, work) {
  for (let n = 0; !isDone(); ) {
    const owner = await ownerOf(addressOf(n));
    if (owner === 'dead') n++;
    else if (owner === 'finished') n = 0;
    else lock = await take(addressOf(n));
    if (!lock) continue;
    try {
      if (!isDone()) await work();
      while (n > 0) rmSync(addressOf(--n), { force: true }); // of the dead: now that the work is done nobody needs them
    } finally {
      lock.close();
      lock = undefined;
    }
  }
}

/** One that is about to listen refuses a visit too: only who refuses twice is dead. */
async function ownerOf(address) {
  const owner = await meet(address);
  if (owner !== 'dead') return owner;
  await pause(AGAIN);
  return meet(address);
}

const MEETINGS = { ECONNREFUSED: 'dead', ECONNRESET: 'finished', EPIPE: 'finished' };

/** Waits until the owner of an address has finished. Undefined if there is none. */
function meet(address) {
  return new Promise(resolve => {
    const visit = connect(address, () => console.log('Another start is preparing the ship: waiting for it.'));
    visit.on('error', ({ code }) => resolve(MEETINGS[code]));
    visit.on('close', () => resolve('finished'));
    visit.resume();
  });
}

/** Undefined if somebody else was quicker. Where there are no sockets, as on some network drives, nobody waits for anybody. */
function take(address) {
  const server = createServer();
  return new Promise((resolve, reject) => {
    const refuse = ({ code, message }) => {
      if (NO_ROOM.includes(code))
        reject(new Unprepared(`The ship must be prepared, and ${process.cwd()} cannot be written (${message})`));
      else if (code === 'EADDRINUSE') setTimeout(resolve, AGAIN);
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
