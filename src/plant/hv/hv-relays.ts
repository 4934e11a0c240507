/**
 * Relay protection: nine elements for each generator, 50-2 on the bus tie, 67N on the reefer feeder. A trip opens the breaker
 * and latches its lockout relay (86) until a reset by hand; the diesel runs on without load.
 */
import type { HV } from './hv';
import { breakerConnects } from './hv-bus';
import { deriveBoards, INCOMERS } from './hv-lv-board';
import { lockOutBreaker } from './hv-mechanism';
import type { ElementClocks, GenMeters } from './hv-state';
import { GEN_PANELS, type GenPanelId, HV_DATA, HV_PANEL } from './hv-tables';

const { prot, genKw, genKva, genFlc, busV, freq } = HV_DATA;
const EARTH_FAULT_DELAY = 1.5; // s

interface Element {
  readonly clock: keyof ElementClocks;
  readonly code: string;
  readonly name: string;
  readonly delay: number; // s
  /** `volts` and `hz` are those of the bus in % of rated. Very low values mean a dead bus, which must not cause a trip. */
  readonly picksUp: (gen: GenMeters, volts: number, hz: number) => boolean;
}

const ELEMENTS: readonly Element[] = [
  {
    clock: 'uv2',
    code: '27',
    name: 'undervoltage',
    delay: prot.uv2.t,
    picksUp: (_, volts) => volts < prot.uv2.pct && volts > 5,
  },
  { clock: 'ov1', code: '59', name: 'overvoltage', delay: prot.ov1.t, picksUp: (_, volts) => volts > prot.ov1.pct },
  { clock: 'of2', code: '81H', name: 'overfrequency', delay: prot.of2.t, picksUp: (_, _v, hz) => hz > prot.of2.pct },
  {
    clock: 'uf2',
    code: '81L',
    name: 'underfrequency',
    delay: prot.uf2.t,
    picksUp: (_, _v, hz) => hz < prot.uf2.pct && hz > 50,
  },
  {
    clock: 32,
    code: '32P',
    name: 'reverse power',
    delay: prot.revP.t,
    picksUp: ({ kw }) => kw < (-prot.revP.pct / 100) * genKw,
  },
  {
    clock: 40,
    code: '40',
    name: 'loss of excitation',
    delay: prot.lossExc.t,
    picksUp: ({ kvar }) => kvar < (-prot.lossExc.pctQ / 100) * genKva,
  },
  { clock: 51, code: '51', name: 'overcurrent (t=5s at 200%)', delay: 5, picksUp: ({ amps }) => amps > 2 * genFlc },
  {
    clock: 'inst50',
    code: '50-1',
    name: 'instantaneous overcurrent (280%, 1.0s)',
    delay: prot.inst50.t,
    picksUp: ({ amps }) => amps > (prot.inst50.pct / 100) * genFlc,
  },
  {
    clock: 46,
    code: '46',
    name: 'negative-sequence unbalance',
    delay: prot.negSeq.t,
    picksUp: ({ negSeqPct }) => negSeqPct > prot.negSeq.pct,
  },
];

/** True in the step in which the condition has lasted for the whole delay. */
function operates<K extends PropertyKey>(
  clocks: Record<K, number>,
  clock: K,
  pickedUp: boolean,
  delay: number,
  dt: number,
): boolean {
  const held = pickedUp ? clocks[clock] + dt : 0;
  clocks[clock] = held < delay ? held : 0;
  return held >= delay;
}

/** Runs before the generator relays: a fault that both detect must open the tie, not trip a generator. */
export function guardTie(hv: HV, dt: number): void {
  const tie = hv.panels.p15;
  if (!operates(hv, '_ptTie', breakerConnects(tie) && faultCurrent(hv), prot.inst50Tie.t, dt)) return;
  lockOutBreaker(tie, '50-2', 'bus-tie instantaneous overcurrent (280%, 0.8s)');
  hv.log(
    "BUS TIE: 50-2 instantaneous OC → TIE OPEN + 86 LOCKOUT (0.8s — clears 200ms ahead of the generator's own 50-1 at 1.0s)",
    'alarm',
  );
  deriveBoards(hv); // so that the generator relays see two separate buses in this step
}

function faultCurrent(hv: HV): boolean {
  const limit = (prot.inst50Tie.pct / 100) * genFlc;
  for (const id of GEN_PANELS) if (hv.panels[id].cbClosed && hv.gens[id].amps > limit) return true;
  return false;
}

export function guardGenerators(hv: HV, dt: number): void {
  for (const id of GEN_PANELS) {
    if (!hv.panels[id].cbClosed) continue;
    const { bus } = HV_PANEL[id];
    const volts = (hv.busV[bus] / busV) * 100;
    const hz = (hv.busHz[bus] / freq) * 100;
    for (const element of ELEMENTS) {
      if (operates(hv._pt[id], element.clock, element.picksUp(hv.gens[id], volts, hz), element.delay, dt)) {
        tripGenerator(hv, id, element);
      }
    }
  }
}

function tripGenerator(hv: HV, id: GenPanelId, { code, name }: Element): void {
  lockOutBreaker(hv.panels[id], code, name);
  const set = hv.sim.plant.dg[GEN_PANELS.indexOf(id)];
  set.breaker = false;
  set.loadKw = 0;
  set._unloading = false;
  set._unloadT = 0;
  const gen = hv.gens[id];
  gen.kw = 0;
  gen.kvar = 0;
  gen.amps = 0;
  hv.log(`${HV_PANEL[id].name}: ${code} ${name} → GCB TRIP + 86 LOCKOUT`, 'alarm');
}

/** Trips the reefer feeder on an earth fault; the generators stay connected. */
export function guardReeferFeeder(hv: HV, dt: number): void {
  const feeder = hv.panels.p19;
  const fault = Boolean(hv.sim.faults.hvEarthFault) && feeder.cbClosed && hv.busLive[2];
  if (!operates(hv, '_efT', fault, EARTH_FAULT_DELAY, dt)) return;
  lockOutBreaker(feeder, '51N/67N', 'cable earth fault');
  hv.log(
    'FEEDER TO REEFER SWBD: 67N earth fault → feeder CB trip (selectivity: feeder first, generators hold)',
    'alarm',
  );
}

const TRIP_LINES = [
  'LR1 (No.1 TR 440 V incomer ACB) TRIP + 86 lockout — protection operated on the LV incomer; 440 V board loses TR1',
  'LR2 (No.2 TR 440 V incomer ACB) TRIP + 86 lockout',
] as const;

/**
 * While its fault is active, trips the transformer incomer that feeds the board. Afterwards the incomer can be closed again.
 */
export function guardIncomers(hv: HV): void {
  const { lv } = hv;
  if (!hv.sim.faults.hvTrAcbTrip) {
    if (!lv.lr1) lv.lrTrip[1] = false;
    if (!lv.lr2) lv.lrTrip[2] = false;
    return;
  }
  const n = lv.lr1 ? 1 : 2;
  if (!lv[INCOMERS[n].lr] || lv.lrTrip[n]) return;
  lv[INCOMERS[n].lr] = false;
  lv.lrTrip[n] = true;
  hv.log(TRIP_LINES[n - 1], 'alarm');
}
