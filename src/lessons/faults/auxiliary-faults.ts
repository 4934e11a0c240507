import { write } from '../../base/write';
import type { Simulation } from '../../core/simulation';
import { makeWater } from '../fwg/making-water';
import { bwtRun } from '../kit/line-ups';
import { drill, type FaultDrill } from './drill';

const COOL: readonly FaultDrill[] = [
  drill('swStrainerClog', 'COOL-STR', 90),
  drill('ltExpTankLeak', 'COOL-EXP', 90),
  drill('lt3wayFail', 'TE 8422', 600),
];

/** The burner in hand control, so that it goes on firing although the exhaust makes steam enough. */
const fire = ({ boiler }: Simulation): void => {
  write(boiler, { burner: 'FIRING', flame: true, firingRate: 0.5, oilP: 27, steamP: 7.2, burnerAuto: false });
};

const BLR: readonly FaultDrill[] = [
  drill('blrFlameFail', 'BLR-FLM', 5, { use: fire }),
  drill('blrOilPLow', 'BLR-FLM', 20, { use: fire }),
  drill('blrFeedPumpTrip', ({ boiler }) => !boiler.feedPump1 && !boiler.feedPump2 && boiler.feedFlow < 100, 60),
  drill('blrSteamLeak', ({ boiler }) => boiler.steamP < 7.2, 300),
  drill('sgCircPumpFail', 'BLR-DRY', 10),
  drill('sgCoilLeak', 'BLR-OIL', 40),
];

const SCR: readonly FaultDrill[] = [
  drill('scrPumpTrip', 'EGC-P1F', 5),
  drill('scrDemisterFoul', 'EGC-QP', 60),
  drill('scrFuelS', ({ scrubber }) => scrubber.fuelS > 3.5, 200),
  drill('scrSwLeak', ({ scrubber }) => scrubber.vsd > 0.95 && scrubber.swFlow < 1550, 120),
  drill('scrPhSensor', 'EGC-PH', 90),
  drill('scrAirLoss', 'EGC-SHD', 60),
  drill('scrDrainBlock', 'EGC-LVL', 60),
  drill('scrTurbidity', 'EGC-TRB', 90),
  drill('scrSealFan', 'EGC-SFF', 5),
];

const ballast = (sim: Simulation): void => bwtRun(sim, 'ballast');
const BWT: readonly FaultDrill[] = [
  drill('bwtFilterClog', 'BWT-DP', 60, { use: ballast }),
  drill('bwtUvLow', 'BWT-UV', 300, { use: ballast }),
  drill('bwtLampFail', 'BWT-LMP', 5, { use: ballast }),
  drill('bwtCoolingFail', 'BWT-STP', 60, { use: ballast }),
  drill('bwtBackflushStuck', 'BWT-DP', 240, { use: ballast }),
  drill('bwtCipLow', 'BWT-CTK', 500),
];

const FWG: readonly FaultDrill[] = [
  drill('fwgLowVacuum', 'FWG-VAC', 60, { use: makeWater }),
  drill('fwgHighSalinity', 'FWG-SAL', 60, { use: makeWater }),
  drill('fwgScaledTubes', ({ fwg }) => fwg.distillateFlow < 1000, 600, { use: makeWater }),
  drill('fwgEjectorOverload', 'FWG-EJP', 5, { use: makeWater }),
  drill('fwgChemTankEmpty', 'FWG-CHEM', 5, { use: makeWater }),
];

const burnOil = ({ inc }: Simulation): void => {
  write(inc, { panelOn: true, state: 'RUNNING', blowerOn: true, combustionAir: 22, chamberNegPress: 20 });
  write(inc, { sluiceUnlocked: true, priBurner: true, primaryTemp: 800, secondaryTemp: 800, sludgeFeed: true });
};
const burnWaste = (sim: Simulation): void => {
  burnOil(sim);
  write(sim.inc, { mode: 'MD2', secondaryTemp: 650, sludgeFeed: false });
};
const wasteOil = (tank: { readonly woTankTemp?: number; readonly woTankLevel?: number }) => ({
  use: ({ inc }: Simulation): void => {
    write(inc, { panelOn: true, ...tank });
  },
});
const INC: readonly FaultDrill[] = [
  drill('incFlameFail', 'INC-TRIP', 5, { use: burnWaste }),
  drill('incOverTemp', 'INC-TRIP', 90, { use: burnOil }),
  drill('incLowAtomAir', 'INC-ATOM', 15, { use: burnOil }),
  drill('incBlowerOverload', 'INC-TRIP', 5, { use: burnOil }),
  drill('incSluiceJam', 'INC-TRIP', 5, { use: burnOil, provoke: ({ inc }) => inc.openSluice() }),
  drill('incWoSteamLoss', 'INC-WOT', 120, wasteOil({ woTankTemp: 62 })),
  drill('incWoTankHot', 'INC-WOT', 60, wasteOil({ woTankTemp: 98 })),
  drill('incWoSupplyFail', 'INC-WOL', 90, wasteOil({ woTankLevel: 15 })),
];

