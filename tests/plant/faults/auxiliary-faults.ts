import type { Simulation } from '../../../src/core/simulation';
import type { FaultCase } from '../../support/faults';

const COOL: readonly FaultCase[] = [
  {
    fault: 'swStrainerClog',
    shows: 'COOL-STR',
    within: 90,
    reset: ({ cool }) => cool.strainerChangeover(),
    well: ({ cool }) => cool.strainerDp < 0.4 && cool.swFlow > 1,
    after: 120,
  },
  { fault: 'ltExpTankLeak', shows: 'COOL-EXP', within: 90, well: ({ cool }) => cool.expLevel > 69, after: 200 },
  { fault: 'lt3wayFail', shows: 'TE 8422', within: 600, well: ({ cool }) => cool.ltTemp < 37, after: 900 },
];

/** The burner in hand control, so that it goes on firing although the exhaust makes steam enough. */
const fire = ({ boiler }: Simulation) =>
  Object.assign(boiler, { burner: 'FIRING', flame: true, firingRate: 0.5, oilP: 27, steamP: 7.2, burnerAuto: false });

const relight = ({ boiler }: Simulation) => {
  boiler.resetLockout();
  boiler.startBurner();
};

/** Resets both starters of a pair and starts the first machine. */
const restartPump = (sim: Simulation, ...starters: string[]) => {
  for (const id of starters) sim.gsp.ackTrip(id);
  sim.gsp.startPump(starters[0]);
};

const BLR: readonly FaultCase[] = [
  {
    fault: 'blrFlameFail',
    use: fire,
    shows: 'BLR-FLM',
    within: 5,
    reset: relight,
    well: ({ boiler }) => boiler.flame,
    after: 40,
  },
  {
    fault: 'blrOilPLow',
    use: fire,
    shows: 'BLR-FLM',
    within: 20,
    reset: relight,
    well: ({ boiler }) => boiler.flame && boiler.oilP > 26,
    after: 60,
  },
  {
    fault: 'blrFeedPumpTrip',
    shows: ({ boiler }) => !boiler.feedPump1 && !boiler.feedPump2 && boiler.feedFlow < 100,
    within: 60,
    reset: sim => restartPump(sim, 'no1bfeed', 'no2bfeed'),
    well: ({ boiler }) => boiler.feedFlow > 2000,
    after: 60,
  },
  {
    fault: 'blrSteamLeak',
    shows: ({ boiler }) => boiler.steamP < 7.2,
    within: 300,
    well: ({ boiler }) => boiler.steamP > 7.9,
    after: 300,
  },
  {
    fault: 'sgCircPumpFail',
    shows: 'BLR-DRY',
    within: 10,
    reset: sim => restartPump(sim, 'no1bcirc', 'no2bcirc'),
    well: ({ boiler }) => !boiler.egbSlowDownReq && boiler.econSteam > 2500,
    after: 120,
  },
  { fault: 'sgCoilLeak', shows: 'BLR-OIL', within: 40, well: ({ boiler }) => boiler.cascadeOil < 14, after: 60 },
];

const SCR: readonly FaultCase[] = [
  {
    fault: 'scrPumpTrip',
    shows: 'EGC-P1F',
    within: 5,
    reset: (_sim, ship) => ship.run(10),
    well: ({ scrubber }) => scrubber.pumps.filter(pump => pump.on).length === 3 && scrubber.swPress > 2.5,
    after: 60,
  },
  { fault: 'scrDemisterFoul', shows: 'EGC-QP', within: 60, well: ({ scrubber }) => scrubber.quenchP < 200, after: 60 },
  {
    fault: 'scrFuelS',
    shows: ({ scrubber }) => scrubber.fuelS > 3.5,
    within: 200,
    well: ({ scrubber }) => scrubber.fuelS < 2.9,
    after: 300,
  },
  {
    fault: 'scrSwLeak',
    shows: ({ scrubber }) => scrubber.vsd > 0.95 && scrubber.swFlow < 1550,
    within: 120,
    well: ({ scrubber }) => scrubber.swFlow > 1700 && scrubber.vsd < 0.8,
    after: 120,
  },
  { fault: 'scrPhSensor', shows: 'EGC-PH', within: 90, well: ({ scrubber }) => scrubber.phOut > 3.5, after: 90 },
  {
    fault: 'scrAirLoss',
    shows: 'EGC-SHD',
    within: 60,
    reset: ({ scrubber }, ship) => {
      ship.until(() => scrubber.instrAir > 6, 60);
      scrubber.resetShutdown();
      scrubber.start();
    },
    well: ({ scrubber }) => scrubber.mode === 'RUNNING',
    after: 60,
  },
  { fault: 'scrDrainBlock', shows: 'EGC-LVL', within: 60, well: ({ scrubber }) => scrubber.level < 25, after: 120 },
  { fault: 'scrTurbidity', shows: 'EGC-TRB', within: 90, well: ({ scrubber }) => scrubber.turbDiff < 18, after: 90 },
  { fault: 'scrSealFan', shows: 'EGC-SFF', within: 5, well: ({ scrubber }) => scrubber.fan2.duty, after: 5 },
];

