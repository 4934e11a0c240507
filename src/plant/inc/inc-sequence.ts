/** The sequence from prepurge to cooldown. Each stage returns the reason if it trips the plant, otherwise null. */
import { clamp, lag } from '../../base/maths';
import { tankGivesSuction } from '../purifier/oil-tanks';
import type { Inc } from './inc';
import { INC_DATA, INC_FLAME_TRIPS, INC_TRIPS } from './inc-tables';

const RATED_AMPS = 84; // A, primary blower running normally
const OVERLOAD_AMPS = 97; // A, primary blower overloaded
const AIR = 22; // mbar of combustion air

type Stage = (inc: Inc, dt: number) => string | null;

/** Trips on `estop` or `panelOn` if they were set directly, as lessons may do, and not through the panel's methods. */
export function supervisePanel(inc: Inc): void {
  if (!inc.underWay() || (inc.panelOn && !inc.estop)) return;
  inc.trip(inc.estop ? 'Emergency stop (8S12) pressed' : 'Main switch (5Q2) OFF — control voltage lost');
}

const draught = ({ damper }: Inc): number => 12 + 0.16 * damper; // mmWG

const overload: Stage = inc => {
  if (!inc.sim.faults.incBlowerOverload) return null;
  inc.blowerAmps = OVERLOAD_AMPS; // the ammeter shows the current that tripped the relay
  inc.blowerOn = false;
  return INC_TRIPS.blower;
};

const prepurge: Stage = (inc, dt) => {
  inc.seqTimer += dt;
  inc.combustionAir = lag(inc.combustionAir, AIR, 8, dt);
  inc.chamberNegPress = lag(inc.chamberNegPress, draught(inc), 8, dt);
  inc.blowerAmps = lag(inc.blowerAmps, RATED_AMPS, 6, dt);
  const reason = overload(inc, dt);
  if (reason || inc.seqTimer < INC_DATA.prepurgeSec) return reason;
  inc.state = 'RUNNING';
  inc.seqTimer = 0;
  inc.secBurner = true;
  inc.log('Prepurge complete — secondary D.O burner (8M6) ignites');
  return null;
};

const running: Stage = (inc, dt) =>
  overload(inc, dt) ||
  checkFuelSupply(inc, dt) ||
  blowAir(inc, dt) ||
  holdDraught(inc, dt) ||
  checkDoors(inc, dt) ||
  burnSecondary(inc, dt) ||
  lightPrimary(inc, dt) ||
  burnPrimary(inc, dt) ||
  admitWasteOil(inc, dt) ||
  shutWasteOil(inc, dt) ||
  burnWasteOil(inc, dt) ||
  overheat(inc, dt) ||
  checkTemperatures(inc, dt);

const checkFuelSupply: Stage = ({ priBurner, secBurner, sim: { plant } }) => {
  if (!(priBurner || secBurner) || tankGivesSuction(plant, 'mgoService')) return null;
  return plant.foQcv.mgoService ? INC_FLAME_TRIPS.noPilotOil : INC_FLAME_TRIPS.pilotOilShut;
};

const blowAir: Stage = (inc, dt) => {
  inc.blowerAmps = lag(inc.blowerAmps, RATED_AMPS, 10, dt);
  inc.combustionAir = lag(inc.combustionAir, AIR, 15, dt);
  return inc.combustionAir < INC_DATA.combAirLoMbar ? 'Combustion air pressure low (<18 mbar)' : null;
};

const holdDraught: Stage = (inc, dt) => {
  inc.chamberNegPress = lag(inc.chamberNegPress, inc.blowerOn ? draught(inc) : 0, 10, dt);
  const low = inc.blowerOn && inc.chamberNegPress < INC_DATA.negPressLoMbar;
  return low ? 'Chamber negative pressure low (<0.5 mbar)' : null;
};

const checkDoors: Stage = inc => {
  if (inc.ashDoorOpen) return 'Ash door opened during operation (15S6)';
  return inc.feedDoorOpen ? `Feeding door opened during operation (16S2, ${INC_DATA.sluiceFeedDoorSec} s)` : null;
};

