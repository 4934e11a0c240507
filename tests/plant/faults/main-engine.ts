import type { Recoveries } from '../../support/faults';

export const MAIN_ENGINE: Recoveries = {
  thrustTemp: { after: 600 },
  mainBrgTemp: { after: 600 },
  scavFire: { after: 600 },
  exhValveLeak: { after: 600 },
  fuelValveStick: { after: 600 },
  lubricatorFail: { after: 2 },
  oilMist: { after: 2 },
  hpsLeak: { after: 2 },
  hpsPumpFail: { after: 60 },
  hpsFilterFail: { after: 2 },
  omdFail: { after: 2 },
  axialVib: { after: 600 },
  earthFault: { after: 600 },
  ecsTachoFail: { after: 2 },
  ecsEcuFail: { after: 2 },
  ecsEcuBothFail: { after: 2 },
  ecsCcuFail: { after: 2 },
  ecsNetFail: { after: 2 },
  governorHunt: { after: 60 },
  easPanelFault: {
    reset: (sim, { safety }) => {
      sim.faults.foLeakHP = false;
      sim.events.length = 0;
      safety.ackAll();
    },
    after: 0,
  },
};