/** Full ballast, as it stands some minutes after the start. */
const ballast = ({ bwt }: Simulation) => {
  Object.assign(bwt, { mode: 'BALLAST', procKind: 'ballast', bwP1: true, lampsOn: true, lampPower: 100 });
  Object.assign(bwt, { v3: true, v32: true, v19: true, v20: true, v8: 70, flow: 700, fullTimer: 200, cipDue: 28 });
  Object.assign(bwt, { uvIntensity: 760, reactorTemp: 42, press: 2.9, filterDp: 0.28, filterDirt: 0.12 });
};

const BWT: readonly FaultCase[] = [
  {
    fault: 'bwtFilterClog',
    use: ballast,
    shows: 'BWT-DP',
    within: 60,
    well: ({ bwt }) => bwt.filterDp < 0.3,
    after: 90,
  },
  {
    fault: 'bwtUvLow',
    use: ballast,
    shows: 'BWT-UV',
    within: 300,
    reset: ({ bwt }, ship) => {
      bwt.stopProcess();
      ship.until(() => bwt.mode === 'STANDBY', 60);
      bwt.startCIP();
    },
    well: ({ bwt }) => bwt.mode === 'STANDBY' && bwt.fouling < 0.05,
    after: 120,
  },
  { fault: 'bwtLampFail', use: ballast, shows: 'BWT-LMP', within: 5, well: ({ bwt }) => bwt.lampsOk === 16, after: 5 },
  {
    fault: 'bwtCoolingFail',
    use: ballast,
    shows: 'BWT-STP',
    within: 60,
    reset: ({ bwt }) => bwt.ackShutdown(),
    well: ({ bwt }) => bwt.reactorTemp < 50,
    after: 90,
  },
  {
    fault: 'bwtBackflushStuck',
    use: ballast,
    shows: 'BWT-DP',
    within: 240,
    well: ({ bwt }) => bwt.filterDp < 0.4,
    after: 90,
  },
  { fault: 'bwtCipLow', shows: 'BWT-CTK', within: 500, well: ({ bwt }) => bwt.cipTankLvl > 90, after: 200 },
];

const makeWater = ({ fwg }: Simulation) => {
  Object.assign(fwg, { ejectorPump: true, feedValve: true, jcwValve: true, distillatePump: true, _vacArmT: 200 });
  Object.assign(fwg, { vacuumPct: 85.2, evapTemp: 54, distillateFlow: 1685, distillateP: 2.1 });
};

const FWG: readonly FaultCase[] = [
  {
    fault: 'fwgLowVacuum',
    use: makeWater,
    shows: 'FWG-VAC',
    within: 60,
    well: ({ fwg }) => fwg.vacuumPct > 85,
    after: 180,
  },
  {
    fault: 'fwgHighSalinity',
    use: makeWater,
    shows: 'FWG-SAL',
    within: 60,
    well: ({ fwg }) => fwg.production > 1.6,
    after: 180,
  },
  {
    fault: 'fwgScaledTubes',
    use: makeWater,
    shows: ({ fwg }) => fwg.distillateFlow < 1000,
    within: 600,
    well: ({ fwg }) => fwg.distillateFlow > 1600,
    after: 1200,
  },
  {
    fault: 'fwgEjectorOverload',
    use: makeWater,
    shows: 'FWG-EJP',
    within: 5,
    reset: ({ fwg }) => fwg.startEjectorPump(),
    well: ({ fwg }) => fwg.vacuumPct > 85 && fwg.production > 1.5,
    after: 1200,
  },
  {
    fault: 'fwgChemTankEmpty',
    use: makeWater,
    shows: 'FWG-CHEM',
    within: 5,
    well: ({ fwg }) => fwg.chemTankPct > 30,
    after: 300,
  },
];

