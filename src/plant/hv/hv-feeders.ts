/**
 * Feeder breakers of the 440 V main board, the preferential trip that sheds some of them, and what stops without its feeder.
 */
import { type Refusal, refusalText, refuses } from '../kit/refusals';
import type { Section } from '../power/power-state';
import type { HV } from './hv';
import type { FeederState } from './hv-state';
import { type FeederDef, LV_FEEDER, LV_FEEDERS, lvFeederKw } from './hv-tables';

const isLive = ({ lv }: HV, { id, sec }: FeederDef): boolean => {
  if (!(sec === 'A' ? lv.busLive.A : lv.busLive.B)) return false;
  const state = lv.fdr[id];
  return state?.closed && !state.trip && !state.ptShed;
};

export function feederLive(hv: HV, id: string): boolean {
  const def = LV_FEEDER.get(id);
  return def !== undefined && isLive(hv, def);
}

export function feederLoadKw(hv: HV, id: string): number {
  return feederLive(hv, id) ? lvFeederKw(LV_FEEDER.get(id)) : 0;
}

const WITH_LOAD = LV_FEEDERS.filter(def => lvFeederKw(def) > 0);

export function lvFeederLoad(hv: HV, section?: Section): number {
  let kw = 0;
  for (const def of WITH_LOAD) if ((!section || def.sec === section) && isLive(hv, def)) kw += lvFeederKw(def);
  return kw;
}

// ---- Orders ----------------------------------------------------------------------------------------------------

interface Feeder {
  readonly def: FeederDef;
  readonly state: FeederState;
}

function feeder(hv: HV, id: string): Feeder | null {
  const def = LV_FEEDER.get(id);
  const state = hv.lv.fdr[id];
  return def && state ? { def, state } : null;
}

const interlocked = (hv: HV, { def }: Feeder): FeederDef | undefined =>
  def.ilk ? LV_FEEDERS.find(other => other !== def && other.ilk === def.ilk && hv.lv.fdr[other.id].closed) : undefined;

const CLOSE_FEEDER: readonly Refusal<HV, [it: Feeder]>[] = [
  [(_, { state }) => state.closed],
  [
    (_, { state }) => state.trip,
    (_, { def }) => `${def.name}: feeder OCR tripped — find the fault, then reset the breaker before closing`,
    'alarm',
  ],
  [
    interlocked,
    (hv, it) =>
      `${it.def.name}: MECHANICAL INTERLOCK — ${interlocked(hv, it)?.name} is CLOSED. The two AC220 V transformer incomers can never be closed together (36-LV §5); open that one first.`,
    'alarm',
  ],
];

/** Why a closing order would be refused now, or null. */
export function closeFeederRefusal(hv: HV, id: string): string | null {
  const it = feeder(hv, id);
  return it && refusalText(hv, CLOSE_FEEDER, it);
}

export function closeFeeder(hv: HV, id: string): void {
  const it = feeder(hv, id);
  if (!it || refuses(hv, CLOSE_FEEDER, it)) return;
  it.state.closed = true;
  const kw = lvFeederKw(it.def);
  const added = kw ? `, ${kw} kW added to the 440 V board` : '';
  hv.log(`${it.def.name} (${it.def.circ}) CLOSED — LV bus ${it.def.sec}${added}`);
}

export function openFeeder(hv: HV, id: string): void {
  const it = feeder(hv, id);
  if (!it?.state.closed) return;
  const kw = feederLoadKw(hv, id);
  it.state.closed = false;
  const off = kw ? ` — ${kw} kW off the 440 V board` : '';
  const loses = it.def.derived ? ' — everything it feeds loses its 440 V supply' : '';
  hv.log(`${it.def.name} (${it.def.circ}) OPEN${off}${loses}`, 'warn');
}

export function resetFeederTrip(hv: HV, id: string): void {
  const it = feeder(hv, id);
  if (!it?.state.trip) return;
  it.state.trip = false;
  hv.log(`${it.def.name}: feeder OCR reset`);
}

export function tripFeeder(hv: HV, id: string, why?: string): void {
  const it = feeder(hv, id);
  if (!it?.state.closed || it.state.trip) return;
  it.state.closed = false;
  it.state.trip = true;
  hv.log(`${it.def.name} (${it.def.circ}) FEEDER OCR TRIP — ${why ?? `overload on ${it.def.brk}`}`, 'alarm');
}

// ---- Preferential trip -----------------------------------------------------------------------------------------

/** kW that a stage of the preferential trip would shed now or, with `held`, has already shed. */
export function ptGroupKw(hv: HV, stage: 1 | 2, held: boolean): number {
  let kw = 0;
  for (const def of LV_FEEDERS) {
    const state = hv.lv.fdr[def.id];
    if (def.pt !== stage || !state?.closed || state.trip || !hv.lv.busLive[def.sec]) continue;
    if (state.ptShed === held) kw += lvFeederKw(def);
  }
  return kw;
}

/** Operates or resets a stage. It opens contactors, not breakers, so a reset reconnects the feeders. */
export function setPrefTrip(hv: HV, stage: 1 | 2, on: boolean): void {
  const latch = stage === 1 ? 'pt1' : 'pt2';
  if (hv.lv[latch] === on) return;
  hv.lv[latch] = on;
  let shed = 0;
  let kw = 0;
  for (const def of LV_FEEDERS) {
    const state = hv.lv.fdr[def.id];
    if (def.pt !== stage || !state) continue;
    if (state.closed && !state.trip) {
      shed++;
      kw += lvFeederKw(def);
    }
    state.ptShed = on;
  }
  const ord = stage === 1 ? '1st' : '2nd';
  if (on) {
    hv.log(
      `*** ${ord} PREFERENCE TRIP (PT-${stage}) — ${shed} cargo-hold fan feeder${shed === 1 ? '' : 's'} dropped off the 440 V board, ${kw.toFixed(0)} kW shed ***`,
      'alarm',
    );
  } else {
    hv.log(`${ord} preference trip (PT-${stage}) RESET — cargo-hold fan feeders reconnected`);
  }
}

// ---- Effects of dead feeders -----------------------------------------------------------------------------------

export function tickLvFeeders(hv: HV): void {
  announceDeadBoard(hv);
  stopUnpoweredBlowers(hv);
  hv.lv.ac220Live = feederLive(hv, 'lvtr1') || feederLive(hv, 'lvtr2');
}

/** Reports the loss of the board once. On a cold ship, which never had it live, it reports nothing. */
function announceDeadBoard(hv: HV): void {
  const { lv } = hv;
  if (lv._liveWas && !lv.live) {
    hv.log(
      '440 V LV MAIN SWITCHBOARD DEAD — every 440 V motor on the board has dropped out (incomer ACBs open / transformer feed lost)',
      'alarm',
    );
    hv.sim.plant.loseLvBoard(); // now, while the starters still show what was running
  }
  lv._liveWas = lv.live;
}

/** Stops both blowers while their feeder is dead, even if ordered on. */
function stopUnpoweredBlowers(hv: HV): void {
  const { lv } = hv;
  const { scav } = hv.sim;
  if (feederLive(hv, 'blwr')) {
    lv._blwrLogged = false;
    return;
  }
  if ((scav.auxBlower1 || scav.auxBlower3) && !lv._blwrLogged) {
    lv._blwrLogged = true;
    hv.log('No.1 & No.3 M/E AUX. BLOWER starters lost their 440 V supply (P3709,10) — both blowers stopped', 'warn');
  }
  scav.auxBlower1 = false;
  scav.auxBlower3 = false;
  scav.blowerRunning = scav.auxBlower2;
}
