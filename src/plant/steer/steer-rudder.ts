/** Sumps, rams and rudder. */
import { clamp } from '../../base/maths';
import type { Steer } from './steer';
import { STG_DATA } from './steer-tables';
import { unitDelivers, watchLocks } from './steer-units';

const LEAK = 1.4; // %/s
const FILL = 0.6; // %/s
const NOTICED = 1.2; // smallest difference between order and rudder, °, that counts as a command to move
const AT_STOP = STG_DATA.stop - 0.1; // °
const IDLE_BAR = 40;

export function updateSumps(steer: Steer, dt: number): void {
  const { tanks } = steer;
  if (steer.sim.faults.stgOilLeak) tanks[0].level = Math.max(0, tanks[0].level - LEAK * dt);
  for (const tank of tanks) {
    if (tank.filling) {
      tank.level = Math.min(100, tank.level + FILL * dt);
      if (tank.level >= 100) {
        tank.filling = false;
        steer.log('sump tank FULL - fill valve (HS001/HS002) shut, transfer pump stopped');
      }
    }
    tank.low = tank.level < STG_DATA.tankLow;
  }
}

/** Ordered rudder angle: from the emergency lever in LOCAL, otherwise from the bridge. Without a signal, the present one. */
export function orderedAngle({ angle, control, demand, leverDemand, sim }: Steer): number {
  const wanted = control === 'LOCAL' ? leverDemand : sim.faults.stgApSignal ? angle : demand;
  return clamp(wanted, -STG_DATA.workMax, STG_DATA.workMax);
}

export function turnRudder(steer: Steer, dt: number): void {
  let units = 0;
  for (let i = 0; i < steer.units.length; i++) if (unitDelivers(steer, i)) units++;
  steer.contributing = units;
  const rate = units >= 2 ? STG_DATA.rate2 : units === 1 ? STG_DATA.rate1 : 0;
  const off = orderedAngle(steer) - steer.angle;
  const step = clamp(off, -rate * dt, rate * dt);
  steer.angle = clamp(steer.angle + step, -STG_DATA.stop, STG_DATA.stop);
  const commanded = Math.abs(off) > NOTICED;
  watchLocks(steer, commanded, dt);
  steer.stroking = Math.abs(step) > 0.001;
  steer.side = steer.stroking ? (step > 0 ? 1 : -1) : 0;
  steer.relief = units > 0 && commanded && Math.abs(steer.angle) >= AT_STOP;
  steer.pressure += (pressureWanted(steer) - steer.pressure) * Math.min(1, 3 * dt);
}

function pressureWanted({ contributing, relief, stroking }: Steer): number {
  if (contributing === 0) return 0;
  if (relief) return STG_DATA.reliefBar;
  return stroking ? 0.9 * STG_DATA.ratedBar : IDLE_BAR;
}
