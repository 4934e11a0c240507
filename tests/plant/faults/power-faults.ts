import type { Simulation } from '../../../src/core/simulation';
import { type FaultCase, says } from '../../support/faults';
import type { TestShip } from '../../support/ship';

/** Puts the set on the bus, and a second one beside it, so that a trip costs no blackout. */
const share =
  (no: number) =>
  ({ plant }: Simulation, ship: TestShip): void => {
    for (const i of [no - 1, no === 1 ? 1 : 0]) {
      if (plant.dg[i].breaker) continue;
      plant.startDG(i);
      ship.until(() => plant.dg[i].state === 'RUNNING', 60);
      plant.orderCloseGCB(i);
      ship.until(() => plant.dg[i].breaker, 120);
    }
    plant.pmsAuto = false; // which would take the second one off again
  };

/** After a trip: the set is reset and started again. */
const restart =
  (no: number) =>
  ({ plant, hv }: Simulation): void => {
    hv.reset86(`p${no < 3 ? 11 + no : 13 + no}`);
    plant.resetDG(no - 1);
  };

/** One set's faults. `Governor` and the like stop it, so they leave a set that is started by hand. */
const set = (no: number): FaultCase[] => {
  const on = (fault: string, alarm: string, within: number, rest: Partial<FaultCase> = {}): FaultCase => ({
    fault: `dg${no}${fault}`,
    use: share(no),
    shows: `${alarm} #${no}`,
    within,
    after: 900,
    ...rest,
  });
  const stopped = (fault: string, shows: FaultCase['shows'], within: number, rest: Partial<FaultCase> = {}) => ({
    fault: `dg${no}${fault}`,
    use: (sim: Simulation, ship: TestShip) => {
      if (no > 1) return;
      share(no)(sim, ship);
      sim.plant.openBreaker(0);
      sim.plant.stopDG(0);
      ship.until(() => sim.plant.dg[0].state === 'STOPPED', 300);
    },
    shows,
    within,
    after: 1800,
    ...rest,
  });
  return [
    stopped('PrelubeFail', says(/PRELUBE PRESSURE WILL NOT BUILD/), 30, {
      provoke: ({ plant }) => plant.startDG(no - 1),
      reset: ({ plant }) => plant.startDG(no - 1),
      well: ({ plant }) => plant.dg[no - 1].state === 'RUNNING',
    }),
    on('Governor', 'DG-OSP', 10, { reset: restart(no) }),
    on('LoLeak', 'DG-LO', 100),
    stopped('PreheatFail', `DG-PREHT #${no}`, 900),
    on('HtValve', 'DG-HT', 450),
    on('CoolerFoul', '', 600, { shows: ({ plant }) => plant.dg[no - 1].htTemp > 91 }),
    on('TcLoLow', 'DG-TC-LO', 10),
    on('Injector', 'DG-EXHDEV', 80),
    on('LoTempHigh', 'DG-LOT', 220),
    on('NozzleCoolFail', 'DG-NOZ', 200),
    on('FoFilterFoul', 'DG-FODP', 40, { reset: ({ plant }) => plant.changeoverFoFilter(no - 1) }),
    on('LoFilterFoul', 'DG-LODP', 40, { reset: ({ plant }) => plant.changeoverLoFilter(no - 1) }),
    on('TcSurge', 'DG-TC-SRG', 80, { reset: ({ plant }) => plant.washTurbineDry(no - 1) }),
    on('OilMist', 'DG-OMD', 12, {
      reset: (sim, ship) => {
        ship.until(() => sim.plant.dg[no - 1].crankcaseLockout === 0, 1300); // nobody opens a hot crankcase
        restart(no)(sim);
      },
    }),
    on('CylLubeFail', '', 2, { shows: ({ plant }) => !plant.dg[no - 1].eng.cylLube }),
  ];
};

const POWER: readonly FaultCase[] = [
  ...[1, 2, 3, 4].flatMap(set),
  {
    fault: 'blackoutTrip',
    shows: 'BUS-BO',
    within: 2,
    well: ({ plant }) => plant.busLive,
    after: 180,
  },
  { fault: 'reeferSurge', shows: ({ plant }) => plant.prefTripActive, within: 10, after: 600 },
  { fault: 'purBowlLeak', shows: 'A51', within: 12, after: 60 },
  { fault: 'purHeaterFail', shows: 'A20/21', within: 150, after: 600 },
];

