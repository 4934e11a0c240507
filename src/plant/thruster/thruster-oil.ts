/** Control oil from the oil-service pump, and the head tank that keeps the gearbox flooded. */
import { lag } from '../../base/maths';
import type { Thruster } from './thruster';
import { THR_DATA } from './thruster-tables';

const WORKING = { stopped: 8, running: 11.5, starved: 0.25 }; // MPa
const SEAL_LEAK = 0.9; // l/s
const GEARBOX_LEAK = 0.6; // l/s

export function updateControlOil(thruster: Thruster, dt: number): void {
  const { faults, hv } = thruster.sim;
  if (faults.thrPumpOverload) thruster.pumpRun = false;
  thruster.pumpOverLoad = Boolean(faults.thrPumpOverload) && !thruster.secured;
  const delivers = thruster.pumpRun && hv.lv.live;
  const full = thruster.motorState === 'RUNNING' ? WORKING.running : WORKING.stopped;
  const target = faults.thrHydPressLow ? WORKING.starved : full;
  thruster.hydPress = lag(thruster.hydPress, delivers ? target : 0, delivers ? 3 : 6, dt);
  thruster.oilLowPress = thruster.pumpRun && thruster.hydPress < THR_DATA.oilPsAlarmOff;
}

/** The head tank refills by itself once the leak has stopped. */
export function updateHeadTank(thruster: Thruster, dt: number): void {
  const { faults } = thruster.sim;
  const leak = faults.thrSealLeak ? SEAL_LEAK : faults.thrGearboxLo ? GEARBOX_LEAK : 0;
  thruster.tankLevelL =
    leak > 0 ? Math.max(0, thruster.tankLevelL - leak * dt) : lag(thruster.tankLevelL, THR_DATA.tankNominalL, 40, dt);
  thruster.oilLowLevel = thruster.tankLevelL <= THR_DATA.tankAlarmL;
}