/** While an excess charge burns (`incOverTemp`), it alone heats the chambers, and no burner restarts. */
const burnSecondary: Stage = (inc, dt) => {
  const { incFlameFail, incOverTemp } = inc.sim.faults;
  if (inc.secBurner) {
    if (incFlameFail) return INC_FLAME_TRIPS.secondary;
    if (!incOverTemp) inc.secondaryTemp = lag(inc.secondaryTemp, 900, 90, dt);
    if (inc.secondaryTemp >= INC_DATA.secStop) inc.secBurner = false;
  } else if (!incOverTemp) {
    inc.secondaryTemp = lag(inc.secondaryTemp, inc.priBurner || inc.woBurner ? 850 : 25, 180, dt);
    if (inc.secondaryTemp <= INC_DATA.secRestart) inc.secBurner = true;
  }
  return null;
};

/** Lights the primary burner, once per run: the sluice stays unlocked until the fuel is cut. */
const lightPrimary: Stage = inc => {
  if (inc.priBurner || inc.woBurner || inc.sluiceUnlocked || inc.secondaryTemp < INC_DATA.secStartTemp) return null;
  inc.priBurner = true;
  inc.sluiceUnlocked = true;
  inc.log(
    `Secondary chamber ${INC_DATA.secStartTemp}°C reached — primary D.O burner (8M4) ignites, sluice unlocked for feeding`,
  );
  return null;
};

const burnPrimary: Stage = (inc, dt) => {
  const { incFlameFail, incOverTemp } = inc.sim.faults;
  if (inc.priBurner) {
    // The photocell also sees a waste-oil flame.
    if (incFlameFail && !inc.woBurner) return INC_FLAME_TRIPS.primary;
    if (!incOverTemp) inc.primaryTemp = lag(inc.primaryTemp, 950, 100, dt);
    if (inc.primaryTemp >= INC_DATA.priStop) inc.priBurner = false;
  } else if (inc.primaryTemp > 25 && !incOverTemp) {
    inc.primaryTemp = lag(inc.primaryTemp, 25, 180, dt);
    if (inc.primaryTemp <= INC_DATA.priRestart && inc.secondaryTemp >= INC_DATA.secStartTemp) inc.priBurner = true;
  }
  return null;
};

/** True if sludge would put out the flame. */
export const isTooColdForSludge = ({ primaryTemp }: Inc): boolean => primaryTemp < INC_DATA.woAdmitTemp - 20;

/** Whether the dosing pump delivers waste oil. */
const feedsOil = ({ feedRate, mode, sludgeFeed }: Inc): boolean => mode === 'MD1' && sludgeFeed && feedRate > 0;

const admitWasteOil: Stage = inc => {
  if (inc.woBurner || !feedsOil(inc)) return null;
  if (inc.primaryTemp >= INC_DATA.woAdmitTemp) {
    inc.woBurner = true;
    inc.atomizingAir = 1.6;
    inc.log(`Primary chamber ≥${INC_DATA.woAdmitTemp}°C — W.O admitted to the W.O burner, sludge feed running`);
  } else if (inc.priBurner && isTooColdForSludge(inc)) {
    return INC_FLAME_TRIPS.coldChamber;
  }
  return null;
};

const shutWasteOil: Stage = inc => {
  if (!inc.woBurner) return null;
  const { bilge } = inc.sim;
  const nothingLeft = !bilge.secured && bilge.sludgeLevel <= 0.05 && inc.woTankLevel <= INC_DATA.woTankLoLevel + 2;
  const withdrawn = !feedsOil(inc);
  if (!withdrawn && !nothingLeft) return null;
  inc.woBurner = false;
  inc.atomizingAir = 0;
  if (withdrawn) return null;
  inc.sludgeFeed = false;
  inc.log(
    'W.O burner OUT — the FO sludge tank and the W.O settling tank are both empty; the dosing pump (PU3) has nothing to spray. Secure the W.O feed.',
    'warn',
  );
  return null;
};

