/** Maintenance of a running generator engine (turbine washing, duplex filters), and the load for a demonstration. */
import { refuses } from '../kit/refusals';
import type { Plant } from './power';
import { DG_FAULT_IDS } from './power-faults';
import { isTurning, sectionOfSet } from './power-sections';
import { AT_SPEED, type SetRefusal } from './power-state';

const FRESH_FILTER_S = 90;
const WET_WASH_MAX = 320; // °C of exhaust; above it cold water can make the turbine rub

const DRY_WASH: readonly SetRefusal[] = [
  [(_, set) => set.state !== 'RUNNING', (_, set) => `DG${set.id}: dry-clean the turbine only while running`],
];

export function washTurbineDry(plant: Plant, i: number): void {
  const set = plant.dg[i];
  if (refuses(plant, DRY_WASH, set)) return;
  set.tcFouling = Math.max(0, set.tcFouling - 15);
  plant.log(`DG${set.id} turbine dry-cleaned (nut-shell granulate, ~30 s, normal load — no reduction needed)`);
}

const WET_WASH: readonly SetRefusal[] = [
  [(_, set) => set.state !== 'RUNNING', (_, set) => `DG${set.id}: wet-wash the turbine only while running`],
  [
    (_, set) => set.exhTemp > WET_WASH_MAX,
    (_, set) =>
      `*** DG${set.id} wet wash REFUSED — exhaust temp ${set.exhTemp.toFixed(0)} °C > ${WET_WASH_MAX} °C limit (turbine may rub) — reduce load first ***`,
    'alarm',
  ],
];

export function washTurbineWet(plant: Plant, i: number): void {
  const set = plant.dg[i];
  if (refuses(plant, WET_WASH, set)) return;
  set.tcFouling = Math.max(0, set.tcFouling - 40);
  plant.log(`DG${set.id} turbine wet-washed (fresh water, 2–3 bar, 10×30 s washes with 1-min pauses)`);
}

const otherChamber = (sel: 'A' | 'B') => (sel === 'A' ? 'B' : 'A');

const FO_CHANGEOVER: readonly SetRefusal[] = [
  [(_, set) => !isTurning(set), (_, set) => `DG${set.id}: FO duplex filter changeover is a running-engine job`],
];

export function changeoverFoFilter(plant: Plant, i: number): void {
  const set = plant.dg[i];
  if (refuses(plant, FO_CHANGEOVER, set)) return;
  set.foFilterSel = otherChamber(set.foFilterSel);
  set.foDpBias = 0;
  set.foFreshTimer = FRESH_FILTER_S;
  plant.log(
    `DG${set.id} FO duplex filter changed over to chamber ${set.foFilterSel} (clean 34 µm element) — Δp relieved; the off-line element is hot and under pressure: shut it off and drain it, then clean it`,
  );
}

const LO_CHANGEOVER: readonly SetRefusal[] = [
  [(_, set) => !isTurning(set), (_, set) => `DG${set.id}: LO duplex filter changeover is a running-engine job`],
];

export function changeoverLoFilter(plant: Plant, i: number): void {
  const set = plant.dg[i];
  if (refuses(plant, LO_CHANGEOVER, set)) return;
  set.loFilterSel = otherChamber(set.loFilterSel);
  set.loDpBias = 0;
  set.loFreshTimer = FRESH_FILTER_S;
  plant.sim.clearFault(DG_FAULT_IDS[i].LoFilterFoul);
  plant.log(
    `DG${set.id} LO duplex filter changed over to element ${set.loFilterSel} — Δp relieved; the off-line element is hot and under pressure: shut it off and drain it, then clean it`,
  );
}

/**
 * Brings a set to `kw` for a demonstration by adding a real load to the ship, so that load sharing, frequency and power
 * management react to it. The load is sized for all sets that share it.
 */
export function demoLoadDG(plant: Plant, i: number, kw: number): boolean {
  const set = plant.dg[i];
  if (!set) return false;
  const sec = sectionOfSet(set);
  if (set.state !== 'RUNNING') Object.assign(set, AT_SPEED); // even if a start is blocked or the set has tripped
  if (!set.breaker) {
    const hz = plant.sectionHz(sec);
    if (plant.sectionLive(sec) && hz > 30) {
      set.rpm = 12 * hz;
      set.speedTrim = hz - 60;
      set.phase = 0;
    }
    plant.closeBreaker(i);
  }
  if (!set.breaker) {
    plant.log(`DG${set.id}: could not be put on load for the demonstration — breaker did not close`, 'warn');
    return false;
  }
  plant._demoLoadSec = sec;
  plant.demoLoadKw = 0;
  const joined = plant.tieClosed();
  const total = plant.computeLoad();
  const present = joined ? total : plant._splitLoad(total)[sec];
  const sharers = joined ? plant.connectedDGs().length : plant.connectedOn(sec).length;
  plant.demoLoadKw = Math.max(0, kw * Math.max(1, sharers) - present);
  return true;
}

export function clearDemoLoad(plant: Plant): void {
  plant.demoLoadKw = 0;
  plant._demoLoadSec = 'A';
}
