/** The detection panel in the wheelhouse: alarms, investigation delay, disabled detectors and automatic outputs. */
import { setFields } from '../../base/set-fields';
import type { Fire } from './fire';
import { ENGINE_ZONE, FIRE_DATA, FIRE_DETECTORS, LAST_CABIN_ZONE } from './fire-tables';

export function raiseAlarm(fire: Fire, addr: string): void {
  const i = FIRE_DETECTORS.findIndex(row => row.addr === addr);
  const det = fire.dets[i];
  if (!det || det.disabled || det.state === 'FIRE') return;
  det.state = 'FIRE';
  fire.fireList.unshift({ addr, muted: false, time: fire.sim.fmtTime() });
  if (fire.fireList.length === 1) fire.delay = FIRE_DATA.delayMax;
  const { zone, loc } = FIRE_DETECTORS[i];
  fire.log(`FIRE ALARM zone ${zone} · ${addr} · ${loc}`, 'alarm');
}

export function mute(fire: Fire): void {
  fire.devicesSounding = false;
  for (const entry of fire.fireList) entry.muted = true;
  fire.log('Fire panel: MUTE — devices silenced, FIRE lamp steady', 'warn');
}

export function resound(fire: Fire): void {
  if (fire.fireList.length === 0) return;
  fire.devicesSounding = true;
  fire.log('Fire panel: RESOUND — alarm devices restarted');
}

export function resetPanel(fire: Fire): boolean {
  const stillInAlarm = fire.dets.find(det => det.state === 'FIRE' && !det.smokeGone);
  if (stillInAlarm) {
    fire.log(`Fire panel: RESET refused — ${stillInAlarm.addr} still in alarm condition`, 'alarm');
    return false;
  }
  for (const det of fire.dets) {
    det.state = 'NORMAL';
    det.smokeGone = false;
  }
  fire.fireList = [];
  fire.delay = 0;
  fire.devicesSounding = false;
  fire.gaMode = 'off';
  setFields(fire.interlocks, { fanTrip: false, doorsReleased: false, paSignal: false });
  setFields(fire.interlocks, { mistPreWarn: false, mistDischarge: false });
  fire.log('Fire panel: RESET — system normal');
  return true;
}

export function disableDetector(fire: Fire, addr: string, minutes: number | null): void {
  const det = fire.det(addr);
  if (!det) return;
  det.disabled = true;
  fire.disablements.push({ addr, minutes, left: minutes });
  const how = minutes === null ? '(PERMANENT — dangerous habit!)' : `(timer ${minutes} min)`;
  fire.log(`Detector ${addr} DISABLED ${how}`, 'warn');
}

export function reconnectDetector(fire: Fire, addr: string): void {
  const det = fire.det(addr);
  if (det) det.disabled = false;
  fire.disablements = fire.disablements.filter(row => row.addr !== addr);
  fire.log(`Detector ${addr} reconnected`);
}

// Called in every simulation step

/** Counts down the investigation delay. Unless the alarms are muted in time, the alarm sounds throughout the ship. */
export function countInvestigation(fire: Fire, dt: number): void {
  if (fire.delay <= 0 || !anyUnmuted(fire)) return;
  fire.delay -= dt;
  if (fire.delay > 0) return;
  fire.devicesSounding = true;
  fire.log('Investigation delay expired — ALARM DEVICES SOUND throughout the ship', 'alarm');
}

function anyUnmuted({ fireList }: Fire): boolean {
  for (const entry of fireList) if (!entry.muted) return true;
  return false;
}

/** Sets the outputs. Returns how many detectors above the main engine are in alarm. */
export function actOnAlarms(fire: Fire): number {
  const { dets, interlocks } = fire;
  let inAlarm = 0;
  let inCabins = 0;
  let overEngine = 0;
  for (let i = 0; i < dets.length; i++) {
    if (dets[i].state !== 'FIRE') continue;
    const { zone } = FIRE_DETECTORS[i];
    inAlarm++;
    if (zone <= LAST_CABIN_ZONE) inCabins++;
    if (zone === ENGINE_ZONE) overEngine++;
  }
  interlocks.fanTrip = inCabins > 0;
  interlocks.doorsReleased = inAlarm > 0;
  interlocks.paSignal = fire.devicesSounding || fire.gaMode === 'auto';
  interlocks.mistPreWarn = overEngine === 1;
  const discharge = overEngine >= 2;
  if (discharge && !interlocks.mistDischarge) {
    fire.log('WATER MIST DISCHARGE — M/E top: 2-detector coincidence satisfied', 'alarm');
  }
  interlocks.mistDischarge = discharge;
  return overEngine;
}

export function countDisablements(fire: Fire, dt: number): void {
  for (const row of fire.disablements) if (row.left !== null) row.left -= dt / 60;
  for (let due = fire.disablements.find(isOver); due; due = fire.disablements.find(isOver)) fire.reconnect(due.addr);
}

const isOver = ({ left }: Fire['disablements'][number]): boolean => left !== null && left <= 0;
