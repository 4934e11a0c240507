import { setFields } from '../../base/set-fields';
import type { Simulation } from '../../core/simulation';
import { makeWater } from '../fwg/making-water';
import { bwtRun } from '../kit/line-ups';
import { drill, type FaultDrill } from './drill';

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

const takeBallast = (sim: Simulation): void => bwtRun(sim, 'ballast');

const BWT: readonly FaultDrill[] = [
  drill('bwtFilterClog', 'BWT-DP', 60, { prepare: takeBallast }),
  drill('bwtUvLow', 'BWT-UV', 300, { prepare: takeBallast }),
  drill('bwtLampFail', 'BWT-LMP', 5, { prepare: takeBallast }),
  drill('bwtCoolingFail', 'BWT-STP', 60, { prepare: takeBallast }),
  drill('bwtBackflushStuck', 'BWT-DP', 240, { prepare: takeBallast }),
  drill('bwtCipLow', 'BWT-CTK', 500),
];

const FWG: readonly FaultDrill[] = [
  drill('fwgLowVacuum', 'FWG-VAC', 60, { prepare: makeWater }),
  drill('fwgHighSalinity', 'FWG-SAL', 60, { prepare: makeWater }),
  drill('fwgScaledTubes', ({ fwg }) => fwg.distillateFlow < 1000, 600, { prepare: makeWater }),
  drill('fwgEjectorOverload', 'FWG-EJP', 5, { prepare: makeWater }),
  drill('fwgChemTankEmpty', 'FWG-CHEM', 5, { prepare: makeWater }),
];

const burnOil = ({ inc }: Simulation): void => {
  setFields(inc, { panelOn: true, state: 'RUNNING', blowerOn: true, combustionAir: 22, chamberNegPress: 20 });
  setFields(inc, { sluiceUnlocked: true, priBurner: true, primaryTemp: 800, secondaryTemp: 800, sludgeFeed: true });
};

const burnWaste = (sim: Simulation): void => {
  burnOil(sim);
  setFields(sim.inc, { mode: 'MD2', secondaryTemp: 650, sludgeFeed: false });
};

const withWasteOilTank = (tank: { readonly woTankTemp?: number; readonly woTankLevel?: number }) => ({
  prepare: ({ inc }: Simulation): void => {
    setFields(inc, { panelOn: true, ...tank });
  },
});

const INC: readonly FaultDrill[] = [
  drill('incFlameFail', 'INC-TRIP', 5, { prepare: burnWaste }),
  drill('incOverTemp', 'INC-TRIP', 90, { prepare: burnOil }),
  drill('incLowAtomAir', 'INC-ATOM', 15, { prepare: burnOil }),
  drill('incBlowerOverload', 'INC-TRIP', 5, { prepare: burnOil }),
  drill('incSluiceJam', 'INC-TRIP', 5, { prepare: burnOil, provoke: ({ inc }) => inc.openSluice() }),
  drill('incWoSteamLoss', 'INC-WOT', 120, withWasteOilTank({ woTankTemp: 62 })),
  drill('incWoTankHot', 'INC-WOT', 60, withWasteOilTank({ woTankTemp: 98 })),
  drill('incWoSupplyFail', 'INC-WOL', 90, withWasteOilTank({ woTankLevel: 15 })),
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

const runSeparator = ({ bilge }: Simulation): void => {
  setFields(bilge, { owsRun: true, ovbdValve: true, holdingLevel: 60 });
};

export const pumpAftWell = ({ bilge }: Simulation): void => {
  setFields(bilge.wells[2], { valve: true, level: 55 });
  bilge.bilgePump = true;
};

const BILGE: readonly FaultDrill[] = [
  drill('bilgeWellLeak', 'BLG-WA', 240),
  drill('bilgeOwsDirty', 'BLG-OCM', 10, { prepare: runSeparator }),
  drill('bilge3wayStuck', 'BLG-3WV', 5, { prepare: runSeparator }),
  drill('bilgeSdnrStuck', 'BLG-MUD', 5, { prepare: pumpAftWell }),
  drill('bilgePumpAirlock', 'BLG-AIR', 5, { prepare: pumpAftWell }),
  drill('bilgeOverflowHigh', 'BLG-OVF', 240),
];

export const WATER_AND_WASTE_DRILLS: readonly FaultDrill[] = [SCR, BWT, FWG, INC, STP, BILGE].flat();
