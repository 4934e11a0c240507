import type { Simulation } from '../../core/simulation';
import { drill, type FaultDrill, type Stage, says } from './drill';
import { useAir } from './engine-faults';

/** Puts the set on the bus, and a second one beside it, so that a trip costs no blackout. */
const share =
  (no: number) =>
  ({ plant }: Simulation, ship: Stage): void => {
    for (const i of [no - 1, no === 1 ? 1 : 0]) {
      if (plant.dg[i].breaker) continue;
      plant.startDG(i);
      ship.until(() => plant.dg[i].state === 'RUNNING', 60);
      plant.orderCloseGCB(i);
      ship.until(() => plant.dg[i].breaker, 120);
    }
    plant.pmsAuto = false; // which would take the second one off again
  };

/** What shows on a set at rest: No.1 runs at sea, so another one relieves it. */
const rest =
  (no: number) =>
  (sim: Simulation, ship: Stage): void => {
    if (no > 1) return;
    share(no)(sim, ship);
    sim.plant.openBreaker(0);
    sim.plant.stopDG(0);
    ship.until(() => sim.plant.dg[0].state === 'STOPPED', 300);
  };

const set = (no: number): FaultDrill[] => {
  const on = (fault: string, shows: FaultDrill['shows'], within: number): FaultDrill =>
    drill(`dg${no}${fault}`, typeof shows === 'string' ? `${shows} #${no}` : shows, within, { use: share(no) });
  return [
    drill(`dg${no}PrelubeFail`, says(/PRELUBE PRESSURE WILL NOT BUILD/), 30, {
      use: rest(no),
      provoke: ({ plant }) => plant.startDG(no - 1),
    }),
    on('Governor', 'DG-OSP', 10),
    on('LoLeak', 'DG-LO', 100),
    drill(`dg${no}PreheatFail`, `DG-PREHT #${no}`, 900, { use: rest(no) }),
    on('HtValve', 'DG-HT', 450),
    on('CoolerFoul', ({ plant }) => plant.dg[no - 1].htTemp > 91, 600),
    on('TcLoLow', 'DG-TC-LO', 10),
    on('Injector', 'DG-EXHDEV', 80),
    on('LoTempHigh', 'DG-LOT', 220),
    on('NozzleCoolFail', 'DG-NOZ', 200),
    on('FoFilterFoul', 'DG-FODP', 40),
    on('LoFilterFoul', 'DG-LODP', 40),
    on('TcSurge', 'DG-TC-SRG', 80),
    on('OilMist', 'DG-OMD', 12),
    on('CylLubeFail', ({ plant }) => !plant.dg[no - 1].eng.cylLube, 2),
  ];
};

const POWER: readonly FaultDrill[] = [
  ...[1, 2, 3, 4].flatMap(set),
  drill('blackoutTrip', 'BUS-BO', 2),
  drill('reeferSurge', ({ plant }) => plant.prefTripActive, 10),
  drill('purBowlLeak', 'A51', 12),
  drill('purHeaterFail', 'A20/21', 150),
];

const testEmergencySet = ({ plant }: Simulation): void => plant.startEG();
const EG: readonly FaultDrill[] = [
  drill('egStartFail', 'EG-STARTFAIL', 30, { provoke: testEmergencySet }),
  drill('egOverspeed', 'EG-OSP', 60, { provoke: testEmergencySet }),
  drill('egChargerFail', 'EG-CHG', 2),
  drill('egHeaterFail', ({ plant }) => plant.eg.cfwTemp < 38, 900),
  drill('egHydraulicLeak', says(/accumulator will not hold charge/), 0, {
    provoke: ({ plant }) => plant.pumpHydraulicAccumulator(),
  }),
];

const HV: readonly FaultDrill[] = [
  drill('hvRevPower', 'HV-86', 20, { use: share(2) }),
  drill('hvLossExc', 'HV-86', 20, { use: share(3) }),
  drill('hvEarthFault', 'HV-86', 6),
  drill('hvSf6Low', 'HV-SF6', 25),
  drill('hvSpringFail', ({ hv }) => hv.panels.p12.chargeFail, 30, {
    use: share(1),
    provoke: ({ hv, plant }, ship) => {
      plant.openBreaker(0);
      ship.run(1);
      hv.closeCB('p12');
    },
  }),
  drill('hvTrAcbTrip', 'HV-LRACB', 2),
  drill('hvNegSeq', 'HV-86', 20, { use: share(4) }),
];

const ELX: readonly FaultDrill[] = [
  drill('elDgLoPump', 'ELX-BRG', 750, { use: share(2) }),
  drill('elCoolerLeak', 'ELX-CLR', 2),
  drill('elTrOvertemp', 'ELX-TRT', 800),
  drill('elReeferTemp', 'ELX-RFT', 250),
  drill('elRmmFuse', 'ELX-RMM', 310),
];

const GSP: readonly FaultDrill[] = [
  drill('gspOcrTrip', 'GSP-NO1', 8),
  drill('gspSeqStuck', 'GSP-BRK', 3, { provoke: ({ gsp }) => gsp.startPump('no2melo') }),
  drill('gspAirLeadFail', 'GSP-AIR', 60, { use: useAir }),
  drill('gspTankLevelStuck', 'GSP-HFOTK', 2500, {
    use: ({ gsp, plant }) => {
      gsp.startTransfer('hfo');
      plant.tanks.hfoSettling = 84;
    },
  }),
];

export const POWER_DRILLS: readonly FaultDrill[] = [POWER, EG, HV, ELX, GSP].flat();
