/** The push buttons and the lever of the bridge control head. */
import { clamp } from '../../base/maths';
import { type Refusal, refusal, refuses } from '../kit/refusals';
import type { Thruster } from './thruster';
import { dropMotor, tripMotor } from './thruster-motor';
import { DRAWN_OUT_ADVICE } from './thruster-start';
import { THR_DATA } from './thruster-tables';

type Refusals = readonly Refusal<Thruster>[];

const atRest = ({ motorState }: Thruster): boolean => motorState === 'STOPPED';
const noControl = ({ controlPower }: Thruster): boolean => !controlPower;

// ---- Supplies --------------------------------------------------------------------------------------------------

const CONTROL_POWER_ON: Refusals = [
  [({ controlPower }) => controlPower],
  [({ sim }) => !sim.hv.lv.live, 'CONTROL POWER — no 220/440 V control supply (LV board dead)'],
];

export function controlPowerOn(thruster: Thruster): void {
  if (refuses(thruster, CONTROL_POWER_ON)) return;
  thruster.controlPower = true;
  thruster.secured = false;
  thruster.mode = 'ENERGISED';
  thruster.spaceHeater = false;
  thruster.startFail = thruster.mainMotorTrip = false;
  thruster.log('CONTROL POWER ON — MTH-III control head energised (CONTROL POWER ON lamp)');
}

const CONTROL_POWER_OFF: Refusals = [
  [noControl],
  [thruster => thruster.thrusterRun || !atRest(thruster), 'CONTROL POWER OFF refused — stop the thruster first'],
];

export function controlPowerOff(thruster: Thruster): void {
  if (refuses(thruster, CONTROL_POWER_OFF)) return;
  thruster.controlPower = thruster.pumpRun = thruster.fanRun = false;
  thruster.powerRequest = thruster.powerAvailable = thruster.readyToStart = false;
  thruster.secured = thruster.spaceHeater = true;
  thruster.mode = 'SECURED';
  thruster.log('CONTROL POWER OFF — thruster secured, space heater ON', 'warn');
}

const MAIN_POWER_ON: Refusals = [
  [thruster => thruster.drawnOut(), `MAIN POWER ON refused — HV PNL 1 is drawn out: ${DRAWN_OUT_ADVICE}`],
  [({ sim }) => sim.hv.panels.p1.cbClosed, 'MAIN POWER already ON — PNL 1 feeder closed'],
];

/** The HV board may refuse to close the feeder, and then logs why. */
export function mainPowerOn(thruster: Thruster): void {
  if (refuses(thruster, MAIN_POWER_ON)) return;
  thruster.sim.hv.closeCB('p1');
  if (!thruster.feederClosed()) return;
  thruster.log('MAIN POWER ON — HV PNL 1 bow-thruster feeder closed (MAIN SOURCE ON lamp)');
}

const MAIN_POWER_OFF: Refusals = [[thruster => !atRest(thruster), 'MAIN POWER OFF refused — main motor still running']];

export function mainPowerOff(thruster: Thruster): void {
  if (!refuses(thruster, MAIN_POWER_OFF)) thruster.sim.hv.openCB('p1');
}

const PUMP: Refusals = [
  [noControl, 'PUMP: energise CONTROL POWER first'],
  [thruster => thruster.pumpRun && !atRest(thruster), 'PUMP STOP refused — main motor running (pitch servo needs oil)'],
];

export function togglePump(thruster: Thruster): void {
  if (refuses(thruster, PUMP)) return;
  thruster.pumpRun = !thruster.pumpRun;
  thruster.fanRun = thruster.pumpRun;
  thruster.log(
    thruster.pumpRun
      ? 'PUMP RUN — 29 L/min × 12 MPa oil-service pump + ventilation fan started (PUMP RUN / FAN RUN lamps)'
      : 'PUMP STOP — hydraulic oil-service pump stopped',
  );
}

const POWER_REQUEST: Refusals = [[noControl, 'POWER REQUEST: energise CONTROL POWER first']];

export function togglePowerRequest(thruster: Thruster): void {
  if (refuses(thruster, POWER_REQUEST)) return;
  thruster.powerRequest = !thruster.powerRequest;
  if (thruster.powerRequest) {
    thruster._pmsRefusedLogged = false;
    thruster.log('POWER REQUEST → PMS (asking the plant to reserve capacity for the 3 MW step)');
  } else {
    thruster.powerAvailable = false;
    thruster.log('POWER REQUEST cancelled');
  }
}

// ---- Motor -----------------------------------------------------------------------------------------------------

function blockStart(thruster: Thruster, reason: string): void {
  thruster.startFail = true;
  thruster.log(`THRUSTER RUN blocked — ${reason}`, 'alarm');
}

export function thrusterRunOn(thruster: Thruster): void {
  if (!atRest(thruster)) return;
  const missing = thruster.startBlockReason();
  if (missing) {
    blockStart(thruster, missing);
    return;
  }
  if (thruster.coolDownT > 0) {
    const minutes = Math.ceil(thruster.coolDownT / 60);
    blockStart(thruster, `start lockout, ${minutes} min cool-down remaining (max 3 starts/hour, S2-30 duty)`);
    return;
  }
  thruster.startFail = thruster.mainMotorTrip = false;
  thruster.thrusterRun = thruster.km3 = true;
  thruster.motorState = 'STAR';
  thruster.stateT = thruster.tapTimer = 0;
  thruster.startsHist.push(thruster.sim.t);
  thruster.log('THRUSTER RUN — RVAT start: star-point contactor KM3 closed, energising the 65 % tap…');
}

export function thrusterRunOff(thruster: Thruster): void {
  if (atRest(thruster)) return;
  dropMotor(thruster);
  thruster.log('THRUSTER STOP — blade angle driven to zero, main motor stopping');
}

export function emergencyStop(thruster: Thruster): void {
  if (atRest(thruster)) return;
  tripMotor(thruster, 'EMERGENCY STOP — main motor tripped, blade angle driven to zero');
}

// ---- Blades ----------------------------------------------------------------------------------------------------

const PITCH: Refusals = [
  [
    ({ controllerAbnormal, followUp }) => controllerAbnormal && followUp === 'FOLLOW',
    'Pitch order ignored — CONTROLLER ABNORMAL: switch to NON-FOLLOW-UP',
  ],
  [({ motorState }) => motorState !== 'RUNNING', 'Pitch held at zero — start the thruster before commanding thrust'],
];

const limited = (deg: number): number => clamp(deg, -THR_DATA.pitchMax, THR_DATA.pitchMax);

export function setPitch(thruster: Thruster, deg: number): void {
  if (!refuses(thruster, PITCH)) thruster.pitchOrder = limited(deg);
}

/** For a lever in motion, which gives many orders a second. Refusals are only logged when it is released. */
export function dragPitch(thruster: Thruster, deg: number): void {
  if (!refusal(thruster, PITCH)) thruster.pitchOrder = limited(deg);
}

export function jogPitch(thruster: Thruster, dir: number): void {
  if (thruster.motorState !== 'RUNNING') return;
  thruster.pitchActual = limited(thruster.pitchActual + 2 * Math.sign(dir));
  thruster.pitchOrder = thruster.pitchActual;
}

export function toggleFollow(thruster: Thruster): void {
  const follows = thruster.followUp === 'NONFOLLOW';
  thruster.followUp = follows ? 'FOLLOW' : 'NONFOLLOW';
  const mode = follows
    ? 'FOLLOW-UP (dial = blade angle)'
    : 'NON-FOLLOW-UP (jog while held — use if follow-up controller fails)';
  thruster.log(`Control mode → ${mode}`);
}
