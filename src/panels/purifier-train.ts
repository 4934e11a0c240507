import type { Purifier } from '../plant/power/purifier-state';
import { alarm, dim, good, type Words } from './toned-line';

/** What stands under a purifying train. `draws`: whether its feed pump has oil. */
export function trainLine({ run, feed, hours }: Purifier, draws: boolean): Words {
  if (run) return draws ? good(`RUNNING · ${hours.toFixed(0)} h`) : alarm('NO FEED');
  return dim(feed ? 'feed only' : 'stopped');
}
