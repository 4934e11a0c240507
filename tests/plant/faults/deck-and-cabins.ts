import type { Simulation } from '../../../src/core/simulation';
import { M1, W1 } from '../../../src/lessons/deck/winches';
import type { Recoveries } from '../../support/faults';

const BY_ITSELF = { after: 5 };

const lowerAgain = {
  reset: ({ deck }: Simulation) => {
    deck.resetFaults();
    deck.accLower();
  },
  isWell: ({ deck }: Simulation) => deck.acc.speed > 15,
  after: 5,
};

const heavesAgain = { isWell: ({ deck }: Simulation) => deck.w[M1].speed > 14, after: 10 };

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
    isWell: ({ deck }) => deck.reel.pos === 100,
    after: 8,
  },
};

const THR: Recoveries = {
  thrHydPressLow: BY_ITSELF,
  thrPumpOverload: {
    reset: ({ thruster }) => thruster.togglePump(),
    isWell: ({ thruster }) => thruster.hydPress > 8,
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
    isWell: ({ thruster }) => thruster.motorState === 'RUNNING',
    after: 11,
  },
  thrOlp: { after: 15 },
  thrPitchFeedback: BY_ITSELF,
  thrWindingTemp: { after: 30 },
  thrAirDraw: BY_ITSELF,
};

const GAU: Recoveries = {
  gauTxFail: { isWell: ({ gauge }) => gauge.reading('WB3P') !== null, after: 5 },
  gauPurgeAir: BY_ITSELF,
  gauDraftDrift: BY_ITSELF,
  gauHydeckOil: { reset: ({ gauge }) => gauge.pumpStroke(), after: 0 },
  gauBarrier: { isWell: ({ gauge }) => gauge.reading('DB2P') !== null, after: 5 },
};

const coolAgain = {
  reset: ({ accom }: Simulation) => {
    accom.ackHpSwitch(0);
    accom.startComp(0);
  },
  isWell: ({ accom }: Simulation) => accom.comp[0].running && accom.comp[0].dischargeT < 100,
  after: 120,
};

const ACCOM: Recoveries = {
  accomCondFoul: coolAgain,
  accomLowCharge: coolAgain,
  accomLowOil: coolAgain,
  accomHighDischT: coolAgain,
  accomRoomSensorFail: { isWell: ({ accom }) => accom.roomTemp === accom.roomTempTrue, after: 5 },
  accomDuctHeaterFail: {
    reset: ({ accom }) => accom.resetDuctHeater(),
    isWell: ({ accom }) => !accom.ductHeaterTripped,
    after: 5,
  },
  accomElecNoise: { after: 5 },
};

const freezeAgain = {
  reset: ({ prov }: Simulation) => {
    prov.ackHp(0);
    prov.startComp(0);
  },
  isWell: ({ prov }: Simulation) => prov.comp[0].running && prov.comp[0].oilDiffP > 0.7 && prov.comp[0].dischargeP < 12,
  after: 120,
};

const PROV: Recoveries = {
  provParallelRun: {
    ...freezeAgain,
    reset: ({ prov }) => {
      prov.startComp(1); // which clears its trip
      prov.stopComp(1);
      prov.startComp(0);
    },
  },
  provHpTrip: freezeAgain,
  provLowOil: freezeAgain,
  provCommsFault: { after: 5 },
  provSolenoidStuck: { isWell: ({ prov }) => prov.openCount() === 0, after: 1200 },
  provLowCharge: { isWell: ({ prov }) => prov.comp[0].running && prov.lpLossT === 0, after: 300 },
  provDoorOpen: { isWell: ({ prov }) => prov.rooms[2].temp <= 4.1, after: 1200 },
  provRunawayDefrost: { isWell: ({ prov }) => !prov.rooms[0].defrosting, after: 5 },
};

const unitAgain = (i: number) => ({
  reset: ({ steer }: Simulation) => {
    steer.resetTrip(i);
    steer.startPump(i);
  },
  isWell: ({ steer }: Simulation) => steer.contributing === 2,
  after: 5,
});

const STG: Recoveries = {
  stgHydLock: {
    isWell: ({ steer }) => steer.angle === 15,
    after: 40,
    undo: ({ steer, nav }) => {
      steer.setControl('FU');
      nav.apMode('NAVI');
    },
  },
  stgOilLeak: {
    reset: ({ steer }) => steer.topUpTank(0),
    isWell: ({ steer }) => steer.tanks[0].level === 100,
    after: 140,
  },
  stgMotorTrip: unitAgain(1),
  stgPhaseFail: unitAgain(2),
  stgApSignal: BY_ITSELF,
};

export const DECK_AND_CABINS: Recoveries = { ...DECK, ...THR, ...GAU, ...ACCOM, ...PROV, ...STG };
