import type { Simulation } from '../../../src/core/simulation';
import { chillGasOil } from '../../../src/lessons/kit/line-ups';
import type { Recoveries } from '../../support/faults';

const reset =
  (...starters: string[]) =>
  ({ gsp }: Simulation): void => {
    for (const id of starters) gsp.ackTrip(id);
  };

const LO: Recoveries = {
  loPumpTrip: { reset: reset('no1melo'), after: 60 },
  loFilterClog: {
    reset: sim => {
      sim.swapLoFilter(); // isolates the filter before it is opened
      sim.cleanAutoFilter();
      sim.swapLoFilter();
    },
    after: 600,
  },
  tcLoTankLow: { after: 2 },
  sternSealLeak: { reset: sim => sim.topUpSternTank(), after: 60 },
};

const JCW: Recoveries = {
  jcwPumpTrip: { reset: reset('no1jcw'), after: 60 },
  jcwLeak: { after: 60 },
  jcwDeaerating: { after: 2 },
};

const CCW: Recoveries = {
  ccwInverterTrip: { reset: sim => sim.ccwStartPump(0), after: 60 },
  ccwEssFail: {
    reset: (sim, ship) => {
      ship.run(1);
      sim.ccwSetMode('ESS');
    },
    isWell: ({ ccw }) => ccw.mode === 'ESS',
    after: 5,
  },
  ccwLowDp: { reset: sim => sim.ccwStopPump(2), after: 5 },
  ccwSensorFail: { after: 60 },
  ccwOverload: {
    reset: sim => {
      for (const i of [0, 1, 2]) sim.ccwStartPump(i);
      sim.ccwSetMode('ESS');
    },
    after: 60,
  },
};

const COOL: Recoveries = {
  swStrainerClog: {
    reset: ({ cool }) => cool.strainerChangeover(),
    isWell: ({ cool }) => cool.strainerDp < 0.4 && cool.swFlow > 1,
    after: 120,
  },
  ltExpTankLeak: { isWell: ({ cool }) => cool.expLevel > 69, after: 200 },
  lt3wayFail: { isWell: ({ cool }) => cool.ltTemp < 37, after: 900 },
};

const chilling = ({ mgo }: Simulation): boolean => mgo.compressors[0].running && mgo.brinePumps[0].running;

const chillAgain = {
  reset: chillGasOil,
  isWell: chilling,
  after: 600,
};

const FO: Recoveries = {
  foFilterClog: { reset: sim => sim.foChangeoverFilter(), after: 600 },
  foHeaterFail: { after: 600 },
  foPumpTrip: { reset: reset('no1focirc'), after: 60 },
  foLeakHP: { after: 2 },
  mgoHighHp: chillAgain,
  mgoLowLp: chillAgain,
  mgoCompFail: { reset: chillGasOil, isWell: chilling, after: 600 },
  mgoOilFail: chillAgain,
  mgoBrinePumpTrip: chillAgain,
};

const compressor = (i: number) => ({
  reset: (sim: Simulation) => sim.airResetUnit(i),
  isWell: ({ air }: Simulation) => air.units[i].state !== 'TRIPPED',
  after: 600,
});

const AIR: Recoveries = {
  airCompFail: { after: 900 },
  controlAirLeak: { after: 60 },
  airDryerClog: { reset: sim => sim.ctrlDryerChangeover(), after: 60 },
  acF3Unit1: compressor(0),
  acF13Unit2: compressor(1),
  acDrainStick: { after: 600 },
  acLeadFail: { reset: sim => sim.airResetUnit(0), after: 5 },
};

const AT_THE_ENGINE: Recoveries = {
  coolerFouling: { after: 600 },
  wmcLevel: { after: 2 },
  pistonNoFlow: { after: 2 },
  tcSurge: { after: 600 },
};

export const ENGINE_SYSTEMS: Recoveries = { ...LO, ...JCW, ...CCW, ...COOL, ...FO, ...AIR, ...AT_THE_ENGINE };
