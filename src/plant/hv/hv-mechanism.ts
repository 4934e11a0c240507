/**
 * The spring mechanism of a 6.6 kV breaker and its SF6 gas. Every close discharges the spring and the gear motor charges it
 * again, so that a breaker in service can always open, close and open once more.
 */
import type { HV } from './hv';
import type { HvPanel } from './hv-state';
import { type GenPanelId, HV_DATA, HV_PANEL, HV_PANELS, type PanelId } from './hv-tables';

const SPRING_MOTOR = 4; // s
const ANTI_PUMPING = 2; // s
/** ms from an order until the contacts touch, until they part, and until the arc is out; and to charge the spring. */
export const BREAKER_TIMES = { closes: 65, opens: 48, breaks: 70, charges: 1000 * SPRING_MOTOR } as const;
const GAS_LEAK = 0.02; // bar/s
const GAS_LEAK_FLOOR = 5.6; // bar
const GAS_REFILL = 0.01; // bar/s

export function closeBySpring(panel: HvPanel): void {
  panel.cbClosed = true;
  panel.spring = false;
  if (!panel.chargeFail) panel.springMotorT = SPRING_MOTOR;
}

/** A close that trips again at once: the spring is discharged, and the motor does not recharge it. */
export function tripFree(panel: HvPanel): void {
  panel.spring = false;
  panel.antiPumpT = ANTI_PUMPING;
}

export function lockOutBreaker(panel: HvPanel, code: string, name: string): void {
  panel.cbClosed = false;
  panel.lockout86 = true;
  panel.lastTrip = { code, name };
}

/**
 * Opens the breaker at once through its trip coil, as a relay does. The switchboard's OPEN order would first transfer a
 * generator's load to the other sets.
 */
export function shuntTrip(hv: HV, pid: PanelId): void {
  const { plant } = hv.sim;
  const index = hv.dgIndex(pid);
  if (index !== undefined && hv.panels[pid].cbClosed && plant.dg[index].breaker) {
    const kw = Math.round(hv.gens[pid as GenPanelId].kw || 0);
    plant.openBreaker(index);
    hv.log(
      `${HV_PANEL[pid].name}: LOCAL SHUNT TRIP — the O pushbutton on the LF1 mechanism energised the YO1 trip coil and the opening spring broke ${kw} kW in ${BREAKER_TIMES.opens} ms. That is a protection-style trip, not the PMS soft unload the switchboard's OPEN order runs.`,
      'warn',
    );
  }
  hv.openCB(pid);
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
