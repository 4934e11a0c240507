import type { Simulation } from '../../../src/core/simulation';
import type { Recoveries, Recovery } from '../../support/faults';

/** Resets the generator's lock-out relay and the set itself after a trip. */
export const restart =
  (no: number) =>
  ({ plant, hv }: Simulation): void => {
    hv.reset86(`p${no < 3 ? 11 + no : 13 + no}`);
    plant.resetDG(no - 1);
  };

const set = (no: number): Recoveries => {
  const rows: Recoveries = {
    PrelubeFail: {
      reset: ({ plant }) => plant.startDG(no - 1),
      isWell: ({ plant }) => plant.dg[no - 1].state === 'RUNNING',
      after: 1800,
    },
    Governor: { reset: restart(no), after: 900 },
    LoLeak: { after: 900 },
    PreheatFail: { after: 1800 },
    HtValve: { after: 900 },
    CoolerFoul: { after: 900 },
    TcLoLow: { after: 900 },
    Injector: { after: 900 },
    LoTempHigh: { after: 900 },
    NozzleCoolFail: { after: 900 },
    FoFilterFoul: { reset: ({ plant }) => plant.changeoverFoFilter(no - 1), after: 900 },
    LoFilterFoul: { reset: ({ plant }) => plant.changeoverLoFilter(no - 1), after: 900 },
    TcSurge: { reset: ({ plant }) => plant.washTurbineDry(no - 1), after: 900 },
    OilMist: {
      reset: (sim, ship) => {
        ship.until(() => sim.plant.dg[no - 1].crankcaseLockout === 0, 1300); // the crankcase must cool first
        restart(no)(sim);
      },
      after: 900,
    },
    CylLubeFail: { after: 900 },
  };
  return Object.fromEntries(Object.entries(rows).map(([fault, row]) => [`dg${no}${fault}`, row]));
};

const resetEmergencySet = (after: number): Recovery => ({ reset: ({ plant }) => plant.resetEG(), after });

export const GENERATORS: Recoveries = {
  ...set(1),
  ...set(2),
  ...set(3),
  ...set(4),
  blackoutTrip: { isWell: ({ plant }) => plant.busLive, after: 180 },
  reeferSurge: { after: 600 },
  egStartFail: resetEmergencySet(30),
  egOverspeed: resetEmergencySet(60),
  egChargerFail: { after: 60 },
  egHeaterFail: { after: 900 },
  egHydraulicLeak: {
    reset: ({ plant }) => {
      plant.pumpHydraulicAccumulator();
      plant.pumpHydraulicAccumulator();
    },
    after: 0,
  },
};
