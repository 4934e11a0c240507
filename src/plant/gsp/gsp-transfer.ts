/** The two fuel transfer pumps of No.1 panel, controlled by the level switches of their tanks or by hand. */
import { clamp, lag } from '../../base/maths';
import { hasJustBegun } from '../kit/has-just-begun';
import { type Refusal, refusalText, refuses } from '../kit/refusals';
import { settlingTankInUse } from '../purifier/oil-tanks';
import type { Gsp } from './gsp';
import { TRANSFER_DEFS, type TransferDef } from './gsp-roster';
import type { TransferPump } from './gsp-state';

export const transferPump = (gsp: Gsp, which: string): TransferPump =>
  which === 'hfo' ? gsp.hfoTransfer : gsp.mgoTransfer;

const oilOf = (which: string): string => (which === 'hfo' ? 'HFO' : 'MGO');

export function toggleTransferAuto(gsp: Gsp, which: string): void {
  const pump = transferPump(gsp, which);
  pump.auto = !pump.auto;
  gsp.log(`${oilOf(which)} TRANSFER PUMP: ${pump.auto ? 'AUTO (tank level switches)' : 'MANUAL'}`);
}

const START: readonly Refusal<Gsp, [row: TransferDef]>[] = [
  [(gsp, { panel }) => !gsp.panelPowered(panel), (_, { name }) => `${name}: no 440 V power on No.1 GSP (LV bus A)`],
];
const rowOf = (which: string): TransferDef => TRANSFER_DEFS.find(({ id }) => id === which) ?? TRANSFER_DEFS[0];
/** Why a START would be refused now, or null. */
export const startTransferRefusal = (gsp: Gsp, which: string): string | null => refusalText(gsp, START, rowOf(which));

export function startTransfer(gsp: Gsp, which: string): void {
  const pump = transferPump(gsp, which);
  if (pump.running || refuses(gsp, START, rowOf(which))) return;
  pump.running = true;
  gsp.log(`${oilOf(which)} TRANSFER PUMP: manual START`);
}

export function stopTransfer(gsp: Gsp, which: string): void {
  const pump = transferPump(gsp, which);
  if (!pump.running) return;
  pump.running = false;
  pump.amps = 0;
  gsp.log(`${oilOf(which)} TRANSFER PUMP: STOP`);
}

export function tickTransferPumps(gsp: Gsp, dt: number): void {
  const { plant } = gsp.sim;
  const { tanks } = plant;
  const [hfo, mgo] = TRANSFER_DEFS;
  runTransferPump(gsp, hfo, tanks[settlingTankInUse(plant)], Boolean(gsp.sim.faults.gspTankLevelStuck), dt);
  runTransferPump(gsp, mgo, tanks.mgoService, false, dt);
}

function runTransferPump(gsp: Gsp, row: TransferDef, level: number, stuck: boolean, dt: number): void {
  const pump = transferPump(gsp, row.id);
  const powered = gsp.panelPowered(row.panel);
  if (!powered) pump.running = false;
  const { bilge } = gsp.sim;
  const overflows = pump.running && level >= 99.5;
  if (overflows) bilge.overflowLevel = clamp(bilge.overflowLevel + 0.5 * dt, 0, 100);
  if (hasJustBegun(pump, '_spillLogged', overflows && bilge.overflowLevel >= 100, !overflows)) {
    gsp.log(
      `*** ${row.label} ON DECK — its tank and the F.O. overflow tank are FULL, and the ${row.name} drives the oil out of the air pipes and over the side. STOP it now. ***`,
      'alarm',
    );
  }
  pump.tankLevel = level;
  if (pump.auto && powered) checkLevelSwitches(gsp, pump, row, stuck);
  pump.amps = lag(pump.amps, pump.running ? row.ocrSet : 0, 1.2, dt);
}

function checkLevelSwitches(gsp: Gsp, pump: TransferPump, row: TransferDef, stuck: boolean): void {
  const { autoStartLevel, autoStopLevel, label } = row;
  const level = pump.tankLevel;
  const overfilling = stuck && level >= autoStopLevel && level < 100;
  if (!pump.running && level <= autoStartLevel) {
    pump.running = true;
    gsp.log(`${label} TRANSFER PUMP: AUTO START — settling-tank level switch (${Math.round(level)}%)`);
  } else if (pump.running && level >= autoStopLevel && !stuck) {
    pump.running = false;
    gsp.log(`${label} TRANSFER PUMP: AUTO STOP — settling tank full (${Math.round(level)}%)`);
  }
  if (overfilling && !pump._stuckLogged) {
    gsp.log(`${label} TRANSFER PUMP: level switch NOT responding — tank filling past the normal stop point`, 'warn');
  }
  pump._stuckLogged = overfilling;
}
