/** What the keys of a purifying train say. Three rooms have such trains: valve, feed pump, heater and separator in a row. */
import type { Simulation } from '../../core/simulation';
import { feedPumpLock, separatorLock } from '../../panels/purifier-train';
import type { Purifier } from '../../plant/power/purifier-state';
import { type Consequence, startOrStop, VERBS } from '../confirm';

const STOPS_BOWL = { en: 'Its separator stops with it.', my: 'သူ့ separator ပါ ရပ်သွားပါမယ်။' };
const STOPS_TRAIN = { en: 'Its feed pump and separator stop with it.', my: 'သူ့ feed pump နဲ့ separator ပါ ရပ်သွားပါမယ်။' };

export const trainKeys = {
  valve: ({ suc, feed }: Purifier): Consequence =>
    suc ? { ...VERBS.shut, mind: feed ? STOPS_TRAIN : undefined } : VERBS.open,
  feedPump: (ship: Simulation, { feed, run }: Purifier): Consequence =>
    feed ? { ...VERBS.stop, mind: run ? STOPS_BOWL : undefined } : startOrStop(false, feedPumpLock(ship)),
  separator: (ship: Simulation, machine: Purifier): Consequence =>
    startOrStop(machine.run, separatorLock(ship, machine)),
};
