import { KEYS_OF_BUS_2 } from '../../src/plant/hv/hv-tables';
import { atSea } from './ship';

/** A ship with bus No.2 isolated and the keys of its four cubicles taken. */
export function withBus2Isolated() {
  const ship = atSea();
  const { hv } = ship.sim;
  for (const id of KEYS_OF_BUS_2) {
    hv.openCB(id);
    hv.rackOut(id);
  }
  ship.run(7.6);
  for (const id of KEYS_OF_BUS_2) hv.takeKey(id);
  ship.mark();
  return ship;
}

/** A ship with bus No.2 earthed in panel 18 under a permit to work. */
export function withBus2Earthed() {
  const ship = withBus2Isolated();
  const { hv } = ship.sim;
  for (const id of KEYS_OF_BUS_2) hv.keyToBox(id);
  hv.takeSTB();
  hv.keyEarthTruck();
  hv.insertEarthTruck('p18');
  hv.closeEarthTruck();
  hv.issuePTW(2);
  ship.run(1);
  ship.mark();
  return ship;
}
