/**
 * Controls of the generator engines' fuel service: heavy fuel or gas oil, the gas-oil tank and the two stand-by pumps.
 * The power plant calculates pressure and temperature of the fuel header.
 */
import type { Simulation } from '../../core/simulation';
import { GE_FUEL_ITEMS } from '../gsp/gsp-roster';

export const DRIVE_AIR_NEEDED = 5; // bar at the air motor of the emergency pump

const CHANGED_OVER = {
  MGO: "G/E FO CHANGEOVER UNIT — motor 3-way OE021 (M) → MGO. The generator engines now draw distillate from the {tank} service tank through the 3-way ball OE403. CAUTION: steam tracing on the G/E HFO side must be shut off in MGO mode. The G/E F.O. supply & circ pumps go on feeding. Where they stand, run the GE MGO PUMP (emergency switchboard) or the air-driven GE EM'CY MGO PUMP.",
  HFO: `G/E FO CHANGEOVER UNIT — motor 3-way OE021 (M) → HFO. The G/E F.O. supply & circ pumps and the G/E heaters must be running (No.1/No.2 GSP items ${GE_FUEL_ITEMS}) or the header will not build; the changeover blends gradually, so give the fuel temperature time to come up before loading.`,
} as const;

/** "MGO" selects gas oil, anything else heavy fuel. */
export function geSetFuelMode(sim: Simulation, mode: string): void {
  const { fo } = sim;
  const wanted = mode === 'MGO' ? 'MGO' : 'HFO';
  if (wanted === fo.geMode) {
    sim.log(`G/E fuel changeover unit is already on ${wanted}`, 'warn');
    return;
  }
  fo.geMode = wanted;
  sim.log(CHANGED_OVER[wanted].replace('{tank}', fo.geMgoSel));
}

export function geSetMgoSource(sim: Simulation, sel: string): void {
  const tank = sel === 'LSMGO' ? 'LSMGO' : 'MGO';
  sim.fo.geMgoSel = tank;
  sim.log(`G/E distillate 3-way ball OE403 → ${tank} service tank (ZS "${tank} USE")`);
}

/** The pump is fed from the emergency switchboard, so the power plant decides whether it starts. */
export function geToggleMgoPump({ plant, fo }: Simulation): void {
  plant.toggleEsbMgoPump();
  fo.geMgoPump = plant.esb.mgoPump;
}

/**
 * Pressure at the air motor of the emergency pump, in bar: from the 8 bar ring, whose compressors need the 440 V board,
 * or from the main receivers through the reducing station.
 */
export function geDriveAirBar(sim: Simulation): number {
  const { air } = sim;
  const ring = sim.lvPowerAvailable() ? Math.max(air.svcRecP, air.ctrlRecP) : 0;
  const reduced = air.red308 && air.startAirPressure > 8 ? 8 : 0;
  return Math.max(ring, reduced);
}

/** Starts or stops the air-driven pump, which needs no electric power. */
export function geToggleEmcyMgoPump(sim: Simulation): void {
  const { fo } = sim;
  if (fo.geEmcyMgoPump) {
    fo.geEmcyMgoPump = false;
    sim.log("GE EM'CY MGO PUMP STOPPED", 'warn');
    return;
  }
  const bar = geDriveAirBar(sim);
  if (!fo.oe059) {
    sim.log(
      "GE EM'CY MGO PUMP: drive-air valve OE059 is SHUT — open it before trying to run the air-driven pump",
      'warn',
    );
  } else if (bar < DRIVE_AIR_NEEDED) {
    sim.log(
      `GE EM'CY MGO PUMP: no drive air — ${bar.toFixed(1)} bar at the air motor (this pump is air-driven, not electric). The 8 bar ring's own compressors are on the dead 440 V board, and the 30→8 reducing station has nothing left to reduce (main receivers ${sim.air.startAirPressure.toFixed(1)} bar).`,
      'warn',
    );
  } else {
    fo.geEmcyMgoPump = true;
    sim.log(
      `GE EM'CY MGO PUMP RUNNING — air-driven black-start pump (2.8 m³/h × 6.0 bar) on the G/E distillate suction, drive air ${bar.toFixed(1)} bar through N.O OE059. It needs NO switchboard: drive air only.`,
    );
  }
}