const burnOil = ({ inc }: Simulation) => {
  Object.assign(inc, { panelOn: true, state: 'RUNNING', blowerOn: true, combustionAir: 22, chamberNegPress: 20 });
  Object.assign(inc, { sluiceUnlocked: true, priBurner: true, primaryTemp: 800, secondaryTemp: 800, sludgeFeed: true });
};
const burnWaste = (sim: Simulation) => {
  burnOil(sim);
  Object.assign(sim.inc, { mode: 'MD2', secondaryTemp: 650, sludgeFeed: false });
};
/** After a trip: acknowledged and, without waiting for the chambers to cool, started anew. */
const restart = ({ inc }: Simulation) => {
  inc.resetAlarm();
  inc.state = 'STOPPED';
  inc.start();
};
const trips = {
  shows: 'INC-TRIP',
  reset: restart,
  well: ({ inc }: Simulation) => inc.state === 'RUNNING' && inc.priBurner,
  after: 300,
};

const INC: readonly FaultCase[] = [
  { fault: 'incFlameFail', use: burnWaste, within: 5, ...trips },
  { fault: 'incOverTemp', use: burnOil, within: 90, ...trips },
  { fault: 'incLowAtomAir', use: burnOil, within: 15, ...trips, shows: 'INC-ATOM' },
  { fault: 'incBlowerOverload', use: burnOil, within: 5, ...trips },
  {
    fault: 'incSluiceJam',
    use: burnOil,
    provoke: ({ inc }) => inc.openSluice(),
    within: 5,
    ...trips,
  },
  {
    fault: 'incWoSteamLoss',
    use: ({ inc }) => Object.assign(inc, { panelOn: true, woTankTemp: 62 }),
    shows: 'INC-WOT',
    within: 120,
    well: ({ inc }) => inc.woTankTemp > 65,
    after: 300,
  },
  {
    fault: 'incWoTankHot',
    use: ({ inc }) => Object.assign(inc, { panelOn: true, woTankTemp: 98 }),
    shows: 'INC-WOT',
    within: 60,
    well: ({ inc }) => inc.woTankTemp < 90,
    after: 300,
  },
  {
    fault: 'incWoSupplyFail',
    use: ({ inc }) => Object.assign(inc, { panelOn: true, woTankLevel: 15 }),
    shows: 'INC-WOL',
    within: 90,
    well: ({ inc }) => inc.woTankLevel > 30,
    after: 300,
  },
];

const STP: readonly FaultCase[] = [
  {
    fault: 'stpVacLeak',
    shows: 'STP-VAC',
    within: 120,
    well: ({ stp }) => stp.vac < -0.4 && !stp.k20,
    after: 60,
  },
  { fault: 'stpDryRun', shows: 'STP-K20', within: 240, well: ({ stp }) => stp.vac < -0.4, after: 60 },
  { fault: 'stpMacerClog', shows: 'STP-K20', within: 240, well: ({ stp }) => stp.vac < -0.4, after: 60 },
  { fault: 'stpBlowerTrip', shows: 'STP-OL', within: 5, well: ({ stp }) => stp.blowerRunning, after: 5 },
  { fault: 'stpChemEmpty', shows: 'STP-CL', within: 120, well: ({ stp }) => stp.chlorine > 0.4, after: 120 },
  { fault: 'stpDischOverload', shows: 'STP-OL', within: 5, well: ({ stp }) => !stp.overload, after: 5 },
  { fault: 'stpLevelStuck', shows: 'STP-HHA', within: 200, well: ({ stp }) => stp.stLevel < 30, after: 120 },
];

const coolAgain = {
  reset: ({ accom }: Simulation) => {
    accom.ackHpSwitch(0);
    accom.startComp(0);
  },
  well: ({ accom }: Simulation) => accom.comp[0].running && accom.comp[0].dischargeT < 100,
  after: 120,
};

const ACCOM: readonly FaultCase[] = [
  { fault: 'accomCondFoul', shows: 'ACCOM-DISCH #1', within: 60, ...coolAgain },
  { fault: 'accomLowCharge', shows: 'ACCOM-SH #1', within: 60, ...coolAgain },
  { fault: 'accomLowOil', shows: 'ACCOM-OILP #1', within: 60, ...coolAgain },
  { fault: 'accomHighDischT', shows: 'ACCOM-DISCHT #1', within: 180, ...coolAgain },
  {
    fault: 'accomRoomSensorFail',
    shows: 'ACCOM-ROOM',
    within: 5,
    well: ({ accom }) => accom.roomTemp === accom.roomTempTrue,
    after: 5,
  },
  {
    fault: 'accomDuctHeaterFail',
    shows: 'ACCOM-DUCT',
    within: 30,
    reset: ({ accom }) => accom.resetDuctHeater(),
    well: ({ accom }) => !accom.ductHeaterTripped,
    after: 5,
  },
  { fault: 'accomElecNoise', shows: 'ACCOM-NOISE', within: 8, well: () => true, after: 5 },
];

