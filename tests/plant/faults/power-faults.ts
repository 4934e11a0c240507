import type { Simulation } from '../../../src/core/simulation';
import type { Recoveries, Recovery } from '../../support/faults';

/** After a trip: the set is reset and started again. */
const restart =
  (no: number) =>
  ({ plant, hv }: Simulation): void => {
    hv.reset86(`p${no < 3 ? 11 + no : 13 + no}`);
    plant.resetDG(no - 1);
  };

const set = (no: number): Recoveries => {
  const rows: Recoveries = {
    PrelubeFail: {
      reset: ({ plant }) => plant.startDG(no - 1),
      well: ({ plant }) => plant.dg[no - 1].state === 'RUNNING',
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
        ship.until(() => sim.plant.dg[no - 1].crankcaseLockout === 0, 1300); // nobody opens a hot crankcase
        restart(no)(sim);
      },
      after: 900,
    },
    CylLubeFail: { after: 900 },
  };
  return Object.fromEntries(Object.entries(rows).map(([fault, row]) => [`dg${no}${fault}`, row]));
};

const resetEmergencySet = (after: number): Recovery => ({ reset: ({ plant }) => plant.resetEG(), after });

const HV: Recoveries = {
  hvRevPower: { reset: restart(2), after: 60 },
  hvLossExc: { reset: restart(3), after: 60 },
  hvEarthFault: { reset: ({ hv }) => hv.reset86('p19'), after: 60 },
  hvSf6Low: { after: 120 },
  hvSpringFail: { reset: ({ hv }) => hv.chargeSpring('p12'), after: 30 },
  hvTrAcbTrip: {
    reset: ({ hv }) => {
      hv.resetLrTrip(1);
      hv.closeLR(1);
    },
    well: ({ hv }) => hv.lv.live,
    after: 60,
  },
  hvNegSeq: { reset: restart(4), after: 60 },
};

const GSP: Recoveries = {
  gspOcrTrip: { reset: ({ gsp }) => gsp.ackTrip('no1fosup'), after: 60 },
  gspSeqStuck: { reset: ({ gsp }) => gsp.resetGroupBreaker(), after: 10 },
  gspAirLeadFail: { reset: ({ gsp }) => [0, 1, 2, 3, 4, 5].forEach(i => gsp.ackAirTrip(i)), after: 600 },
  gspTankLevelStuck: { after: 2000, leaves: { 'LS-SETT-H': 'the ship burns the surplus in some hours' } },
};

export const POWER_RECOVERIES: Recoveries = {
  ...set(1),
  ...set(2),
  ...set(3),
  ...set(4),
  blackoutTrip: { well: ({ plant }) => plant.busLive, after: 180 },
  reeferSurge: { after: 600 },
  purBowlLeak: { after: 60 },
  purHeaterFail: { after: 600 },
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
  ...HV,
  elDgLoPump: { after: 900 },
  elCoolerLeak: { after: 5 },
  elTrOvertemp: { after: 900 },
  elReeferTemp: { after: 900 },
  elRmmFuse: { after: 60 },
  ...GSP,
};
