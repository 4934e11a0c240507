/** How valves move and colour: they stroke to their goal, and the colour goes with them. */
import { Color } from 'three';
import type { Machine, ValveState } from './machine';
import { PAL } from './materials';
import { matrix } from './solids';

const TURNS = 3.5; // of the handwheel for a full stroke
const RISE = 0.04; // m
const RATE = 4 / 1.15; // a second, of the way that is left
const ARRIVED = 0.002;

const smooth = (t: number): number => t * t * (3 - 2 * t);
const colour = new Color();

function show(valve: Machine, { t = 0, danger }: ValveState): void {
  valve.get('wheel')?.move(matrix([0, RISE * smooth(t), 0], [0, 360 * TURNS * t, 0]));
  colour.set(danger ? PAL.fault : PAL.stop).lerp(new Color(PAL.run), smooth(t));
  valve.get('body')?.paint(colour.getHex());
}

/** Sends a valve to its goal; the first call puts it there. A shut valve that endangers something is red. */
export function setValveOpen(valve: Machine, open: boolean, danger = false): void {
  const goal = open ? 1 : 0;
  valve.valve = { t: goal, ...valve.valve, goal, danger };
  show(valve, valve.valve);
}

/** True while the valve moves. */
export function tickValve(valve: Machine, dt: number): boolean {
  const state = valve.valve;
  if (!state || state.goal === undefined || state.t === undefined || state.t === state.goal) return false;
  state.t += (state.goal - state.t) * Math.min(1, dt * RATE);
  if (Math.abs(state.goal - state.t) < ARRIVED) state.t = state.goal;
  show(valve, state);
  return true;
}
