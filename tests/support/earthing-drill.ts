import type { PanelId } from '../../src/plant/hv/hv-tables';
import { atSea } from './ship';

/** Cubicles that could feed bus No.2, and whose keys release its earth. */
export const KEYS: readonly PanelId[] = ['p15', 'p16', 'p17', 'p18'];

/** Isolates bus No.2 and takes the keys of its four cubicles. */
export function isolated() {
  const ship = atSea();
  const { hv } = ship.sim;
  for (const id of KEYS) {
    hv.openCB(id);
    hv.rackOut(id);
  }
  ship.run(7.6);
  for (const id of KEYS) hv.takeKey(id);
  ship.mark();
  return ship;
}

/** The whole drill: bus No.2 earthed in panel 18 under a permit to work. */
export function earthed() {
  const ship = isolated();
  const { hv } = ship.sim;
  for (const id of KEYS) hv.keyToBox(id);
  hv.takeSTB();
  hv.keyEarthTruck();
  hv.insertEarthTruck('p18');
  hv.closeEarthTruck();
  hv.issuePTW(2);
  ship.run(1);
  ship.mark();
  return ship;
}
