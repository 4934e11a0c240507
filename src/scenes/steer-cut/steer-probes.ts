/** Functions that hold the gear at an angle and report the positions of its moving parts. */

import { rad } from '../../zaza3r/library/shapes';
import type { Study } from '../../zaza3r/study/study';
import type { SteerMachine } from './steer-machine';
import { CYLINDERS, crossheadTravel, GEAR, PUMP } from './steer-motion';
import type { SteerState } from './steer-state';
import { CONTROL_ROD } from './steer-units';

const rounded = (value: number, digits: number): number => Number(value.toFixed(digits));

export interface SteerProbes {
  /** Holds the rudder at an angle while all units pump to bring it back amidships. */
  setRudderDeg(angle: number): void;
  _ramState(): {
    readonly name: string;
    readonly ax: number;
    readonly az: number;
    readonly sys: number;
    /** x of its pressure face and of its end at the crosshead. */
    readonly face: number;
    readonly glandEnd: number;
    readonly bore: readonly [number, number];
    /** Distance from the pressure face to the bottom of the cylinder, and to where its bore begins. */
    readonly clearOuter: number;
    readonly clearGland: number;
  }[];
  _crossState(): { readonly sgn: number; readonly x: number; readonly z: number }[];
  /** `rodY`: height of the control rod above the shaft; `rotorSpin` in radians. */
  _pumpState(): {
    readonly no: number;
    readonly swashTiltDeg: number;
    readonly rodY: number;
    readonly rotorSpin: number;
  }[];
}

export function steerProbes(study: Study<SteerState, SteerMachine>): SteerProbes {
  const { state } = study;
  return {
    setRudderDeg(angle) {
      study.leavePlant(parked => {
        const way = angle > 0 ? -1 : 1; // towards the order
        Object.assign(parked, {
          rudder: angle,
          run: ofAllUnits(true),
          ready: ofAllUnits(true),
          stroke: ofAllUnits(way),
        });
      });
    },
    _ramState: () =>
      CYLINDERS.map(({ no, arm, end, main }) => {
        const face = end * GEAR.face + arm * crossheadTravel(state.rudder);
        const bore = [end * GEAR.mouth, end * GEAR.bottom].sort((a, b) => a - b) as [number, number];
        return {
          name: `No.${no} CYL`,
          ax: end,
          az: arm,
          sys: main === 'A' ? 0 : 1,
          face: rounded(face, 3),
          glandEnd: rounded(face - end * GEAR.length, 3),
          bore,
          clearOuter: rounded(GEAR.bottom - end * face, 3),
          clearGland: rounded(end * face - GEAR.mouth, 3),
        };
      }),
    _crossState: () =>
      [1, -1].map(sgn => ({ sgn, x: rounded(sgn * crossheadTravel(state.rudder), 3), z: sgn * GEAR.arm })),
    _pumpState: () =>
      state.stroke.map((stroke, i) => ({
        no: i + 1,
        swashTiltDeg: rounded(stroke * PUMP.tilt, 2),
        rodY: rounded(CONTROL_ROD.at - CONTROL_ROD.moves * stroke, 3),
        rotorSpin: rounded(study.machine.turned()[i] * rad, 2),
      })),
  };
}
const ofAllUnits = <T>(value: T): T[] => [value, value, value, value];
