import type { HV } from './hv';
import type { Panel } from './hv-state';
import { HV_DATA, HV_PANELS } from './hv-tables';

/**
 * The stored-energy mechanism of a 6.6 kV breaker and its gas. Every close spends the spring, and the gear motor
 * charges it again, so that a breaker in service always holds one more open-close-open.
 */
const SPRING_MOTOR = 4; // s
const ANTI_PUMPING = 2; // s
const GAS_LEAK = 0.02; // bar/s
const GAS_LEAK_FLOOR = 5.6; // bar
const GAS_REFILL = 0.01; // bar/s

export function throwIn(panel: Panel): void {
  panel.cbClosed = true;
  panel.spring = false;
  if (!panel.chargeFail) panel.springMotorT = SPRING_MOTOR;
}

/** The breaker went in and was thrown out at once: the spring is spent and the motor does not run for it. */
export function tripFree(panel: Panel): void {
  panel.spring = false;
  panel.antiPumpT = ANTI_PUMPING;
}

export function lockOut(panel: Panel, code: string, name: string): void {
  panel.cbClosed = false;
  panel.lockout86 = true;
  panel.lastTrip = { code, name };
}

export function runMechanisms(hv: HV, dt: number): void {
  const { hvSpringFail, hvSf6Low } = hv.sim.faults;
  for (const { id } of HV_PANELS) {
    const panel = hv.panels[id];
    if (panel.springMotorT > 0) {
      panel.springMotorT -= dt;
      if (panel.springMotorT <= 0 && !panel.chargeFail) panel.spring = true;
    }
    if (panel.antiPumpT > 0) panel.antiPumpT -= dt;
    panel.chargeFail = Boolean(hvSpringFail) && id === 'p12';
    panel.sf6 =
      hvSf6Low && id === 'p16'
        ? Math.max(GAS_LEAK_FLOOR, panel.sf6 - GAS_LEAK * dt)
        : Math.min(HV_DATA.sf6Nominal, panel.sf6 + GAS_REFILL * dt);
  }
}