const callForCold = ({ prov }: Simulation) => {
  prov.rooms[0].temp = prov.rooms[1].temp = -13;
  prov.startComp(0);
};
const restartProv = {
  reset: ({ prov }: Simulation) => {
    prov.ackHp(0);
    prov.startComp(0);
  },
  well: ({ prov }: Simulation) => prov.comp[0].running && prov.comp[0].oilDiffP > 0.7 && prov.comp[0].dischargeP < 12,
  after: 120,
};

const PROV: readonly FaultCase[] = [
  {
    fault: 'provParallelRun',
    use: sim => {
      callForCold(sim);
      sim.prov.startComp(1);
    },
    shows: ({ prov }) => prov.comp[0].tripped && prov.comp[1].tripped,
    within: 400,
    ...restartProv,
    reset: ({ prov }) => {
      prov.startComp(1); // which clears its trip
      prov.stopComp(1);
      prov.startComp(0);
    },
  },
  { fault: 'provHpTrip', use: callForCold, shows: 'PROV-HP #1', within: 60, ...restartProv },
  { fault: 'provLowOil', use: callForCold, shows: 'PROV-OILP #1', within: 60, ...restartProv },
  { fault: 'provCommsFault', shows: 'PROV-COMMS', within: 5, well: () => true, after: 5 },
  {
    fault: 'provSolenoidStuck',
    provoke: ({ prov }) => (prov.rooms[2].temp = prov.rooms[3].temp = 0),
    shows: 'PROV-ROOMLO',
    within: 600,
    well: ({ prov }) => prov.openCount() === 0,
    after: 1200,
  },
  {
    fault: 'provLowCharge',
    use: callForCold,
    shows: 'PROV-LP',
    within: 300,
    well: ({ prov }) => prov.comp[0].running && prov.lpLossT === 0,
    after: 300,
  },
  {
    fault: 'provDoorOpen',
    provoke: ({ prov }) => (prov.rooms[2].temp = 5.4),
    shows: ({ prov }) => prov.rooms[2].solenoidOpen,
    within: 30,
    well: ({ prov }) => prov.rooms[2].temp <= 4.1,
    after: 1200,
  },
  {
    fault: 'provRunawayDefrost',
    provoke: ({ prov }) => {
      prov.manualDefrost('meat');
      prov.rooms[0].watchdogT = 1790;
    },
    shows: 'PROV-DEFROST',
    within: 30,
    well: ({ prov }) => !prov.rooms[0].defrosting,
    after: 5,
  },
];

const separate = ({ bilge }: Simulation) => Object.assign(bilge, { owsRun: true, ovbdValve: true, holdingLevel: 60 });
const pumpAft = ({ bilge }: Simulation) => {
  Object.assign(bilge.wells[2], { valve: true, level: 55 });
  bilge.bilgePump = true;
};

const BILGE: readonly FaultCase[] = [
  {
    fault: 'bilgeWellLeak',
    shows: 'BLG-WA',
    within: 240,
    reset: pumpAft,
    well: ({ bilge }) => bilge.wells[2].level < 45,
    after: 60,
  },
  {
    fault: 'bilgeOwsDirty',
    use: separate,
    shows: 'BLG-OCM',
    within: 10,
    well: ({ bilge }) => bilge.discharging,
    after: 10,
  },
  {
    fault: 'bilge3wayStuck',
    use: separate,
    shows: 'BLG-3WV',
    within: 5,
    well: ({ bilge }) => bilge.discharging,
    after: 5,
  },
  {
    fault: 'bilgeSdnrStuck',
    use: pumpAft,
    shows: 'BLG-MUD',
    within: 5,
    well: ({ bilge }) => bilge.wells[2].level < 45,
    after: 60,
  },
  {
    fault: 'bilgePumpAirlock',
    use: pumpAft,
    shows: 'BLG-AIR',
    within: 5,
    well: ({ bilge }) => bilge.wells[2].level < 45,
    after: 60,
  },
  {
    fault: 'bilgeOverflowHigh',
    shows: 'BLG-OVF',
    within: 240,
    well: ({ bilge }) => bilge.overflowLevel < 85,
    after: 60,
  },
];

export const AUXILIARY_FAULTS = { BLR, SCR, BWT, FWG, INC, STP, BILGE, ACCOM, PROV, COOL };
