import type { Simulation } from '../../../src/core/simulation';
import { M1, openPilot, openValves, W1 } from '../../../src/lessons/faults/bridge-faults';
import type { Recoveries } from '../../support/faults';

const BY_ITSELF = { after: 5 };

const NAV: Recoveries = {
  navMagnetron: { after: 30 },
  navGpsFail: { reset: ({ nav }) => nav.swapPosn(), after: 5 },
  navGyroFail: BY_ITSELF,
  navServoLoop: { reset: ({ nav }) => nav.apSystem('FU2'), after: 2 },
  navSswOff: {
    reset: sim => {
      sim.tick(0.2); // the technician closes the switch first
      sim.nav.radarTx('X');
    },
    well: ({ nav }) => nav.radars.X.power === 'TRANSMIT',
    after: 2,
  },
  navAisAnt: BY_ITSELF,
  navDgpsLost: { reset: ({ nav }) => nav.swapPosn(), well: ({ nav }) => nav.ecdis.posn1Valid, after: 5 },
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
  mistPumpFail: { well: ({ fire }) => fire.mist.pumpRunning, after: 5, stow: dryEngine },
  mistLowPressure: { well: ({ fire }) => fire.mist.pressure > 12, after: 10, stow: dryEngine },
  mistFwLow: BY_ITSELF,
  mistLrbFault: BY_ITSELF,
  qcvBottleLeak: BY_ITSELF,
};

const CO2: Recoveries = {
  co2ErFire: {
    after: 5,
    stow: ({ fire }) => {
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
  co2PilotLeak: { reset: openPilot, after: 0 },
  co2TimeDelayFault: {
    reset: openValves,
    well: ({ co2 }) => co2.er.delayTimer < 22, // 8 s later there is still no gas
    after: 9,
  },
  co2Underweight: { reset: ({ co2 }) => co2.weighCylinder(217), after: 5 },
};

const lowerAgain = {
  reset: ({ deck }: Simulation) => {
    deck.resetFaults();
    deck.accLower();
  },
  well: ({ deck }: Simulation) => deck.acc.speed > 15,
  after: 5,
};
const heavesAgain = { well: ({ deck }: Simulation) => deck.w[M1].speed > 14, after: 10 };

const DECK: Recoveries = {
  deckMoorOverload: { reset: ({ deck }) => deck.veer(M1), after: 5 },
  deckAnchorOverload: { reset: ({ deck }) => deck.veer(W1), after: 5 },
  deckVfdFail: heavesAgain,
  deckMotorOT: heavesAgain,
  deckSpeedWire: heavesAgain,
  deckLoadWire: { after: 1 },
  deckClutchSlip: heavesAgain,
  deckChainSensor: { after: 1 },
  deckLadderOverload: lowerAgain,
  deckLadderBrake: lowerAgain,
  deckLimitFail: { after: 3 },
  deckReelOverload: {
    reset: ({ deck }) => {
      deck.resetFaults();
      deck.reelLower();
    },
    well: ({ deck }) => deck.reel.pos === 100,
    after: 8,
  },
};

const GAU: Recoveries = {
  gauTxFail: { well: ({ gauge }) => gauge.reading('WB3P') !== null, after: 5 },
  gauPurgeAir: BY_ITSELF,
  gauDraftDrift: BY_ITSELF,
  gauHydeckOil: { reset: ({ gauge }) => gauge.pumpStroke(), after: 0 },
  gauBarrier: { well: ({ gauge }) => gauge.reading('DB2P') !== null, after: 5 },
};

const unitAgain = (i: number) => ({
  reset: ({ steer }: Simulation) => {
    steer.resetTrip(i);
    steer.startPump(i);
  },
  well: ({ steer }: Simulation) => steer.contributing === 2,
  after: 5,
});

const STG: Recoveries = {
  stgHydLock: {
    well: ({ steer }) => steer.angle === 15,
    after: 40,
    stow: ({ steer, nav }) => {
      steer.setControl('FU');
      nav.apMode('NAVI');
    },
  },
  stgOilLeak: {
    reset: ({ steer }) => steer.topUpTank(0),
    well: ({ steer }) => steer.tanks[0].level === 100,
    after: 140,
  },
  stgMotorTrip: unitAgain(1),
  stgPhaseFail: unitAgain(2),
  stgApSignal: BY_ITSELF,
};

const THR: Recoveries = {
  thrHydPressLow: BY_ITSELF,
  thrPumpOverload: {
    reset: ({ thruster }) => thruster.togglePump(),
    well: ({ thruster }) => thruster.hydPress > 8,
    after: 20,
  },
  thrSealLeak: { after: 10 },
  thrGearboxLo: { after: 10 },
  thrPmsLoss: { reset: ({ thruster }) => thruster.ackTrips(), after: 5 },
  thrRvatFail: {
    reset: ({ thruster }, ship) => {
      thruster.ackTrips();
      ship.until(() => thruster.readyToStart, 120);
      thruster.thrusterRunOn();
    },
    well: ({ thruster }) => thruster.motorState === 'RUNNING',
    after: 11,
  },
  thrOlp: { after: 15 },
  thrPitchFeedback: BY_ITSELF,
  thrWindingTemp: { after: 30 },
  thrAirDraw: BY_ITSELF,
};

export const BRIDGE_RECOVERIES: Recoveries = { ...NAV, ...COM, ...FDS, ...CO2, ...DECK, ...GAU, ...STG, ...THR };
