import type { Simulation } from '../../../src/core/simulation';
import { pumpAft } from '../../../src/lessons/faults/water-and-waste';
import type { Recoveries } from '../../support/faults';

const SCR: Recoveries = {
  scrPumpTrip: {
    reset: (_sim, ship) => ship.run(10),
    well: ({ scrubber }) => scrubber.pumps.filter(pump => pump.on).length === 3 && scrubber.swPress > 2.5,
    after: 60,
  },
  scrDemisterFoul: { well: ({ scrubber }) => scrubber.quenchP < 200, after: 60 },
  scrFuelS: { well: ({ scrubber }) => scrubber.fuelS < 2.9, after: 300 },
  scrSwLeak: { well: ({ scrubber }) => scrubber.swFlow > 1700 && scrubber.vsd < 0.8, after: 120 },
  scrPhSensor: { well: ({ scrubber }) => scrubber.phOut > 3.5, after: 90 },
  scrAirLoss: {
    reset: ({ scrubber }, ship) => {
      ship.until(() => scrubber.instrAir > 6, 60);
      scrubber.resetShutdown();
      scrubber.start();
    },
    well: ({ scrubber }) => scrubber.mode === 'RUNNING',
    after: 60,
  },
  scrDrainBlock: { well: ({ scrubber }) => scrubber.level < 25, after: 120 },
  scrTurbidity: { well: ({ scrubber }) => scrubber.turbDiff < 18, after: 90 },
  scrSealFan: { well: ({ scrubber }) => scrubber.fan2.duty, after: 5 },
};

const BWT: Recoveries = {
  bwtFilterClog: { well: ({ bwt }) => bwt.filterDp < 0.3, after: 90 },
  bwtUvLow: {
    reset: ({ bwt }, ship) => {
      bwt.stopProcess();
      ship.until(() => bwt.mode === 'STANDBY', 60);
      bwt.startCIP();
    },
    well: ({ bwt }) => bwt.mode === 'STANDBY' && bwt.fouling < 0.05,
    after: 120,
  },
  bwtLampFail: { well: ({ bwt }) => bwt.lampsOk === 16, after: 5 },
  bwtCoolingFail: { reset: ({ bwt }) => bwt.ackShutdown(), well: ({ bwt }) => bwt.reactorTemp < 50, after: 90 },
  bwtBackflushStuck: { well: ({ bwt }) => bwt.filterDp < 0.4, after: 90 },
  bwtCipLow: { well: ({ bwt }) => bwt.cipTankLvl > 90, after: 200 },
};

const FWG: Recoveries = {
  fwgLowVacuum: { well: ({ fwg }) => fwg.vacuumPct > 85, after: 180 },
  fwgHighSalinity: { well: ({ fwg }) => fwg.production > 1.6, after: 180 },
  fwgScaledTubes: { well: ({ fwg }) => fwg.distillateFlow > 1600, after: 1200 },
  fwgEjectorOverload: {
    reset: ({ fwg }) => fwg.startEjectorPump(),
    well: ({ fwg }) => fwg.vacuumPct > 85 && fwg.production > 1.5,
    after: 1200,
  },
  fwgChemTankEmpty: { well: ({ fwg }) => fwg.chemTankPct > 30, after: 300 },
};

/** Acknowledges the trip and starts the incinerator again without waiting for the chambers to cool. */
const burnAgain = {
  reset: ({ inc }: Simulation) => {
    inc.resetAlarm();
    inc.state = 'STOPPED';
    inc.start();
  },
  well: ({ inc }: Simulation) => inc.state === 'RUNNING' && inc.priBurner,
  after: 300,
};

const INC: Recoveries = {
  incFlameFail: burnAgain,
  incOverTemp: burnAgain,
  incLowAtomAir: burnAgain,
  incBlowerOverload: burnAgain,
  incSluiceJam: burnAgain,
  incWoSteamLoss: { well: ({ inc }) => inc.woTankTemp > 65, after: 300 },
  incWoTankHot: { well: ({ inc }) => inc.woTankTemp < 90, after: 300 },
  incWoSupplyFail: { well: ({ inc }) => inc.woTankLevel > 30, after: 300 },
};

const STP: Recoveries = {
  stpVacLeak: { well: ({ stp }) => stp.vac < -0.4 && !stp.k20, after: 60 },
  stpDryRun: { well: ({ stp }) => stp.vac < -0.4, after: 60 },
  stpMacerClog: { well: ({ stp }) => stp.vac < -0.4, after: 60 },
  stpBlowerTrip: { well: ({ stp }) => stp.blowerRunning, after: 5 },
  stpChemEmpty: { well: ({ stp }) => stp.chlorine > 0.4, after: 120 },
  stpDischOverload: { well: ({ stp }) => !stp.overload, after: 5 },
  stpLevelStuck: { well: ({ stp }) => stp.stLevel < 30, after: 120 },
};

const aftWellFalls = ({ bilge }: Simulation): boolean => bilge.wells[2].level < 45;

const discharges = ({ bilge }: Simulation): boolean => bilge.discharging;

const BILGE: Recoveries = {
  bilgeWellLeak: { reset: pumpAft, well: aftWellFalls, after: 60 },
  bilgeOwsDirty: { well: discharges, after: 10 },
  bilge3wayStuck: { well: discharges, after: 5 },
  bilgeSdnrStuck: { well: aftWellFalls, after: 60 },
  bilgePumpAirlock: { well: aftWellFalls, after: 60 },
  bilgeOverflowHigh: { well: ({ bilge }) => bilge.overflowLevel < 85, after: 60 },
};

export const WATER_AND_WASTE: Recoveries = { ...SCR, ...BWT, ...FWG, ...INC, ...STP, ...BILGE };
