import { ENGINE } from '../../plant/kit/engine';
import type { Mecs } from './mecs';

const node = () => ({ ok: true });
const pairUnit = (active: boolean) => ({ ok: true, active });

/**
 * Controllers of the engine control system. In a pair with `active`, one unit controls the engine and the other stands
 * by.
 */
export const newNodes = () => ({
  eicuA: node(), // engine interface
  eicuB: node(),
  ecuA: pairUnit(true), // engine control: governor and limiters
  ecuB: pairUnit(false),
  tsaA: pairUnit(true), // tacho systems
  tsaB: pairUnit(false),
  netA: node(), // network rings
  netB: node(),
  mopA: node(), // operating panels
  mopB: node(),
  lop: node(),
  ccu: Array.from({ length: ENGINE.cylinders }, node), // one a cylinder
  acu: [node(), node(), node()], // auxiliary control: blowers and pumps
});

const CCU_FAULT = 4; // cylinder, from 0, whose control unit fails: No.5

/** Applies failures and repairs, each once, when a fault has been set or cleared. */
export function tickNodes(mecs: Mecs): void {
  watchTachos(mecs);
  watchControlUnits(mecs);
  watchCylinderUnit(mecs);
  watchNetwork(mecs);
}

function watchTachos(mecs: Mecs): void {
  const { tsaA, tsaB } = mecs.nodes;
  const failed = Boolean(mecs.sim.faults.ecsTachoFail);
  if (failed !== tsaA.ok) return;
  tsaA.ok = !failed;
  if (failed) {
    tsaA.active = false;
    tsaB.active = true;
    mecs.log(
      '*** TACHO SYSTEM A FAILURE — system B carries the crank angle; every ECU and CCU already receives both sets, the engine never missed a degree ***',
      'alarm',
    );
  } else {
    mecs.log('Tacho system A repaired — system B remains the active set (changeover is deliberate, not automatic)');
  }
}

function watchControlUnits(mecs: Mecs): void {
  const { ecuA, ecuB } = mecs.nodes;
  const { ecsEcuFail, ecsEcuBothFail } = mecs.sim.faults;
  const failedA = Boolean(ecsEcuFail || ecsEcuBothFail);
  const failedB = Boolean(ecsEcuBothFail);
  if (failedA === ecuA.ok) {
    ecuA.ok = !failedA;
    ecuA.active = false;
    if (!failedA) {
      mecs.log('ECU A repaired — standing by; ECU B keeps the engine until a deliberate changeover');
    } else if (!failedB) {
      ecuB.active = true;
      mecs.log(
        '*** ECU A FAILURE — ECU B has the engine. No bump, no dip: the pair is hot-redundant and the changeover is bumpless ***',
        'alarm',
      );
    }
  }
  if (failedB === ecuB.ok) {
    ecuB.ok = !failedB;
    ecuB.active = !failedB && !(ecuA.ok && ecuA.active);
    if (failedB) {
      mecs.log(
        '*** ECU A AND B BOTH LOST — NO GOVERNOR. Fuel command collapses; the engine stops and cannot be started until an ECU is restored ***',
        'alarm',
      );
    } else {
      mecs.log('ECU B restored');
    }
  }
  mecs.ecusDead = !ecuA.ok && !ecuB.ok;
}

function watchCylinderUnit(mecs: Mecs): void {
  const ccu = mecs.nodes.ccu[CCU_FAULT];
  const cylinder = mecs.sim.cyl[CCU_FAULT];
  const failed = Boolean(mecs.sim.faults.ecsCcuFail);
  if (failed !== ccu.ok) return;
  ccu.ok = !failed;
  if (!failed) {
    mecs.log(
      'CCU 5 replaced (MOP downloads its software over the network) — cylinder 5 remains CUT OUT until you cut it back in on the scope',
    );
  } else if (!cylinder.cutOut) {
    cylinder.cutOut = true; // even beyond the number that the operator may cut out
    mecs.log(
      '*** CCU 5 DEAD — cylinder 5 CUT OUT by the ECS (no fuel command, no start air on that unit; the exhaust valve stays workable). Only cylinder 5 is lost: that is what one-CCU-per-cylinder buys ***',
      'alarm',
    );
  }
}

function watchNetwork(mecs: Mecs): void {
  const { netA } = mecs.nodes;
  const broken = Boolean(mecs.sim.faults.ecsNetFail);
  if (broken !== netA.ok) return;
  netA.ok = !broken;
  if (broken) {
    mecs.log(
      '*** CONTROL NETWORK RING A BROKEN — alarm only: ring B carries every controller. Find the break before ring B has to prove the same point ***',
      'alarm',
    );
  } else {
    mecs.log('Control network ring A restored');
  }
}
