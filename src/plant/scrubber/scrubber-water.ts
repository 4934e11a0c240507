/** Scrubbing water, instrument air and sealing air. Three pumps deliver the design flow, the fourth is on stand-by. */
import { clamp, lag } from '../../base/maths';
import { seaChestOpen } from '../cool/cool-sea-water';
import type { Scrubber } from './scrubber';
import { SCR_DAMPERS, SCR_DATA } from './scrubber-tables';

const STANDBY_PUMP = 3; // index in `pumps`
const DUTY_PUMPS = 3;
const CUT_IN = 6; // s until the stand-by pump starts
const FULL_SPEED_P = 3.6; // bar, three pumps at full speed

export function countRunningPumps({ pumps }: Scrubber): number {
  let n = 0;
  for (const pump of pumps) if (pump.on) n++;
  return n;
}

export function updateInstrumentAir(scrubber: Scrubber, dt: number): void {
  const lost = scrubber.sim.faults.scrAirLoss;
  scrubber.instrAir = lag(scrubber.instrAir, lost ? 3.5 : 7.2, lost ? 60 : 30, dt);
}

/** The fault stops one pump only. Otherwise it would also stop the stand-by pump. */
export function failPumpStarter(scrubber: Scrubber): void {
  const { pumps, sim } = scrubber;
  if (!sim.faults.scrPumpTrip) {
    for (const pump of pumps) pump.fault = false;
    return;
  }
  let first = -1;
  for (let i = pumps.length - 1; i >= 0; i--) {
    if (pumps[i].fault) return;
    if (pumps[i].on) first = i;
  }
  if (first < 0) return;
  pumps[first].on = false;
  pumps[first].fault = true;
  const no = first + 1;
  scrubber.log(`P01/${no}-P-01 scrubbing water pump ${no} — STARTER FAULT, pump lost`, 'alarm');
}

export function callStandbyPump(scrubber: Scrubber, dt: number): void {
  const spare = scrubber.pumps[STANDBY_PUMP];
  const ready = (scrubber.mode === 'STARTING' || scrubber.mode === 'RUNNING') && !spare.on && !spare.fault;
  const short = countRunningPumps(scrubber) < DUTY_PUMPS;
  if (ready && short) scrubber._stbTimer ??= CUT_IN;
  else if (!short) scrubber._stbTimer = null;
  if (scrubber._stbTimer === null) return;
  scrubber._stbTimer -= dt;
  if (scrubber._stbTimer > 0) return;
  scrubber._stbTimer = null;
  if (!ready) return;
  spare.on = true;
  scrubber.log('Standby pump P01/4-P-01 cut in automatically (4 × 33% configuration)');
}

/** Number of pumps that run some seconds after one has been stopped, with the stand-by pump if that has started. */
export function pumpsAfterStop({ pumps }: Scrubber, stopped: number): number {
  const left = pumps.filter(({ on }, i) => on && i !== stopped).length;
  const spare = pumps[STANDBY_PUMP];
  const cutsIn = left < DUTY_PUMPS && !spare.fault && (!spare.on || stopped === STANDBY_PUMP);
  return left + Number(cutsIn);
}

/** Whether the pressure controller drives the pumps that are switched on. */
export const pumpsDriven = ({ mode, seq }: Scrubber): boolean =>
  mode === 'STARTING' || mode === 'RUNNING' || (mode === 'STOPPING' && seq !== 'DRAIN');

/** Whether the pumps run and can draw sea water. */
export const pumpsMoveWater = (scrubber: Scrubber): boolean =>
  pumpsDriven(scrubber) && countRunningPumps(scrubber) > 0 && seaChestOpen(scrubber.sim.cool);

/** Pressure of so many running pumps at full speed, bar. */
const fullHead = (running: number): number => FULL_SPEED_P * Math.sqrt(running / DUTY_PUMPS);
const leakLoss = ({ sim }: Scrubber): number => (sim.faults.scrSwLeak ? 0.9 : 0); // bar

/** Flow to the tower, m³/h, from so many running pumps at a speed from 0 to 1. */
function delivers(scrubber: Scrubber, running: number, speed: number): number {
  const passes = (scrubber.sv01 ? 1 : 0.72) * (scrubber.sim.faults.scrSwLeak ? 0.62 : 1);
  return scrubber.sv09 ? running * SCR_DATA.pumpFlow * speed * passes : 0;
}

/** Flow to the tower, m³/h, once the controller has reached its set point or the pumps their full speed. */
export function settledFlow(scrubber: Scrubber, running: number): number {
  const speed = running ? (scrubber.pressSet + leakLoss(scrubber)) / fullHead(running) : 0;
  return delivers(scrubber, running, clamp(speed, 0, 1));
}

export function controlPressure(scrubber: Scrubber, dt: number): void {
  const running = countRunningPumps(scrubber);
  const pumping = pumpsMoveWater(scrubber);
  scrubber.vsd = pumping
    ? clamp(scrubber.vsd + (scrubber.pressSet - scrubber.swPress) * 0.1 * dt, 0.25, 1)
    : lag(scrubber.vsd, 0, 3, dt);
  const head = scrubber.vsd * fullHead(running) - leakLoss(scrubber);
  scrubber.swPress = lag(scrubber.swPress, pumping ? Math.max(0, head) : 0, 5, dt);
  scrubber.swFlow = lag(scrubber.swFlow, delivers(scrubber, running, scrubber.vsd), 6, dt);
}

export function fillSump(scrubber: Scrubber, dt: number): void {
  const wet = scrubber.swFlow > 100;
  if (scrubber.sim.faults.scrDrainBlock) {
    if (wet) scrubber.level = lag(scrubber.level, 95, 60, dt);
  } else {
    const target = wet ? 16 + (8 * scrubber.swFlow) / SCR_DATA.designFlow : 0;
    scrubber.level = lag(scrubber.level, target, 20, dt);
  }
}

export function supplySealingAir(scrubber: Scrubber, dt: number): void {
  const { fan1, fan2, sim } = scrubber;
  runFans(scrubber, fan1, 1);
  runFans(scrubber, fan2, 2);
  const sealed = sim.plant.busLive && (fan1.duty || fan1.standby) && (fan2.duty || fan2.standby);
  scrubber.sealAirP = lag(scrubber.sealAirP, sealed ? 2600 : 900, 20, dt);
}

function runFans(scrubber: Scrubber, fans: Scrubber['fan1'], no: number): void {
  if (scrubber.sim.faults.scrSealFan) {
    fans.fault = true;
  } else if (fans.fault) {
    fans.fault = fans.standby = false;
    fans.duty = true;
    scrubber.log(`Sealing air fan N21/${no}-FN-01 starter repaired — duty machine back in service, standby stopped`);
  }
  if (!fans.fault || !fans.duty) return;
  fans.duty = false;
  fans.standby = true;
  scrubber.log(`Sealing air fan N21/${no}-FN-01 starter fault — standby fan cut in`, 'alarm');
}

export function runTimers(scrubber: Scrubber, dt: number): void {
  const { sootFlush } = scrubber;
  for (const { id } of SCR_DAMPERS) if (sootFlush[id] > 0) sootFlush[id] = Math.max(0, sootFlush[id] - dt);
  if (!scrubber.sv08 || scrubber.mode === 'STOPPING') return; // the stop sequence times its own steam wash
  scrubber.steamTimer -= dt;
  if (scrubber.steamTimer > 0) return;
  scrubber.sv08 = false;
  scrubber.log('Demister steam cleaning finished (45 s timer)');
}
