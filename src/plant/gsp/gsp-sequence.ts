/** SEQ START starts the stopped motors in their timing groups; GROUP RESET resets all trips and starts nothing. */
import { type Refusal, refusalText, refuses } from '../kit/refusals';
import type { Gsp } from './gsp';
import { AIR_DEFS, EMCY_DEFS, STARTER_DEFS } from './gsp-roster';
import { GSP_DATA } from './gsp-tables';

const LAST_TIMING_GROUP = 5; // they count from 0
const { seqStepSec } = GSP_DATA;

const SEQ_START: readonly Refusal<Gsp>[] = [
  [gsp => gsp._manSeq],
  [
    gsp => gsp.groupBreakerTripped,
    'SEQ START: group starter panel breaker is OPEN — find out why, then reset it',
    'alarm',
  ],
  [gsp => !gsp.panelPowered('no1') && !gsp.panelPowered('no2'), 'SEQ START: no 440 V power on either GSP bus'],
  [
    gsp =>
      !gsp.starters.some(
        ({ tripped, contactorState }, i) => STARTER_DEFS[i].seqSec !== null && !tripped && contactorState === 'open',
      ),
    'SEQ START: every sequentially-timed starter is already running or tripped',
    'info',
  ],
];

/** Why SEQ START would be refused now, or null; also null while a sequence runs. */
export const startSequenceRefusal = (gsp: Gsp): string | null => refusalText(gsp, SEQ_START);

export function startSequence(gsp: Gsp): void {
  if (refuses(gsp, SEQ_START)) return;
  gsp._manSeq = { clock: 0, fired: {} };
  gsp.log(
    'SEQ START — sequential group start initiated: the six SMC timing groups fire at 0 s → 5 s → 10 s → 15 s → 20 s → 25 s (nameplate, pack 35 §1.3). Un-sequenced machines are not in the scheme and stay as they are.',
  );
}

export function abortSequence(gsp: Gsp): void {
  if (!gsp._manSeq) return;
  gsp._manSeq = null;
  gsp.log('SEQ START aborted');
}

export function advanceSequence(gsp: Gsp, dt: number): void {
  const sequence = gsp._manSeq;
  if (!sequence) return;
  if (gsp.groupBreakerTripped || (!gsp.panelPowered('no1') && !gsp.panelPowered('no2'))) {
    gsp._manSeq = null;
    return;
  }
  sequence.clock += dt;
  for (let i = 0; i < STARTER_DEFS.length; i++) {
    const { id, name, panel, seqSec } = STARTER_DEFS[i];
    const { running, contactorState, tripped, sel } = gsp.starters[i];
    if (seqSec === null || sequence.clock < seqSec || sequence.fired[id]) continue;
    if (running) {
      sequence.fired[id] = true;
    } else if (contactorState === 'open' && gsp.panelPowered(panel)) {
      sequence.fired[id] = true;
      if (tripped) {
        gsp.log(
          `${name}: SEQ START steps over this starter — its OCR is TRIPPED. Find the cause, reset the trip, start it by hand.`,
          'warn',
        );
      } else if (sel === 'MANU') {
        gsp.log(
          `${name}: SEQ START steps over this starter — its selector is at MANU. Start it by hand from its own door if you want it on.`,
          'warn',
        );
      } else {
        gsp.startPump(id); // counts as a start by hand
      }
    }
  }
  if (sequence.clock < LAST_TIMING_GROUP * seqStepSec + 3) return;
  gsp._manSeq = null;
  gsp.log('SEQ START complete — all six timing groups stepped (0/5/10/15/20/25 s)');
}

export interface SequenceProgress {
  group: string;
  groupSec: number;
  next: string | null;
  countdown: number; // s
}

export function seqProgress({ _manSeq }: Gsp): SequenceProgress | null {
  if (!_manSeq) return null;
  const step = Math.min(LAST_TIMING_GROUP, Math.floor(_manSeq.clock / seqStepSec));
  const groupSec = step * seqStepSec;
  const nextSec = groupSec + seqStepSec;
  const last = step === LAST_TIMING_GROUP;
  return {
    group: `${groupSec} s timing group`,
    groupSec,
    next: last ? null : `${nextSec} s`,
    countdown: last ? 0 : Math.max(0, nextSec - _manSeq.clock),
  };
}

export function groupReset(gsp: Gsp): void {
  const cleared: string[] = [];
  if (gsp.groupBreakerTripped) {
    gsp.groupBreakerTripped = false;
    cleared.push('group panel breaker');
  }
  for (const [rows, motors] of [
    [STARTER_DEFS, gsp.starters],
    [AIR_DEFS, gsp.airComp],
    [EMCY_DEFS, gsp.emcy],
  ] as const) {
    motors.forEach((motor, i) => {
      if (!motor.tripped) return;
      motor.tripped = false;
      motor.tripReason = null;
      motor.ocrT = 0;
      cleared.push(rows[i].name);
    });
  }
  if (cleared.length === 0) {
    gsp.log('GROUP RESET: nothing latched — no tripped OCR and the group breaker is closed');
    return;
  }
  gsp.log(
    `GROUP RESET — trip latches cleared: ${cleared.join(' / ')}. Nothing is restarted by a reset: start what you need by hand, or let the stand-by scheme call it.`,
  );
  const lockedOut = EMCY_DEFS.filter((_, i) => gsp.emcy[i].lockedOut).map(({ name }) => name);
  if (lockedOut.length > 0) {
    gsp.log(
      `${lockedOut.join(' / ')}: over-attempt LOCKOUT stands — the 30-minute compensating-transformer cool-down cannot be reset from the panel`,
      'warn',
    );
  }
}
