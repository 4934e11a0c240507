/** The annunciator's windows, lit from behind: green for information, white for attention, red for alarms. */
import { lamps } from '../../panels/thruster-panel';
import { classSwitch, el } from '../kit/dom';
import type { ScreenPart } from '../kit/panel';

type WindowRow = readonly [tag: string, caption: string, colour: 'g' | 'w' | 'r', lit: keyof ReturnType<typeof lamps>];

const WINDOWS: readonly WindowRow[] = [
  ['thr-cpon', 'CONTROL POWER ON', 'g', 'controlPowerOn'],
  ['thr-mson', 'MAIN SOURCE ON', 'g', 'mainSourceOn'],
  ['thr-req', 'POWER REQUEST', 'w', 'powerRequest'],
  ['thr-pav', 'POWER AVAILABLE', 'g', 'powerAvailable'],
  ['thr-fan', 'FAN RUN', 'g', 'fanRun'],
  ['thr-pmp', 'PUMP RUN', 'g', 'pumpRun'],
  ['thr-rts', 'READY TO START', 'g', 'readyToStart'],
  ['thr-trun', 'THRUSTER RUN', 'g', 'thrusterRun'],
  ['thr-mfl', 'MOTOR FULL LOAD', 'w', 'motorFullLoad'],
  ['thr-apr', 'AUTO PITCH REDUCT', 'w', 'autoPitchReduct'],
  ['thr-acsf', 'AC SOURCE FAIL', 'r', 'acSourceFail'],
  ['thr-oll', 'OIL LOW LEVEL', 'r', 'oilLowLevel'],
  ['thr-olp', 'OIL LOW PRESS', 'r', 'oilLowPress'],
  ['thr-mol', 'MAIN MOTOR OVER LOAD', 'r', 'mainMotorOverLoad'],
  ['thr-mtr', 'MAIN MOTOR TRIP', 'r', 'mainMotorTrip'],
  ['thr-msf', 'MAIN MOTOR START FAIL', 'r', 'mainMotorStartFail'],
  ['thr-pol', 'PUMP OVER LOAD', 'r', 'pumpOverLoad'],
  ['thr-cab', 'CONTROLLER ABNORMAL', 'r', 'controllerAbnormal'],
];

export const annunciator: ScreenPart = host => {
  const frame = el('div', { id: 'thr-lamps' });
  host.append(frame);
  const lit = WINDOWS.map(([tag, caption, colour, flag]) => {
    const window = el('span', { class: 'thr-lamp', 'data-lamp': tag, 'data-clr': colour }, caption);
    frame.append(window);
    return [classSwitch(window, 'on'), flag] as const;
  });
  return sim => {
    const now = lamps(sim);
    for (const [write, flag] of lit) write(now[flag]);
  };
};
