import type { Simulation } from '../../../src/core/simulation';
import { pumpAftWell } from '../../../src/lessons/faults/water-and-waste';
import type { Recoveries } from '../../support/faults';

const SCR: Recoveries = {
  scrPumpTrip: {
    reset: (_sim, ship) => ship.run(10),
    isWell: ({ scrubber }) => scrubber.pumps.filter(pump => pump.on).length === 3 && scrubber.swPress > 2.5,
    after: 60,
  },
  scrDemisterFoul: { isWell: ({ scrubber }) => scrubber.quenchP < 200, after: 60 },
  scrFuelS: { isWell: ({ scrubber }) => scrubber.fuelS < 2.9, after: 300 },
  scrSwLeak: { isWell: ({ scrubber }) => scrubber.swFlow > 1700 && scrubber.vsd < 0.8, after: 120 },
  scrPhSensor: { isWell: ({ scrubber }) => scrubber.phOut > 3.5, after: 90 },
  scrAirLoss: {
    reset: ({ scrubber }, ship) => {
      ship.until(() => scrubber.instrAir > 6, 60);
      scrubber.resetShutdown();
      scrubber.start();
    },
    isWell: ({ scrubber }) => scrubber.mode === 'RUNNING',
    after: 60,
  },
  scrDrainBlock: { isWell: ({ scrubber }) => scrubber.level < 25, after: 120 },
  scrTurbidity: { isWell: ({ scrubber }) => scrubber.turbDiff < 18, after: 90 },
  scrSealFan: { isWell: ({ scrubber }) => scrubber.fan2.duty, after: 5 },
};

const BWT: Recoveries = {
  bwtFilterClog: { isWell: ({ bwt }) => bwt.filterDp < 0.3, after: 90 },
  bwtUvLow: {
    reset: ({ bwt }, ship) => {
      bwt.stopProcess();
      ship.until(() => bwt.mode === 'STANDBY', 60);
      bwt.startCIP();
    },
    isWell: ({ bwt }) => bwt.mode === 'STANDBY' && bwt.fouling < 0.05,
    after: 120,
  },
  bwtLampFail: { isWell: ({ bwt }) => bwt.lampsOk === 16, after: 5 },
  bwtCoolingFail: { reset: ({ bwt }) => bwt.ackShutdown(), isWell: ({ bwt }) => bwt.reactorTemp < 50, after: 90 },
  bwtBackflushStuck: { isWell: ({ bwt }) => bwt.filterDp < 0.4, after: 90 },
  bwtCipLow: { isWell: ({ bwt }) => bwt.cipTankLvl > 90, after: 200 },
};

const FWG: Recoveries = {
  fwgLowVacuum: { isWell: ({ fwg }) => fwg.vacuumPct > 85, after: 180 },
  fwgHighSalinity: { isWell: ({ fwg }) => fwg.production > 1.6, after: 180 },
  fwgScaledTubes: { isWell: ({ fwg }) => fwg.distillateFlow > 1600, after: 1200 },
  fwgEjectorOverload: {
    reset: ({ fwg }) => fwg.startEjectorPump(),
    isWell: ({ fwg }) => fwg.vacuumPct > 85 && fwg.production > 1.5,
    after: 1200,
  },
  fwgChemTankEmpty: { isWell: ({ fwg }) => fwg.chemTankPct > 30, after: 300 },
};

/** Acknowledges the trip and starts the incinerator again without waiting for the chambers to cool. */
const burnAgain = {
  reset: ({ inc }: Simulation) => {
    inc.resetAlarm();
    inc.state = 'STOPPED';
    inc.start();
  },
  isWell: ({ inc }: Simulation) => inc.state === 'RUNNING' && inc.priBurner,
  after: 300,
};

const INC: Recoveries = {
  incFlameFail: burnAgain,
  incOverTemp: burnAgain,
  incLowAtomAir: burnAgain,
  incBlowerOverload: burnAgain,
  incSluiceJam: burnAgain,
  incWoSteamLoss: { isWell: ({ inc }) => inc.woTankTemp > 65, after: 300 },
  incWoTankHot: { isWell: ({ inc }) => inc.woTankTemp < 90, after: 300 },
  incWoSupplyFail: { isWell: ({ inc }) => inc.woTankLevel > 30, after: 300 },
};

const STP: Recoveries = {
  stpVacLeak: { isWell: ({ stp }) => stp.vac < -0.4 && !stp.k20, after: 60 },
  stpDryRun: { isWell: ({ stp }) => stp.vac < -0.4, after: 60 },
  stpMacerClog: { isWell: ({ stp }) => stp.vac < -0.4, after: 60 },
  stpBlowerTrip: { isWell: ({ stp }) => stp.blowerRunning, after: 5 },
  stpChemEmpty: { isWell: ({ stp }) => stp.chlorine > 0.4, after: 120 },
  stpDischOverload: { isWell: ({ stp }) => !stp.overload, after: 5 },
  stpLevelStuck: { isWell: ({ stp }) => stp.stLevel < 30, after: 120 },
};

const aftWellFalls = ({ bilge }: Simulation): boolean => bilge.wells[2].level < 45;

const discharges = ({ bilge }: Simulation): boolean => bilge.discharging;

const BILGE: Recoveries = {
  bilgeWellLeak: { reset: pumpAftWell, isWell: aftWellFalls, after: 60 },
  bilgeOwsDirty: { isWell: discharges, after: 10 },
  bilge3wayStuck: { isWell: discharges, after: 5 },
  bilgeSdnrStuck: { isWell: aftWellFalls, after: 60 },
  bilgePumpAirlock: { isWell: aftWellFalls, after: 60 },
  bilgeOverflowHigh: { isWell: ({ bilge }) => bilge.overflowLevel < 85, after: 60 },
};

export const WATER_AND_WASTE: Recoveries = { ...SCR, ...BWT, ...FWG, ...INC, ...STP, ...BILGE };
