import type { Simulation } from '../../core/simulation';
import type { SetFault } from '../../plant/power/power-faults';
import { drill, type FaultDrill, logSays, type SteppedShip } from './drill';

/** Puts the set on the bus with a second one beside it, so that a trip causes no blackout. */
export const putOnBusWithSecond =
  (no: number) =>
  ({ plant }: Simulation, ship: SteppedShip): void => {
    for (const i of [no - 1, no === 1 ? 1 : 0]) {
      if (plant.dg[i].breaker) continue;
      plant.startDG(i);
      ship.until(() => plant.dg[i].state === 'RUNNING', 60);
      plant.orderCloseGCB(i);
      ship.until(() => plant.dg[i].breaker, 120);
    }
    plant.pmsAuto = false; // else it takes the second one off again
  };

/** Stops the set, for faults that show at rest. Only No.1 runs at sea, so another set takes over from it. */
const stopSet =
  (no: number) =>
  (sim: Simulation, ship: SteppedShip): void => {
    if (no > 1) return;
    putOnBusWithSecond(no)(sim, ship);
    sim.plant.openBreaker(0);
    sim.plant.stopDG(0);
    ship.until(() => sim.plant.dg[0].state === 'STOPPED', 300);
  };

const drillsOfSet = (no: 1 | 2 | 3 | 4): FaultDrill[] => {
  const on = (fault: SetFault, shows: FaultDrill['shows'], within: number): FaultDrill =>
    drill(`dg${no}${fault}`, typeof shows === 'string' ? `${shows} #${no}` : shows, within, {
      prepare: putOnBusWithSecond(no),
    });
  return [
    drill(`dg${no}PrelubeFail`, logSays(/PRELUBE PRESSURE WILL NOT BUILD/), 30, {
      prepare: stopSet(no),
      provoke: ({ plant }) => plant.startDG(no - 1),
    }),
    on('Governor', 'DG-OSP', 10),
    on('LoLeak', 'DG-LO', 100),
    drill(`dg${no}PreheatFail`, `DG-PREHT #${no}`, 900, { prepare: stopSet(no) }),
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
  ...([1, 2, 3, 4] as const).flatMap(drillsOfSet),
  drill('blackoutTrip', 'BUS-BO', 2),
  drill('reeferSurge', ({ plant }) => plant.prefTripActive, 10),
];

const testEmergencySet = ({ plant }: Simulation): void => plant.startEG();

const EG: readonly FaultDrill[] = [
  drill('egStartFail', 'EG-STARTFAIL', 30, { provoke: testEmergencySet }),
  drill('egOverspeed', 'EG-OSP', 60, { provoke: testEmergencySet }),
  drill('egChargerFail', 'EG-CHG', 2),
  drill('egHeaterFail', ({ plant }) => plant.eg.cfwTemp < 38, 900),
  drill('egHydraulicLeak', logSays(/accumulator will not hold charge/), 0, {
    provoke: ({ plant }) => {
      plant.eg.hydBar = 280; // amber on the gauge, but still above the alarm
      plant.pumpHydraulicAccumulator();
    },
    searchTime: 120,
  }),
];

export const GENERATOR_DRILLS: readonly FaultDrill[] = [POWER, EG].flat();
