import type { Simulation } from '../../core/simulation';
import type { Channel, ShipSystem } from '../kit/tables';
import { OIL_TANKS } from '../purifier/oil-tank-tables';
import { backPressureBuiltUp } from '../purifier/purifiers';
import { oilPressureHasBuilt } from './power-engines';
import { POWER_FAULTS } from './power-faults';
import { isTurning } from './power-sections';
import { DG_DATA } from './power-tables';

const turning = ({ plant }: Simulation, i: number) => isTurning(plant.dg[i]);
const oiled = ({ plant }: Simulation, i: number) => oilPressureHasBuilt(plant.dg[i]);
/** True if the protection with this code has tripped the set; '' stands for causes without a channel. */
const stoppedBy =
  (code: string) =>
  ({ plant }: Simulation, i: number) =>
    plant.dg[i].state === 'TRIPPED' && plant.dg[i].trip === code;
const onHeavyFuel = (sim: Simulation) => sim.fo.mode === 'HFO';

/** Monitored points of the generators, the main bus, the purifiers and the oil tanks. */
// biome-ignore format: a table
export const POWER_CHANNELS: readonly Channel[] = [
  { code: 'DG-LO', name: 'DG lub. oil pressure (PAL22/PSL22)', unit: 'bar', sys: 'DG', perDG: true, lo: DG_DATA.loAlarm, shdLo: DG_DATA.loTrip, shdHandled: true, norm: [4.0, 4.6], armed: oiled, trip: stoppedBy('DG-LO'), getter: (sim, i) => sim.plant.dg[i].loPress },
  { code: 'DG-HT', name: 'DG HT water outlet temp (TAH12/TSH12)', unit: '°C', sys: 'DG', perDG: true, hi: DG_DATA.htAlarm, shd: DG_DATA.htTrip, shdHandled: true, norm: [80, 91], trip: stoppedBy('DG-HT'), getter: (sim, i) => sim.plant.dg[i].htTemp },
  { code: 'DG-OSP', name: 'DG overspeed (SE90-2/SSH81)', unit: 'rpm', sys: 'DG', perDG: true, shd: DG_DATA.overspeedRpm, shdHandled: true, norm: [715, 725], trip: stoppedBy('DG-OSP'), getter: (sim, i) => sim.plant.dg[i].rpm },
  { code: 'DG-WT', name: 'Generator winding temp (WTD)', unit: '°C', sys: 'DG', perDG: true, hi: DG_DATA.windingAlarm, norm: [60, 135], getter: (sim, i) => sim.plant.dg[i].windingTemp },
  { code: 'DG-EXH', name: 'DG exhaust temp (mean)', unit: '°C', sys: 'DG', perDG: true, hi: 450, norm: [300, 430], getter: (sim, i) => sim.plant.dg[i].exhTemp },
  { code: 'DG-TC-OSP', name: 'DG turbocharger overspeed (SE89, NR34/S138)', unit: 'rpm', sys: 'DG', perDG: true, hi: DG_DATA.tcNMax * DG_DATA.tcOverspeedPct, norm: [0, 24500], getter: (sim, i) => sim.plant.dg[i].tcRpm },
  { code: 'DG-EXHDEV', name: 'DG exhaust mean-value deviation (TAD60)', unit: '°C', sys: 'DG', perDG: true, devHi: 40, norm: [-15, 15], getter: (sim, i) => sim.plant.dg[i].exhDev },
  { code: 'DG-TC-LO', name: 'DG turbocharger lube oil pressure', unit: 'bar', sys: 'DG', perDG: true, lo: DG_DATA.tcLoAlarm, norm: [1.3, 2.2], armed: oiled, getter: (sim, i) => sim.plant.dg[i].tcLoPress },
  { code: 'DG-OMD', name: 'DG oil mist opacity (crankcase)', unit: '%', sys: 'DG', perDG: true, hi: DG_DATA.omdAlarmPct, norm: [0, 5], trip: stoppedBy('DG-OMD'), getter: (sim, i) => sim.plant.dg[i].omdOpacity },
  { code: 'DG-LOT', name: 'DG LO cooler outlet / engine inlet temp (TAH21)', unit: '°C', sys: 'DG', perDG: true, hi: DG_DATA.loInletAlarm, norm: [56, 64], armed: turning, getter: (sim, i) => sim.plant.dg[i].loTemp },
  { code: 'DG-NOZ', name: 'DG nozzle (injection-valve) cooling water temp', unit: '°C', sys: 'DG', perDG: true, hi: DG_DATA.nozzleAlarm, norm: [55, 66], armed: turning, getter: (sim, i) => sim.plant.dg[i].nozzleTemp },
  { code: 'DG-FODP', name: 'DG FO duplex filter differential pressure (PDAH43)', unit: 'bar', sys: 'DG', perDG: true, hi: DG_DATA.foDpAlarm, norm: [0, 0.8], armed: turning, getter: (sim, i) => sim.plant.dg[i].foFilterDp },
  { code: 'DG-LODP', name: 'DG LO duplex filter differential pressure (DPS)', unit: 'bar', sys: 'DG', perDG: true, hi: DG_DATA.loDpAlarm, norm: [0, 0.7], armed: turning, getter: (sim, i) => sim.plant.dg[i].loFilterDp },
  { code: 'DG-TC-SRG', name: 'DG turbocharger surging', sys: 'DG', perDG: true, boolAlarm: true, getter: (sim, i) => sim.plant.dg[i].tcSurge },
  { code: 'DG-TRIP', name: 'DG stopped by its protection — find the cause before its RESET', sys: 'DG', perDG: true, boolAlarm: true, getter: stoppedBy('') },
  { code: 'DG-PREHT', name: 'Standby DG jacket-water low temp (preheat)', unit: '°C', sys: 'DG', perDG: true, lo: DG_DATA.preheatLoAlarm, norm: [58, 64], armed: (sim, i) => sim.plant.dg[i].state === 'STOPPED', getter: (sim, i) => sim.plant.dg[i].htTemp },
  { code: 'BUS-F', name: 'Main bus frequency low', unit: 'Hz', sys: 'ELEC', lo: 58.8, norm: [59.5, 60.5], armed: sim => sim.plant.busLive, getter: sim => sim.plant.busFreq },
  { code: 'BUS-BO', name: 'MAIN BUS BLACKOUT', sys: 'ELEC', boolAlarm: true, getter: sim => !sim.plant.busLive },
  { code: 'PMS-BO-STALL', name: 'PMS blackout recovery stalled — no generator can be started automatically', sys: 'ELEC', boolAlarm: true, getter: sim => sim.plant.pmsRecoveryStalled },
  { code: 'EG-RUN', name: 'Emergency generator on load', sys: 'ELEC', boolAlarm: true, getter: sim => sim.plant.eg.breaker },
  { code: 'A20/21', name: 'FO purifier feed temp abnormal', unit: '°C', sys: 'PURIF', hi: 110, lo: 85, norm: [95, 100], armed: sim => sim.plant.foPur.running || sim.plant.foPur.heater, getter: sim => sim.plant.foPur.feedTemp },
  { code: 'A51', name: 'FO purifier oil backpressure low (bowl open?)', unit: 'bar', sys: 'PURIF', lo: 1.8, norm: [2.2, 2.6], armed: sim => backPressureBuiltUp(sim.plant.foPur), getter: sim => sim.plant.foPur.backPressure },
  { code: 'A51-LO', name: 'LO purifier oil backpressure low', unit: 'bar', sys: 'PURIF', lo: 1.5, norm: [1.8, 2.2], armed: sim => backPressureBuiltUp(sim.plant.loPur), getter: sim => sim.plant.loPur.backPressure },
  { code: 'LS-SERV', name: 'HFO service tank level low (LAL C09)', unit: '%', sys: 'PURIF', lo: OIL_TANKS.hfoService.lal, norm: [60, 95], armed: onHeavyFuel, getter: sim => sim.fo.servLevel },
  { code: 'LS-SERV-LL', name: 'HFO service tank level LOW-LOW (supply-pump suction risk)', unit: '%', sys: 'PURIF', lo: 12, norm: [40, 95], armed: onHeavyFuel, getter: sim => sim.fo.servLevel },
  { code: 'LS-SERV-H', name: 'HFO service tank level HIGH — overflowing back to the settling tank (97 %)', unit: '%', sys: 'PURIF', hi: OIL_TANKS.hfoService.ovf - 2, norm: [60, 92], armed: onHeavyFuel, getter: sim => sim.fo.servLevel },
  { code: 'LS-SETT', name: 'HFO settling tank level low (LAL C03) — transfer pump not keeping up', unit: '%', sys: 'PURIF', lo: OIL_TANKS.hfoSettling.lal, norm: [50, 88], getter: sim => sim.plant.tanks.hfoSettling },
  { code: 'LS-SETT-H', name: 'HFO settling tank level HIGH (LAH C04 — transfer pump AUTO STOP)', unit: '%', sys: 'PURIF', hi: OIL_TANKS.hfoSettling.lah, norm: [50, 84], getter: sim => sim.plant.tanks.hfoSettling },
  { code: 'LS-LSSETT', name: 'LSHFO settling tank level low (LAL C06)', unit: '%', sys: 'PURIF', lo: OIL_TANKS.lshfoSettling.lal, norm: [50, 88], getter: sim => sim.plant.tanks.lshfoSettling },
  { code: 'LS-LSSERV', name: 'LSHFO service tank level low (LAL C12)', unit: '%', sys: 'PURIF', lo: OIL_TANKS.lshfoService.lal, norm: [55, 95], armed: sim => onHeavyFuel(sim) && sim.fo.hfoGrade === 'LSHFO', getter: sim => sim.plant.tanks.lshfoService },
  { code: 'LS-MGOSERV', name: 'MGO service tank level low (LAL C17)', unit: '%', sys: 'PURIF', lo: OIL_TANKS.mgoService.lal, norm: [70, 96], getter: sim => sim.plant.tanks.mgoService },
  { code: 'LS-DEEP', name: 'HFO deep (bunker) tanks level low — plan a bunkering', unit: '%', sys: 'PURIF', screen: 'fo', lo: OIL_TANKS.hfoDeep.lal, norm: [20, 100], getter: sim => sim.plant.tanks.hfoDeep },
  { code: 'FO-SUCT', name: 'FO supply-pump suction lost (service tank empty — ME & GE starving)', sys: 'PURIF', screen: 'fo', boolAlarm: true, armed: onHeavyFuel, getter: sim => !sim.fo.servSuction },
  { code: 'LS-SLDG', name: 'Sludge tank level high (LAH D20)', unit: '%', sys: 'PURIF', hi: OIL_TANKS.sludge.lah, norm: [10, 70], getter: sim => sim.plant.tanks.sludge },
  { code: 'LS-SUMP', name: 'ME sys-oil sump tank level low (LAL H03)', unit: '%', sys: 'LO', lo: OIL_TANKS.loSump.lal, norm: [70, 100], armed: () => true, getter: sim => sim.plant.tanks.loSump },
  { code: 'LS-LOSETT', name: 'ME sys-oil settling tank level high (LAH H04)', unit: '%', sys: 'LO', hi: OIL_TANKS.loSettling.lah, norm: [20, 88], armed: () => true, getter: sim => sim.plant.tanks.loSettling },
  { code: 'GE-FO-P', name: 'G/E fuel oil inlet pressure low (PAL40) — generator engines starving', unit: 'bar', sys: 'DG', lo: 2.0, norm: [4, 8], getter: sim => sim.fo.gePress },
  { code: 'GE-FO-T', name: 'G/E fuel oil too cold for HFO (viscosity out of the injection window)', unit: '°C', sys: 'DG', lo: DG_DATA.geFoStartTemp, norm: [130, 155], armed: sim => sim.fo.geMode === 'HFO', getter: sim => sim.fo.geTemp },
];

export const POWER_SYSTEM: ShipSystem = {
  alarms: {
    DG: { family: 'elec', screen: 'power' },
    ELEC: { family: 'elec', screen: 'power' },
    PURIF: { family: 'aux', screen: 'purifier' },
  },
  channels: POWER_CHANNELS,
  faults: POWER_FAULTS,
};