const burnWasteOil: Stage = (inc, dt) => {
  const air = inc.sim.faults.incLowAtomAir ? 0.6 : 1.6; // bar
  inc.atomizingAir = lag(inc.atomizingAir, inc.woBurner ? air : 0, 6, dt);
  if (!inc.woBurner) return null;
  if (inc.atomizingAir < INC_DATA.atomAirLoBar) {
    inc.atomAirLow = true; // keeps the alarm active after the trip has shut the burner
    return INC_FLAME_TRIPS.atomizingAir;
  }
  const heat = 0.35 + (1.15 * inc.feedRate) / 100;
  inc.secondaryTemp += (INC_DATA.woPidTarget - inc.secondaryTemp) * 0.02 * dt * heat;
  inc.secondaryTemp = clamp(inc.secondaryTemp, 25, 1200);
  return null;
};

const overheat: Stage = (inc, dt) => {
  if (inc.sim.faults.incOverTemp) {
    inc.primaryTemp = lag(inc.primaryTemp, 1100, 30, dt);
    inc.secondaryTemp = lag(inc.secondaryTemp, 1100, 30, dt);
  }
  const gas = 60 + 0.14 * (inc.primaryTemp + inc.secondaryTemp) + 0.7 * (55 - inc.damper);
  inc.exhaustTemp = lag(inc.exhaustTemp, gas, 60, dt);
  return null;
};

const checkTemperatures: Stage = inc => {
  if (inc.primaryTemp >= INC_DATA.priAlarm) return `Primary chamber temperature high (≥${INC_DATA.priAlarm}°C)`;
  if (inc.secondaryTemp >= INC_DATA.secAlarm) return `Secondary chamber temperature high (≥${INC_DATA.secAlarm}°C)`;
  return inc.exhaustTemp >= INC_DATA.exhAlarm ? `Exhaust gas temperature high (≥${INC_DATA.exhAlarm}°C)` : null;
};

/** Air pressures, draught and blower current while nothing burns. */
function updateAir(inc: Inc, dt: number): void {
  const { blowerOn } = inc;
  inc.combustionAir = lag(inc.combustionAir, blowerOn ? AIR : 0, 10, dt);
  inc.chamberNegPress = lag(inc.chamberNegPress, blowerOn ? draught(inc) : 0, 10, dt);
  inc.atomizingAir = lag(inc.atomizingAir, 0, 6, dt);
  inc.blowerAmps = lag(inc.blowerAmps, blowerOn ? RATED_AMPS : 0, 8, dt);
}

const cooldown: Stage = (inc, dt) => {
  inc.primaryTemp = lag(inc.primaryTemp, 25, 150, dt);
  inc.secondaryTemp = lag(inc.secondaryTemp, 25, 150, dt);
  inc.exhaustTemp = lag(inc.exhaustTemp, 25, 100, dt);
  updateAir(inc, dt);
  if (Math.max(inc.primaryTemp, inc.secondaryTemp) >= INC_DATA.ashDoorReleaseTemp) return null;
  inc.state = 'STOPPED';
  inc.blowerOn = false;
  inc.log(`Cooling program complete — blower stopped, ash door released (<${INC_DATA.ashDoorReleaseTemp}°C)`);
  return null;
};

const stopped: Stage = (inc, dt) => {
  const { ambientTemp } = inc.sim.misc;
  updateAir(inc, dt);
  inc.primaryTemp = lag(inc.primaryTemp, ambientTemp, 900, dt);
  inc.secondaryTemp = lag(inc.secondaryTemp, ambientTemp, 900, dt);
  inc.exhaustTemp = lag(inc.exhaustTemp, ambientTemp, 600, dt);
  return null;
};

export const STAGES: Readonly<Record<Inc['state'], Stage>> = {
  STOPPED: stopped,
  PREPURGE: prepurge,
  RUNNING: running,
  COOLDOWN: cooldown,
};

export function updateFlameSignal(inc: Inc, dt: number): void {
  const target = inc.woBurner ? 1 : inc.priBurner ? 0.75 : inc.secBurner ? 0.45 : 0;
  inc.flameSig = lag(inc.flameSig, target, 3, dt);
}
