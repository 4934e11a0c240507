import { drill, type FaultDrill } from './drill';

export const MAIN_ENGINE_DRILLS: readonly FaultDrill[] = [
  drill('thrustTemp', 'TE 8106', 90),
  drill('mainBrgTemp', 'TE 8120 #5', 130),
  drill('scavFire', 'TE 8610 #4', 25),
  drill('exhValveLeak', 'TC 8702 #3', 70),
  drill('fuelValveStick', 'TC 8702D #7', 180),
  drill('lubricatorFail', 'XS 8250 #6', 2),
  drill('oilMist', 'XS 8813 #6', 2),
  drill('hpsLeak', 'LS 1234', 2),
  drill('hpsPumpFail', 'PT 1201', 25),
  drill('hpsFilterFail', 'XC 1231', 2),
  drill('omdFail', 'XS 8814', 2),
  drill('axialVib', 'WT 8812', 100),
  drill('earthFault', 'XC 2903', 130),
  drill('ecsTachoFail', 'XA 4001', 2),
  drill('ecsEcuFail', 'XA 4220', 2),
  drill('ecsEcuBothFail', 'XA 4220', 2),
  drill('ecsCcuFail', 'XA 4210 #5', 2),
  drill('ecsNetFail', 'XA 4230', 2),
  drill('governorHunt', ({ fuelIndex }) => fuelIndex < 92, 10, { prepare: (_, ship) => ship.run(300) }),
  drill('easPanelFault', ({ events }) => events.some(({ text }) => text.includes('cabin panel DEAD')), 5, {
    provoke: sim => {
      sim.faults.foLeakHP = true;
    },
  }),
];
