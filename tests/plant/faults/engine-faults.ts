import type { Simulation } from '../../../src/core/simulation';
import { type FaultCase, says } from '../../support/faults';

/** The alarm goes by itself once the cause has gone. */
const shows = (fault: string, by: FaultCase['shows'], within: number, after = 600): FaultCase => ({
  fault,
  shows: by,
  within,
  after,
});

const reset =
  (...starters: string[]) =>
  ({ gsp }: Simulation): void => {
    for (const id of starters) gsp.ackTrip(id);
  };

/** The filter is opened only after it has been isolated. */
const cleanFilter = (sim: Simulation): void => {
  sim.swapLoFilter();
  sim.cleanAutoFilter();
  sim.swapLoFilter();
};

const LO: readonly FaultCase[] = [
  { ...shows('loPumpTrip', 'GSP-NO1', 2, 60), reset: reset('no1melo') },
  { ...shows('loFilterClog', 'PDS 8140', 150), reset: cleanFilter },
  shows('thrustTemp', 'TE 8106', 90),
  shows('mainBrgTemp', 'TE 8120 #5', 130),
  shows('tcLoTankLow', 'LS 8130', 2, 2),
  { ...shows('sternSealLeak', ({ stern }) => stern.headTank < 150, 250, 60), reset: sim => sim.topUpSternTank() },
];

const JCW: readonly FaultCase[] = [
  { ...shows('jcwPumpTrip', 'GSP-NO1', 2, 60), reset: reset('no1jcw') },
  shows('jcwLeak', 'PDT 8403', 8, 60),
  shows('jcwDeaerating', 'LS 8412', 2, 2),
];

const CCW: readonly FaultCase[] = [
  { ...shows('ccwInverterTrip', 'CCW-INV #1', 2, 60), reset: sim => sim.ccwStartPump(0) },
  {
    ...shows('ccwEssFail', 'CCW-ESSFAIL', 2, 5),
    reset: (sim, ship) => {
      ship.run(1);
      sim.ccwSetMode('ESS');
    },
    well: ({ ccw }) => ccw.mode === 'ESS',
  },
  { ...shows('ccwLowDp', ({ ccw }) => ccw.pumps[2].running, 5, 5), reset: sim => sim.ccwStopPump(2) },
  { ...shows('ccwSensorFail', ({ ccw }) => ccw.pumps[0].hz < 35, 60, 60), use: (_, ship) => ship.run(60) },
  {
    ...shows('ccwOverload', 'CCW-INV #1', 5, 60),
    use: sim => sim.ccwSetMode('BYPASS'),
    reset: sim => {
      for (const i of [0, 1, 2]) sim.ccwStartPump(i);
      sim.ccwSetMode('ESS');
    },
  },
];

const chill = (sim: Simulation): void => {
  sim.mgoStartBrinePump(0);
  sim.mgoStartCompressor(0);
};
const chilling = ({ mgo }: Simulation): boolean => mgo.compressors[0].running && mgo.brinePumps[0].running;
const chillAgain = {
  use: chill,
  reset: (sim: Simulation) => {
    sim.mgoResetHp(0);
    chill(sim);
  },
  well: chilling,
};

const FO: readonly FaultCase[] = [
  { ...shows('foFilterClog', 'PDT 8003', 150), reset: sim => sim.foChangeoverFilter() },
  shows('foHeaterFail', 'VT 8004', 120),
  { ...shows('foPumpTrip', 'GSP-NO1', 2, 60), reset: reset('no1focirc') },
  shows('foLeakHP', 'LS 8006', 2, 2),
  { ...shows('mgoHighHp', 'MGO-HP #1', 60), ...chillAgain },
  { ...shows('mgoLowLp', 'MGO-LP #1', 60), ...chillAgain },
  {
    ...shows('mgoCompFail', says(/compressor 1: fails to start/), 0),
    provoke: sim => sim.mgoStartCompressor(0),
    reset: chill,
    well: chilling,
  },
  { ...shows('mgoOilFail', ({ mgo }) => mgo.compressors[0].tripped, 95), ...chillAgain },
  { ...shows('mgoBrinePumpTrip', ({ mgo }) => !mgo.brinePumps[0].running, 2), ...chillAgain },
];

/** The header has fallen so far that all three main machines are called. */
const useAir = ({ air }: Simulation): void => {
  for (const receiver of air.recv) receiver.p = 21;
  air.startAirPressure = 21;
};
const compressor = (i: number) => ({
  use: useAir,
  reset: (sim: Simulation) => sim.airResetUnit(i),
  well: ({ air }: Simulation) => air.units[i].state !== 'TRIPPED',
});

const AIR: readonly FaultCase[] = [
  { ...shows('airCompFail', ({ air }) => air.startAirPressure < 25.5, 900, 900) },
  shows('controlAirLeak', 'XA 8506', 12, 60),
  { ...shows('airDryerClog', 'XA 8506', 3, 60), reset: sim => sim.ctrlDryerChangeover() },
  { ...shows('acF3Unit1', 'XA 8513 #1', 200), ...compressor(0) },
  { ...shows('acF13Unit2', 'XA 8513 #2', 200), ...compressor(1) },
  {
    ...shows('acDrainStick', ({ air }) => air.units[0].draining, 30),
    use: (sim, ship) => {
      useAir(sim);
      ship.run(60);
    },
  },
  { ...shows('acLeadFail', 'XA 8513 #1', 5, 5), provoke: useAir, reset: sim => sim.airResetUnit(0) },
];

const SCAV: readonly FaultCase[] = [
  shows('coolerFouling', 'PDT 8606', 100),
  shows('scavFire', 'TE 8610 #4', 25),
  shows('wmcLevel', 'LS 8611', 2, 2),
];

const CYL: readonly FaultCase[] = [
  shows('exhValveLeak', 'TC 8702 #3', 70),
  shows('fuelValveStick', 'TC 8702D #7', 180),
  shows('lubricatorFail', 'XS 8250 #6', 2, 2),
  shows('oilMist', 'XS 8813 #6', 2, 2),
  shows('pistonNoFlow', 'FS 8114 #2', 2, 2),
];

const ENGINE: readonly FaultCase[] = [
  shows('hpsLeak', 'LS 1234', 2, 2),
  shows('hpsPumpFail', 'PT 1201', 25, 60),
  shows('hpsFilterFail', 'XC 1231', 2, 2),
  shows('tcSurge', 'TC 8701 #2', 180),
  shows('omdFail', 'XS 8814', 2, 2),
  shows('axialVib', 'WT 8812', 100),
  shows('earthFault', 'XC 2903', 130),
  shows('ecsTachoFail', 'XA 4001', 2, 2),
  shows('ecsEcuFail', 'XA 4220', 2, 2),
  shows('ecsEcuBothFail', 'XA 4220', 2, 2),
  shows('ecsCcuFail', 'XA 4210 #5', 2, 2),
  shows('ecsNetFail', 'XA 4230', 2, 2),
  { ...shows('governorHunt', ({ fuelIndex }) => fuelIndex < 92, 10, 60), use: (_, ship) => ship.run(300) },
  {
    ...shows('easPanelFault', ({ events }) => events.some(({ text }) => text.includes('cabin panel DEAD')), 5, 0),
    provoke: sim => {
      sim.faults.foLeakHP = true;
    },
    reset: (sim, { safety }) => {
      sim.faults.foLeakHP = false;
      sim.events.length = 0;
      safety.ackAll();
    },
  },
];

export const ENGINE_FAULTS = { LO, JCW, CCW, FO, AIR, SCAV, CYL, ENGINE };
