import { lag } from '../../base/maths';
import type { Simulation } from '../simulation';
import { fuelIgnites, holdBlockedStart } from './engine-interlocks';
import { tickReversing } from './engine-reversing';
import { setShaftSpeed, shaftSense } from './engine-shaft';
import { returnToStandby } from './engine-stopping';

/** Slow turn, air run and fuel admission. Speeds in rpm, times in s. */
const START = {
  slowTurn: { rpm: 7, tau: 3, lasts: 10 },
  airRun: { rpm: 18, tau: 4, ignition: 10, minAir: 8, timeout: 25 }, // minAir in bar
  fuel: { rpm: 25, share: 0.7, tau: 5, governor: 22, index: 28, indexTau: 2.5, timeout: 12 }, // index in %
} as const;

/** Advances the sequence that is moving the shaft. In all other states there is none. */
export function updateStateMachine(sim: Simulation, dt: number): void {
  if (sim.state === 'SLOWTURN') slowTurn(sim, dt);
  else if (sim.state === 'AIRRUN') airRun(sim, dt);
  else if (sim.state === 'STARTING') admitFuel(sim, dt);
  else if (sim.state === 'REVERSING') tickReversing(sim, dt);
}

/** Fixes the running direction. A shaft that still creeps the other way is stopped by the starting air. */
export function selectDirection(sim: Simulation): void {
  sim.direction = sim.orderedDir || 1;
  if (shaftSense(sim) !== sim.direction) sim.rpm = 0;
}

/** Aborts a start if the main starting valve has been blocked meanwhile. Returns true if it has. */
function abortIfBlocked(sim: Simulation): boolean {
  if (sim.mainStartValveService) return false;
  returnToStandby(sim);
  sim.log('START FAILED — main starting valve blocked', 'alarm');
  return true;
}

function slowTurn(sim: Simulation, dt: number): void {
  const { rpm, tau, lasts } = START.slowTurn;
  if (abortIfBlocked(sim)) return;
  sim.startTimer += dt;
  setShaftSpeed(sim, lag(Math.abs(sim.rpm), rpm, tau, dt));
  if (sim.startTimer <= lasts) return;
  sim.slowTurnDone = true;
  sim.lastTurnedAt = sim.t;
  if (sim.startPhase === 'SLOWTURN_MANUAL') {
    returnToStandby(sim);
    sim.log('Slow turning completed — no fluid in cylinders. Back to STAND-BY');
    return;
  }
  // Start conditions may have failed meanwhile: without oil, for example, the engine must not be fired.
  if (holdBlockedStart(sim)) {
    returnToStandby(sim);
    return;
  }
  selectDirection(sim); // the telegraph may have been reversed since the slow turn began
  sim.state = 'AIRRUN';
  sim.startTimer = 0;
  sim.log('Slow turning completed — continuing start: AIR RUN');
}

function airRun(sim: Simulation, dt: number): void {
  const { rpm, tau, ignition, minAir, timeout } = START.airRun;
  if (abortIfBlocked(sim)) return;
  sim.startTimer += dt;
  if (sim.air.startAirPressure < minAir) {
    returnToStandby(sim);
    sim.log('START FAILED — starting air pressure exhausted', 'alarm');
    return;
  }
  setShaftSpeed(sim, lag(Math.abs(sim.rpm), rpm, tau, dt));
  if (Math.abs(sim.rpm) > ignition) {
    sim.state = 'STARTING';
    sim.startTimer = 0;
    sim.log('Ignition speed reached — FUEL ON');
  } else if (sim.startTimer > timeout) {
    returnToStandby(sim);
    sim.log('START FAILED — engine did not reach ignition speed (check start valves)', 'alarm');
  }
}

function admitFuel(sim: Simulation, dt: number): void {
  const { rpm, share, tau, governor, index, indexTau, timeout } = START.fuel;
  sim.startTimer += dt;
  sim.fuelIndex = lag(sim.fuelIndex, index, indexTau, dt);
  if (fuelIgnites(sim)) {
    setShaftSpeed(sim, lag(Math.abs(sim.rpm), Math.max(share * sim.speedSet, rpm), tau, dt));
    if (Math.abs(sim.rpm) < governor) return;
    sim.state = 'RUNNING';
    sim.startPhase = null;
    sim.log('Engine RUNNING — start air valve closed, governor in control');
  } else if (sim.startTimer > timeout) {
    sim.state = 'STOPPING';
    sim.startPhase = null;
    sim.log('START FAILED — no ignition (check fuel oil supply / temperature)', 'alarm');
  }
}