const testEmergencySet = ({ plant }: Simulation): void => plant.startEG();
const EG: readonly FaultCase[] = [
  {
    fault: 'egStartFail',
    provoke: testEmergencySet,
    shows: 'EG-STARTFAIL',
    within: 30,
    reset: ({ plant }) => plant.resetEG(),
    after: 30,
  },
  {
    fault: 'egOverspeed',
    provoke: testEmergencySet,
    shows: 'EG-OSP',
    within: 60,
    reset: ({ plant }) => plant.resetEG(),
    after: 60,
  },
  { fault: 'egChargerFail', shows: 'EG-CHG', within: 2, after: 60 },
  { fault: 'egHeaterFail', shows: ({ plant }) => plant.eg.cfwTemp < 38, within: 900, after: 900 },
  {
    fault: 'egHydraulicLeak',
    provoke: ({ plant }) => plant.pumpHydraulicAccumulator(),
    shows: says(/accumulator will not hold charge/),
    within: 0,
    reset: ({ plant }) => {
      plant.pumpHydraulicAccumulator();
      plant.pumpHydraulicAccumulator();
    },
    after: 0,
  },
];

const HV: readonly FaultCase[] = [
  { fault: 'hvRevPower', use: share(2), shows: 'HV-86', within: 20, reset: restart(2), after: 60 },
  { fault: 'hvLossExc', use: share(3), shows: 'HV-86', within: 20, reset: restart(3), after: 60 },
  { fault: 'hvEarthFault', shows: 'HV-86', within: 6, reset: ({ hv }) => hv.reset86('p19'), after: 60 },
  { fault: 'hvSf6Low', shows: 'HV-SF6', within: 25, after: 120 },
  {
    fault: 'hvSpringFail',
    use: share(1),
    provoke: ({ hv, plant }, ship) => {
      plant.openBreaker(0);
      ship.run(1);
      hv.closeCB('p12');
    },
    shows: ({ hv }) => hv.panels.p12.chargeFail,
    within: 30,
    reset: ({ hv }) => hv.chargeSpring('p12'),
    after: 30,
  },
  {
    fault: 'hvTrAcbTrip',
    shows: 'HV-LRACB',
    within: 2,
    reset: ({ hv }) => {
      hv.resetLrTrip(1);
      hv.closeLR(1);
    },
    well: ({ hv }) => hv.lv.live,
    after: 60,
  },
  { fault: 'hvNegSeq', use: share(4), shows: 'HV-86', within: 20, reset: restart(4), after: 60 },
];

const ELX: readonly FaultCase[] = [
  { fault: 'elDgLoPump', use: share(2), shows: 'ELX-BRG', within: 750, after: 900 },
  { fault: 'elCoolerLeak', shows: 'ELX-CLR', within: 2, after: 5 },
  { fault: 'elTrOvertemp', shows: 'ELX-TRT', within: 800, after: 900 },
  { fault: 'elReeferTemp', shows: 'ELX-RFT', within: 250, after: 900 },
  { fault: 'elRmmFuse', shows: 'ELX-RMM', within: 310, after: 60 },
];

const GSP: readonly FaultCase[] = [
  {
    fault: 'gspOcrTrip',
    shows: 'GSP-NO1',
    within: 8,
    reset: ({ gsp }) => gsp.ackTrip('no1fosup'),
    after: 60,
  },
  {
    fault: 'gspSeqStuck',
    provoke: ({ gsp }) => gsp.startPump('no2melo'),
    shows: 'GSP-BRK',
    within: 3,
    reset: ({ gsp }) => gsp.resetGroupBreaker(),
    after: 10,
  },
  {
    fault: 'gspAirLeadFail',
    shows: 'GSP-AIR',
    within: 60,
    reset: ({ gsp }) => [0, 1, 2, 3, 4, 5].forEach(i => gsp.ackAirTrip(i)),
    after: 600,
  },
  {
    fault: 'gspTankLevelStuck',
    use: ({ gsp, plant }) => {
      gsp.startTransfer('hfo');
      plant.tanks.hfoSettling = 84;
    },
    shows: 'GSP-HFOTK',
    within: 2500,
    after: 2000,
    leaves: { 'LS-SETT-H': 'the ship burns the surplus in some hours' },
  },
];

export const POWER_FAULTS = { POWER, EG, HV, ELX, GSP };
