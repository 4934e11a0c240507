/** The hydraulic hand pump that moves four hull valves remotely. It needs no power, so it also works on a dead ship. */
import { clamp } from '../../base/maths';
import type { Gauge } from './gauge';
import { GAUGE_DATA } from './gauge-tables';

const LOW_OIL = 0.4; // l
/** Where a valve stops short of its end position if there is air in the tubes. */
const SOFT_END = { OPEN: 82, CLOSE: 6 }; // % open

export function pumpStroke(gauge: Gauge, strokes: number): void {
  const { hydeckDir, hydeckOil, sim } = gauge;
  const valve = gauge.valves[gauge.hydeckSel];
  const soft = Boolean(sim.faults.gauHydeckOil) || hydeckOil < LOW_OIL;
  const opens = hydeckDir === 'OPEN';
  const stop = opens ? 100 : 0;
  const end = soft ? SOFT_END[hydeckDir] : stop;
  for (let n = 0; n < strokes; n++) {
    const effect = soft ? 0.3 + 0.2 * sim.random() : 1; // share of a normal stroke, slightly random
    const travel = (100 / valve.strokes) * effect;
    // A valve that is already past `end` stays where it is.
    valve.pos = opens
      ? Math.max(valve.pos, Math.min(end, valve.pos + travel))
      : Math.min(valve.pos, Math.max(end, valve.pos - travel));
    valve.count++;
  }
  gauge.hydeckSpongy = soft;
  gauge.hydeckRelief = !soft && valve.pos === stop;
  const feel = gauge.hydeckRelief ? ' (relief valve — full travel)' : soft ? ' (soft — low oil)' : '';
  gauge.log(`HYDECK ${valve.id} ${hydeckDir}: stroke +${strokes} → position ${Math.round(valve.pos)} %${feel}`);
}

export function selValve(gauge: Gauge, i: number): void {
  gauge.hydeckSel = clamp(i, 0, gauge.valves.length - 1);
  gauge.hydeckRelief = false;
}

export function setDir(gauge: Gauge, dir: Gauge['hydeckDir']): void {
  gauge.hydeckDir = dir;
  gauge.log(`HYDECK handwheel sense → ${dir === 'OPEN' ? 'CCW (OPEN)' : 'CW (CLOSE)'}`);
}

export function refillHydeck(gauge: Gauge): void {
  gauge.hydeckOil = GAUGE_DATA.hydeckOilNorm;
  gauge.hydeckSpongy = false;
  gauge.log('HYDECK transmitter oil tank refilled to 1.2 L, air re-bled');
}
