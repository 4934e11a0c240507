/** Moves valves to their goal, and changes their colour on the way. */
import { Color } from 'three';
import { clamp } from '../../base/maths';
import type { Machine, ValveState } from './machine';
import { PAL } from './materials';
import { matrix } from './row-geometry';

export const VALVE_TURNS = 3.5; // of the handwheel for a full stroke
export const STEM_RISE = 0.1; // m that a stem rises, on valves of every size
export const CONTROL_STROKE = 0.12; // m that the stem of a control valve moves, at scale 1
export const ACTUATOR_DROP = 0.05; // m that the actuator of a quick-closing valve falls
const ARRIVED = 0.002;
const POINTER = { rate: 6, arrived: 0.001, same: 1e-4 }; // `rate` in 1/s, the others in rad

const smooth = (t: number): number => t * t * (3 - 2 * t);

/** Speed of a valve, as the share of the remaining way per second. It depends on which moving parts the valve has. */
function speedOf(valve: Machine): number {
  if (valve.get('actuator')) return 13;
  if (valve.get('lever')) return 4 / 1.1;
  return valve.get('wheel') ? 4 / 1.15 : 8;
}

/** Sets the moving parts to a position from 0 (shut) to 1 (open). */
export function applyValvePose(valve: Machine, t: number): void {
  const wheel = valve.get('wheel'),
    actuator = valve.get('actuator');
  wheel?.move(matrix([0, (STEM_RISE / wheel.scale) * smooth(t), 0], [0, 360 * VALVE_TURNS * t, 0]));
  actuator?.move(matrix([0, (-ACTUATOR_DROP / actuator.scale) * (1 - t), 0]));
  valve.get('lever')?.turn(90 * smooth(t));
  valve.get('stem')?.move(matrix([0, CONTROL_STROKE * smooth(t), 0]));
}

/** Gives the body a colour between shut and open. A three-way valve keeps its colour, since its pointer shows the way. */
export function applyValveColorFrac(valve: Machine, open: number, danger: ValveState['danger'] = false): void {
  if (valve.get('pointer')) return;
  colour.set(danger === true ? PAL.fault : PAL.stop).lerp(danger === 'open' ? FAULT : RUN, open);
  valve.get('body')?.paint(colour.getHex());
}
const RUN = new Color(PAL.run);
const FAULT = new Color(PAL.fault);
const colour = new Color();

function show(valve: Machine, { t = 0, danger }: ValveState): void {
  applyValvePose(valve, t);
  applyValveColorFrac(valve, smooth(t), danger);
}

/** Sends a valve to a position; true if it has to move. The first call puts it there at once. For `danger` see `ValveState`. */
export function setValveOpen(valve: Machine, open: boolean, danger: ValveState['danger'] = false): boolean {
  const goal = open ? 1 : 0;
  const before = valve.valve;
  valve.valve = { t: goal, ...before, goal, danger };
  const moves = before?.goal !== undefined && before.goal !== goal;
  if (!moves) show(valve, valve.valve);
  return moves;
}

/** Angle of the pointer of a three-way valve for each of its ports, rad. */
const POINTER_ANGLES = { up: 0, right: -Math.PI / 2, branch: Math.PI, left: Math.PI / 2 } as const;

/** The port to which a three-way valve leads, or the share that a mixing valve takes from its left port, in %. */
export type ValveWay = keyof typeof POINTER_ANGLES | number;
const angleOf = (way: ValveWay): number =>
  typeof way === 'number'
    ? POINTER_ANGLES.right + (clamp(way, 0, 100) / 100) * (POINTER_ANGLES.left - POINTER_ANGLES.right)
    : POINTER_ANGLES[way];
export const setValveWay = (valve: Machine, way: ValveWay): boolean => setValveAngle(valve, angleOf(way));

/** Sends the pointer of a three-way valve to an angle, in rad from upright towards −x. The first call puts it there at once. */
export function setValveAngle(valve: Machine, angle: number): boolean {
  const state = (valve.valve ??= {});
  if (state.ang === undefined) {
    Object.assign(state, { ang: angle, angGoal: angle });
    turnPointer(valve, angle);
    return false;
  }
  if (Math.abs((state.angGoal ?? state.ang) - angle) < POINTER.same) return false;
  state.angGoal = angle;
  return true;
}

const turnPointer = (valve: Machine, angle: number): void => valve.get('pointer')?.turn((angle * 180) / Math.PI);

/** Moves a valve on by `dt` seconds. True while it moves. */
export function tickValve(valve: Machine, dt: number): boolean {
  const state = valve.valve;
  if (!state) return false;
  const { t, goal, ang, angGoal } = state;
  const strokes = goal !== undefined && t !== undefined && t !== goal;
  if (strokes) {
    state.t = approach(t, goal, dt * speedOf(valve), ARRIVED);
    show(valve, state);
  }
  const swings = ang !== undefined && angGoal !== undefined && ang !== angGoal;
  if (swings) {
    state.ang = approach(ang, angGoal, dt * POINTER.rate, POINTER.arrived);
    turnPointer(valve, state.ang);
  }
  return strokes || swings;
}

function approach(at: number, goal: number, share: number, arrived: number): number {
  const next = at + (goal - at) * Math.min(1, share);
  return Math.abs(goal - next) < arrived ? goal : next;
}
