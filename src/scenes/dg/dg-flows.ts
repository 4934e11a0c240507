/** Flow in the pipes of the generator room: the flows that the panel gives for each set, drawn faster with load. */
import { clamp } from '../../base/maths';
import type { Simulation } from '../../core/simulation';
import { flows as flowsOf } from '../../panels/dg-panel';
import { roundedSpeed } from '../../panels/flow-speed';
import { DG_DATA } from '../../plant/power/power-tables';
import { EVERY_SET, type SetNo } from './dg-layout';

function flowsInSet(ship: Simulation, set: SetNo) {
  const { fuel, oil, priming, jacketWater, preheat, expansion, lowTemp, nozzle, startingAir, gas } = flowsOf(ship, set);
  const load = clamp(ship.plant.dg[set].loadKw / DG_DATA.kw, 0, 1);
  const pumped = oil * (0.26 + 0.14 * load);
  return {
    fuel: fuel * (0.2 + 0.2 * load),
    leakOff: 0.14 * fuel,
    oil: pumped,
    priming: 0.2 * priming,
    cooledOil: pumped || 0.2 * priming,
    jacket: jacketWater * (0.24 + 0.14 * load) || 0.14 * preheat,
    expansion: 0.14 * expansion,
    cold: lowTemp * (0.24 + 0.14 * load),
    nozzle: 0.16 * nozzle,
    air: 0.45 * startingAir,
    gas: gas * (0.3 + 0.3 * load),
  };
}
type Circuit = keyof ReturnType<typeof flowsInSet>;
/** `fuel2` is the fuel line of No.3. */
export type DgLeg = `${Circuit}${SetNo}`;

export const flows = (ship: Simulation): Record<DgLeg, number> =>
  Object.fromEntries(
    EVERY_SET.flatMap(set =>
      Object.entries(flowsInSet(ship, set)).map(([circuit, flow]) => [`${circuit}${set}`, roundedSpeed(flow)]),
    ),
  ) as Record<DgLeg, number>;
