/** The four cold rooms: thermostats, heat balance, frost and defrosting. */
import { clamp, lag } from '../../base/maths';
import type { Prov, ProvRoom } from './prov';
import { compressorInService } from './prov-compressor';
import { PROV_DATA, type ProvRoomRow } from './prov-tables';

const DEFROSTED = 10; // °C at the coil
const GRACE = 600; // s after a defrost without a high-temperature alarm

/** The master room's controller starts the defrost in all rooms with a heater. Without its link, only in its own. */
export function runDefrostClock(prov: Prov, dt: number): void {
  prov.cycleT += dt;
  if (prov.cycleT < PROV_DATA.cycleSec || prov.master().defrosting) return;
  prov.cycleT = 0;
  for (let i = 0; i < prov.rooms.length; i++) {
    const { hasDefrost, isMaster } = PROV_DATA.rooms[i];
    if (!hasDefrost) continue;
    const room = prov.rooms[i];
    if (prov.sim.faults.provCommsFault && !isMaster) room.commsFault = true;
    else Object.assign(room, { defrosting: true, manualDefrost: false, watchdogT: 0, commsFault: false });
  }
}

export function regulateRooms(prov: Prov, dt: number): void {
  const live = prov.powered && prov.sim.lvPowerAvailable();
  for (let i = 0; i < prov.rooms.length; i++) {
    const room = prov.rooms[i];
    const { diff, hasDefrost } = PROV_DATA.rooms[i];
    if (room.recoveryT > 0) room.recoveryT -= dt;
    if (room.defrosting) {
      room.fanRunning = room.callCool = room.solenoidOpen = false;
      continue;
    }
    if (room.coilTemp <= 0) room.fanInhibit = false;
    room.fanRunning = live && !room.fanInhibit;
    if (room.temp >= room.setTemp + diff) room.callCool = true;
    else if (room.temp <= room.setTemp) room.callCool = false;
    const stuck = Boolean(prov.sim.faults.provSolenoidStuck) && !hasDefrost;
    room.solenoidOpen = live && (room.callCool || stuck);
  }
}

export function balanceRooms(prov: Prov, dt: number): void {
  const { faults, misc } = prov.sim;
  const share = coolingShare(prov);
  const heaters = prov.sim.lvPowerAvailable();
  for (let i = 0; i < prov.rooms.length; i++) {
    const room = prov.rooms[i];
    const row = PROV_DATA.rooms[i];
    const leak = row.uaW * (faults.provDoorOpen ? 4 : 1) * (misc.ambientTemp - room.temp); // W
    if (room.defrosting && heaters) defrost(prov, room, row, leak, dt);
    else cool(room, row, leak, share, dt);
  }
}

/** Share of its cooler's capacity that each calling room gets: one compressor cannot fully supply all of them. */
function coolingShare(prov: Prov): number {
  const { capDeratePerK, compKW, condTdesign, cwApproachK } = PROV_DATA;
  const { running, tripped } = compressorInService(prov);
  let demand = 0; // kW
  for (let i = 0; i < prov.rooms.length; i++) {
    if (prov.rooms[i].solenoidOpen && !prov.rooms[i].defrosting) demand += PROV_DATA.rooms[i].evapKW;
  }
  if (!running || tripped || demand === 0) return 0;
  const { cool: water } = prov.sim;
  const condensing = water.ltTemp + (water.cools('prov') ? 0 : 25) + cwApproachK; // °C
  const capacity = compKW * clamp(1 - capDeratePerK * (condensing - condTdesign), 0.3, 1.15);
  return Math.min(1, capacity / demand);
}

/** Heat balance of a room that is not defrosting. It gets no colder than the refrigerant in its coil. */
function cool(room: ProvRoom, row: ProvRoomRow, leak: number, share: number, dt: number): void {
  const cooling = room.solenoidOpen ? row.evapKW * 1000 * share : 0; // W
  room.temp = Math.max(row.evapT, room.temp + ((leak - cooling) * dt) / (row.capKJ * 1000));
  if (row.hasDefrost && cooling > 0) {
    room.iceKg = Math.min(room.iceKg + PROV_DATA.iceBuildKgPerSec * dt, PROV_DATA.iceMaxKg);
  }
  room.coilTemp = lag(room.coilTemp, cooling > 0 ? row.evapT : room.temp, 200, dt);
}

/** Ice keeps the coil near 0 °C. Only when it has melted does the coil get warm enough for its sensor to end the defrost. */
function defrost(prov: Prov, room: ProvRoom, row: ProvRoomRow, leak: number, dt: number): void {
  const { defrostKW, defrostSec, defrostToRoomFrac, iceLatentKJ, iceMeltFrac, manualDefrostSec } = PROV_DATA;
  const runaway = prov.sim.faults.provRunawayDefrost;
  const before = room.watchdogT;
  room.watchdogT += dt;
  room.iceKg = Math.max(room.iceKg - ((defrostKW * iceMeltFrac) / iceLatentKJ) * dt, 0);
  if (runaway) room.coilTemp = lag(room.coilTemp, -20, 4000, dt);
  else room.coilTemp = lag(room.coilTemp, room.iceKg > 0 ? 0.5 : 14, room.iceKg > 0 ? 120 : 60, dt);
  room.temp += ((leak + defrostKW * 1000 * defrostToRoomFrac) * dt) / (row.capKJ * 1000);
  if (runaway) {
    const { defrostWatchdogSec } = PROV_DATA;
    if (before >= defrostWatchdogSec || room.watchdogT < defrostWatchdogSec) return;
    prov.log(
      `*** ${row.name} DEFROST RUNAWAY — independent CAMS watchdog (>${PROV_DATA.defrostWatchdogSec / 60} min), coil sensor not confirming termination ***`,
      'alarm',
    );
  } else if (room.coilTemp >= DEFROSTED) {
    endDefrost(room);
    prov.log(`${row.name}: defrost terminated (coil ≥${DEFROSTED}°C)`);
  } else if (room.watchdogT >= (room.manualDefrost ? manualDefrostSec : defrostSec)) {
    endDefrost(room);
  }
}

function endDefrost(room: ProvRoom): void {
  room.defrosting = false;
  room.manualDefrost = false;
  room.watchdogT = 0;
  room.recoveryT = GRACE;
  room.fanInhibit = true;
}
