import type { Simulation } from '../../../src/core/simulation';
import type { Recoveries } from '../../support/faults';

const PURIF: Recoveries = {
  purBowlLeak: { after: 60 },
  purHeaterFail: { after: 600 },
};

const relight = ({ boiler }: Simulation): void => {
  boiler.resetLockout();
  boiler.startBurner();
};

/** Resets both starters of a pair and starts the first machine. */
const restartPump =
  (...starters: string[]) =>
  ({ gsp }: Simulation): void => {
    for (const id of starters) gsp.ackTrip(id);
    gsp.startPump(starters[0]);
  };

const BLR: Recoveries = {
  blrFlameFail: { reset: relight, isWell: ({ boiler }) => boiler.flame, after: 40 },
  blrOilPLow: { reset: relight, isWell: ({ boiler }) => boiler.flame && boiler.oilP > 26, after: 60 },
  blrFeedPumpTrip: {
    reset: restartPump('no1bfeed', 'no2bfeed'),
    isWell: ({ boiler }) => boiler.feedFlow > 2000,
    after: 60,
  },
  blrSteamLeak: { isWell: ({ boiler }) => boiler.steamP > 7.9, after: 300 },
  sgCircPumpFail: {
    reset: restartPump('no1bcirc', 'no2bcirc'),
    isWell: ({ boiler }) => !boiler.egbSlowDownReq && boiler.econSteam > 2500,
    after: 120,
  },
  sgCoilLeak: { isWell: ({ boiler }) => boiler.cascadeOil < 14, after: 60 },
};

export const STEAM_AND_PURIFIERS: Recoveries = { ...PURIF, ...BLR };
