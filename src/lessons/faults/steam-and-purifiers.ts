import { setFields } from '../../base/set-fields';
import type { Simulation } from '../../core/simulation';
import { drill, type FaultDrill } from './drill';

const PURIF: readonly FaultDrill[] = [drill('purBowlLeak', 'A51', 12), drill('purHeaterFail', 'A20/21', 150)];

/** Fires the burner in hand control, so that it goes on although the exhaust-gas boiler makes enough steam. */
const fireBurner = ({ boiler }: Simulation): void => {
  setFields(boiler, { burner: 'FIRING', flame: true, firingRate: 0.5, oilP: 27, steamP: 7.2, burnerAuto: false });
};

const BLR: readonly FaultDrill[] = [
  drill('blrFlameFail', 'BLR-FLM', 5, { prepare: fireBurner }),
  drill('blrOilPLow', 'BLR-FLM', 20, { prepare: fireBurner }),
  drill('blrFeedPumpTrip', ({ boiler }) => !boiler.feedPump1 && !boiler.feedPump2 && boiler.feedFlow < 100, 60),
  drill('blrSteamLeak', ({ boiler }) => boiler.steamP < 7.2, 300),
  drill('sgCircPumpFail', 'BLR-DRY', 10),
  drill('sgCoilLeak', 'BLR-OIL', 40),
];

export const STEAM_AND_PURIFIER_DRILLS: readonly FaultDrill[] = [PURIF, BLR].flat();
