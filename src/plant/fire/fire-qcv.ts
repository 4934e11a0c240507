/** Quick-closing valves on the outlets of the oil tanks. Air from one bottle releases them, springs shut them. */
import { type Refusal, refuses } from '../kit/refusals';
import type { Fire } from './fire';
import { QCV_DATA, QCV_GROUPS, type TankValve } from './fire-tables';

const LEAK = 0.05; // bar/s

export function releaseGroup(fire: Fire, id: string): void {
  const i = QCV_GROUPS.findIndex(row => row.id === id);
  const group = fire.qcv.groups[i];
  if (!group || group.released) return;
  group.released = true;
  fire.qcv.bottleP = Math.max(fire.qcv.bottleP - QCV_DATA.perRelease, 0);
  setOutlets(fire, i, false);
  const { name, ref, valves } = QCV_GROUPS[i];
  fire.log(
    `*** QCV RELEASED — ${name} (${ref}) — ${valves} quick-closing valves SHUT, oil flow to the engine room CUT ***`,
    'alarm',
  );
}

export function releaseAll(fire: Fire): void {
  for (const { id } of QCV_GROUPS) fire.qcvRelease(id);
  fire.log('*** FIRE CONTROL STATION — MASTER QCV RELEASE: ALL tank quick-closing valves shut ***', 'alarm');
}

function setOutlets({ sim }: Fire, group: number, open: boolean): void {
  for (const key of QCV_GROUPS[group].qcvKeys) sim.plant.foQcv[key] = open;
}

/** True if a release keeps the valve of a tank shut. It does so until it is reset. */
export const releaseHoldsShut = ({ qcv }: Fire, tank: TankValve): boolean =>
  qcv.groups.some(({ released }, i) => released && QCV_GROUPS[i].qcvKeys.includes(tank));

export function recharge(fire: Fire): void {
  fire.qcv.charged = true;
  if (fire.sim.air.controlAir < QCV_DATA.lowPressure) {
    fire.log(
      'QCV air bottle recharge started — but control air is LOW; bottle will not come up until the control-air chain is restored',
      'warn',
    );
  } else {
    fire.log('QCV air bottle recharge — SDNR charge valve (RC001) open, bottle repressurising from control air');
  }
}

const REOPEN: readonly Refusal<Fire>[] = [
  [
    ({ qcv }) => qcv.bottleP < QCV_DATA.lowPressure,
    'QCV reset refused — air bottle pressure LOW; recharge the 150 L bottle before reopening the valves',
  ],
];

export function reopen(fire: Fire): boolean {
  if (refuses(fire, REOPEN)) return false;
  const { groups } = fire.qcv;
  if (!groups.some(group => group.released)) {
    fire.log('QCV reset — no group is released');
    return true;
  }
  for (let i = 0; i < groups.length; i++) {
    if (groups[i].released) setOutlets(fire, i, true);
    groups[i].released = false;
  }
  fire.log('QCV RESET — bottle charged, all quick-closing valves reopened at the tanks; fuel/oil supply restored');
  return true;
}

export function tickValves(fire: Fire, dt: number): void {
  const { qcv, sim } = fire;
  const { controlAir } = sim.air;
  let pressure = qcv.bottleP;
  if (sim.faults.qcvBottleLeak) pressure = Math.max(pressure - LEAK * dt, 0);
  else if (qcv.charged && controlAir > pressure) pressure += (controlAir - pressure) * Math.min(1, dt / 20);
  qcv.bottleP = Math.min(pressure, QCV_DATA.safetyValve);
  qcv.bottleLow = qcv.bottleP < QCV_DATA.lowPressure;
  // While a group is released, a valve that somebody opens by hand at the tank shuts again.
  for (let i = 0; i < qcv.groups.length; i++) if (qcv.groups[i].released) setOutlets(fire, i, false);
}
