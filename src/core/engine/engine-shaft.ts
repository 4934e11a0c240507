import { clamp, lag } from '../../base/maths';
import { ENGINE } from '../../plant/kit/engine';
import type { Simulation } from '../simulation';
import { comeToRest } from './engine-stopping';

/**
 * Ship's way, propeller load, governor and crankshaft.
 * What is simulated: docs/model.md, "Main engine".
 */
const SHAFT = {
  wayGainTau: 180, // s
  wayLossTau: 260, // s, the hull coasts for minutes
  wayStill: 0.005, // share of full speed below which the ship counts as stopped
  gain: 0.8, // % of index per rpm of error
  maxIndex: 105, // %
  indexTau: 2.5, // s
  cutTau: 1.5, // s, fuel cut
  torquePerIndex: 1.06, // share of full torque at 100 % index
  acceleration: 6.5, // rpm/s at full torque without load
  drag: 4, // rpm/s by which the propeller slows an engine without fuel at full speed
  friction: 0.25, // rpm/s
  maxRpm: 100,
  rest: 0.3, // rpm below which the shaft stops
  turned: 0.5, // rpm from which the shaft counts as turning
} as const;

/** Direction in which the shaft turns or, at rest, will turn: 1 ahead, -1 astern. */
export const shaftSense = (sim: Simulation): number => Math.sign(sim.rpm) || sim.direction || 1;

/** Sets the shaft speed. `speed` has no sign: the direction is the one chosen at the last start. */
export function setShaftSpeed(sim: Simulation, speed: number): void {
  sim.rpm = speed * (sim.direction || 1);
}

export function tickShipsWay(sim: Simulation, dt: number): void {
  const drive = sim.state === 'RUNNING' ? sim.rpm / ENGINE.smcrRpm : 0;
  const tau = Math.abs(drive) > Math.abs(sim.shipSpd) ? SHAFT.wayGainTau : SHAFT.wayLossTau;
  sim.shipSpd = lag(sim.shipSpd, drive, tau, dt);
  // Only without drive, so that the ship can gather way from rest.
  if (drive === 0 && Math.abs(sim.shipSpd) < SHAFT.wayStill) sim.shipSpd = 0;
}

export function tickLoad(sim: Simulation): void {
  sim.load = clamp(100 * (Math.abs(sim.rpm) / ENGINE.smcrRpm) ** 3, 0, 115);
  const againstTheWay = sim.shipSpd * sim.rpm < 0;
  if (againstTheWay) sim.load = clamp(sim.load * (1 + 0.4 * Math.abs(sim.shipSpd)), 0, 125);
}

export function tickGovernor(sim: Simulation, dt: number): void {
  sim.rpmSetEff = sim.slowdownActive ? Math.min(sim.speedSet, ENGINE.slowdownRpm) : sim.speedSet;
  if (sim.state === 'RUNNING') {
    const error = sim.rpmSetEff - Math.abs(sim.rpm);
    let index = clamp(sim.fuelIndex + SHAFT.gain * error, 0, SHAFT.maxIndex);
    if (sim.faults.governorHunt) index += 12 * Math.sin(1.1 * sim.t);
    sim.fuelIndex = lag(sim.fuelIndex, clamp(index, 0, sim.mecs.indexCap()), SHAFT.indexTau, dt);
  } else if (sim.state !== 'STARTING') {
    sim.fuelIndex = lag(sim.fuelIndex, 0, SHAFT.cutTau, dt);
  }
}

/** Torque balance of a running or coasting engine. During a start or a reversal, the sequence sets the speed. */
export function tickShaft(sim: Simulation, dt: number): void {
  const running = sim.state === 'RUNNING';
  if (running || sim.state === 'STOPPING' || sim.state === 'SHUTDOWN') {
    const speed = Math.abs(sim.rpm);
    const propeller = (speed / ENGINE.smcrRpm) ** 2;
    const fuel = (sim.fuelIndex / 100) * SHAFT.torquePerIndex * sim.mecs.torqueFactor();
    const gain = running ? SHAFT.acceleration * (fuel - propeller) : -(SHAFT.drag * propeller + SHAFT.friction);
    setShaftSpeed(sim, clamp(speed + gain * dt, 0, SHAFT.maxRpm));
    if (!running && Math.abs(sim.rpm) < SHAFT.rest) comeToRest(sim);
  }
  if (Math.abs(sim.rpm) > SHAFT.turned) sim.lastTurnedAt = sim.t;
}

/**
 * Axial vibration and earth resistance. Vibration rises slowly, as the damper loses its oil, but falls quickly with the
 * shaft speed.
 */
export function tickMisc({ misc, faults, load, rpm }: Simulation, dt: number): void {
  const swing = 0.5 + (faults.axialVib ? (6.5 * Math.abs(rpm)) / ENGINE.smcrRpm : (3.6 * load) / 100);
  const grows = faults.axialVib ? 120 : 300;
  misc.axialVibration = lag(misc.axialVibration, swing, swing < misc.axialVibration ? 20 : grows, dt);
  misc.earthResistance = lag(misc.earthResistance, faults.earthFault ? 12 : 400, 30, dt);
}
