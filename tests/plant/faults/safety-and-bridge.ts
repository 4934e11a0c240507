import type { Simulation } from '../../../src/core/simulation';
import { openCo2Valves, openPilotValve } from '../../../src/lessons/faults/safety-and-bridge';
import type { Recoveries } from '../../support/faults';

const BY_ITSELF = { after: 5 };

const NAV: Recoveries = {
  navMagnetron: { after: 30 },
  navGpsFail: { reset: ({ nav }) => nav.swapPosn(), after: 5 },
  navGyroFail: BY_ITSELF,
  navServoLoop: { reset: ({ nav }) => nav.apSystem('FU2'), after: 2 },
  navSswOff: {
    reset: sim => {
      sim.tick(0.2); // the scanner's switch closes in this step
      sim.nav.radarTx('X');
    },
    isWell: ({ nav }) => nav.radars.X.power === 'TRANSMIT',
    after: 2,
  },
  navAisAnt: BY_ITSELF,
  navDgpsLost: { reset: ({ nav }) => nav.swapPosn(), isWell: ({ nav }) => nav.ecdis.posn1Valid, after: 5 },
  navEchoLost: BY_ITSELF,
  navSogLost: BY_ITSELF,
  navVdrBlackout: { reset: ({ nav }) => nav.vdrRestore(), after: 5 },
};

const COM: Recoveries = {
  comAtuHv: BY_ITSELF,
  comVhfWkr: BY_ITSELF,
  comNavtexAnt: BY_ITSELF,
  comPaFail: BY_ITSELF,
  comNavLightFail: BY_ITSELF,
  comFbbBlocked: BY_ITSELF,
  comIncLogout: { reset: ({ comms }) => comms.incLogin(), after: 5 },
  comSsasBtn: BY_ITSELF,
  comVoipDown: BY_ITSELF,
};

const dryEngine = ({ fire }: Simulation): void => fire.mistStop('me');

const FDS: Recoveries = {
  fireDirty: BY_ITSELF,
  fireLoopBreak: BY_ITSELF,
  fireEarthFault: BY_ITSELF,
  fireGaError: BY_ITSELF,
  fireMainsFail: BY_ITSELF,
  mistValveFail: BY_ITSELF,
  mistPumpFail: { isWell: ({ fire }) => fire.mist.pumpRunning, after: 5, undo: dryEngine },
  mistLowPressure: { isWell: ({ fire }) => fire.mist.pressure > 12, after: 10, undo: dryEngine },
  mistFwLow: BY_ITSELF,
  mistLrbFault: BY_ITSELF,
  qcvBottleLeak: BY_ITSELF,
};

const CO2: Recoveries = {
  co2ErFire: {
    after: 5,
    undo: ({ fire }) => {
      fire.clearStimulus('L3-07');
      fire.resetPanel();
    },
  },
  co2Leak: { after: 15 },
  co2DoorFalse: {
    reset: ({ co2 }) => {
      co2.resetDrill('er');
      co2.erOpenDoor('fcs');
    },
    after: 0,
  },
  co2PilotLeak: { reset: openPilotValve, after: 0 },
  co2TimeDelayFault: {
    reset: openCo2Valves,
    isWell: ({ co2 }) => co2.er.delayTimer < 22, // 8 s later there is still no gas
    after: 9,
  },
  co2Underweight: { reset: ({ co2 }) => co2.weighCylinder(217), after: 5 },
};

export const SAFETY_AND_BRIDGE: Recoveries = { ...NAV, ...FDS, ...COM, ...CO2 };