const STP: readonly FaultDrill[] = [
  drill('stpVacLeak', 'STP-VAC', 120),
  drill('stpDryRun', 'STP-K20', 240),
  drill('stpMacerClog', 'STP-K20', 240),
  drill('stpBlowerTrip', 'STP-OL', 5),
  drill('stpChemEmpty', 'STP-CL', 120),
  drill('stpDischOverload', 'STP-OL', 5),
  drill('stpLevelStuck', 'STP-HHA', 200),
];

const ACCOM: readonly FaultDrill[] = [
  drill('accomCondFoul', 'ACCOM-DISCH #1', 60),
  drill('accomLowCharge', 'ACCOM-SUCT #1', 60),
  drill('accomLowOil', 'ACCOM-OILP #1', 60),
  drill('accomHighDischT', 'ACCOM-DISCHT #1', 180),
  drill('accomRoomSensorFail', 'ACCOM-ROOM', 5),
  drill('accomDuctHeaterFail', 'ACCOM-DUCT', 30),
  drill('accomElecNoise', 'ACCOM-NOISE', 8),
];

const callForCold = ({ prov }: Simulation): void => {
  prov.rooms[0].temp = prov.rooms[1].temp = -13;
  prov.startComp(0);
};
const PROV: readonly FaultDrill[] = [
  drill('provParallelRun', ({ prov }) => prov.comp[0].tripped && prov.comp[1].tripped, 400, {
    use: sim => {
      callForCold(sim);
      sim.prov.startComp(1);
    },
  }),
  drill('provHpTrip', 'PROV-HP #1', 60, { use: callForCold }),
  drill('provLowOil', 'PROV-OILP #1', 60, { use: callForCold }),
  drill('provCommsFault', 'PROV-COMMS', 5),
  drill('provSolenoidStuck', 'PROV-ROOMLO', 600, {
    provoke: ({ prov }) => {
      prov.rooms[2].temp = prov.rooms[3].temp = 0;
    },
  }),
  drill('provLowCharge', 'PROV-LP', 300, { use: callForCold }),
  drill('provDoorOpen', ({ prov }) => prov.rooms[2].solenoidOpen, 30, {
    provoke: ({ prov }) => {
      prov.rooms[2].temp = 5.4;
    },
  }),
  drill('provRunawayDefrost', 'PROV-DEFROST', 30, {
    provoke: ({ prov }) => {
      prov.manualDefrost('meat');
      prov.rooms[0].watchdogT = 1790;
    },
  }),
];

const separate = ({ bilge }: Simulation): void => {
  write(bilge, { owsRun: true, ovbdValve: true, holdingLevel: 60 });
};
export const pumpAft = ({ bilge }: Simulation): void => {
  write(bilge.wells[2], { valve: true, level: 55 });
  bilge.bilgePump = true;
};
const BILGE: readonly FaultDrill[] = [
  drill('bilgeWellLeak', 'BLG-WA', 240),
  drill('bilgeOwsDirty', 'BLG-OCM', 10, { use: separate }),
  drill('bilge3wayStuck', 'BLG-3WV', 5, { use: separate }),
  drill('bilgeSdnrStuck', 'BLG-MUD', 5, { use: pumpAft }),
  drill('bilgePumpAirlock', 'BLG-AIR', 5, { use: pumpAft }),
  drill('bilgeOverflowHigh', 'BLG-OVF', 240),
];

export const AUXILIARY_DRILLS: readonly FaultDrill[] = [BLR, SCR, BWT, FWG, INC, STP, BILGE, ACCOM, PROV, COOL].flat();
