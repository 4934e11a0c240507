import type { Simulation } from '../../core/simulation';
import { drill, type FaultDrill, logSays } from './drill';

const NAV: readonly FaultDrill[] = [
  drill('navMagnetron', 'RD-PM', 505),
  drill('navGpsFail', 'EC-POS', 5),
  drill('navGyroFail', 'AP-SRV', 5),
  drill('navServoLoop', 'AP-SRV', 10),
  drill('navSswOff', 'RD-SSW', 5),
  drill('navAisAnt', 'AI-TX', 5),
  drill('navDgpsLost', 'DG-FIX', 5),
  drill('navEchoLost', 'ES-LST', 5),
  drill('navSogLost', 'SL-SOG', 5),
  drill('navVdrBlackout', 'VD-REC', 205),
];

const startEngineMist = ({ fire }: Simulation): void => fire.mistStart('me', 'mcp');

const FDS: readonly FaultDrill[] = [
  drill('fireDirty', 'FDS-130', 5),
  drill('fireLoopBreak', 'FDS-141', 5),
  drill('fireEarthFault', 'FDS-155', 5),
  drill('fireGaError', 'FDS-239', 5),
  drill('fireMainsFail', 'FDS-180', 5),
  drill('mistValveFail', 'MIST-VALVE', 5),
  drill('mistPumpFail', 'MIST-PUMPABN', 5, { provoke: startEngineMist }),
  drill('mistLowPressure', ({ fire }) => fire.mist.pressure < 9, 10, {
    prepare: sim => {
      startEngineMist(sim);
      sim.fire.mist.pressure = 14;
    },
  }),
  drill('mistFwLow', 'MIST-FWLOW', 5),
  drill('mistLrbFault', 'MIST-LRB', 5),
  drill('qcvBottleLeak', 'PAL 8512', 35),
];

const COM: readonly FaultDrill[] = [
  drill('comAtuHv', 'COM-018', 5),
  drill('comVhfWkr', 'COM-004', 5),
  drill('comNavtexAnt', 'COM-051', 5),
  drill('comPaFail', 'COM-PA', 5),
  drill('comNavLightFail', 'COM-NLP', 5),
  drill('comFbbBlocked', 'COM-FBB', 5),
  drill('comIncLogout', 'COM-INC', 5),
  drill('comSsasBtn', 'COM-SA', 5),
  drill('comVoipDown', 'COM-NET', 5),
];

export const openPilotValve = ({ co2 }: Simulation): void => {
  co2.er.doorsClosed = true;
  co2.erOpenPilot();
};

export const openCo2Valves = ({ co2 }: Simulation): void => {
  co2.resetDrill('er');
  co2.er.pilotOpen = true;
  co2.erOpenValves();
};

const CO2: readonly FaultDrill[] = [
  drill('co2ErFire', 'CO2-ERFIRE', 5),
  drill('co2Leak', 'CO2-LEAK', 20),
  drill('co2DoorFalse', logSays(/verify actual fire indication/), 0, { provoke: ({ co2 }) => co2.erOpenDoor('fcs') }),
  drill('co2PilotLeak', logSays(/pilot line will not hold/), 0, { provoke: openPilotValve }),
  drill('co2TimeDelayFault', ({ co2 }) => co2.er.discharged, 5.3, { provoke: openCo2Valves }),
  drill('co2Underweight', 'CO2-WEIGHT', 5, { provoke: ({ co2 }) => co2.weighCylinder(217) }),
];

export const SAFETY_AND_BRIDGE_DRILLS: readonly FaultDrill[] = [NAV, FDS, COM, CO2].flat();
