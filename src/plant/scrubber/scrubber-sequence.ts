/** Start, stop and stand-by of the scrubber. Water flows before gas is let in, and the gas is shut off before the water. */
import type { Scrubber } from './scrubber';
import { anyEngineRuns, uptakeRuns } from './scrubber-engines';
import { SCR_DAMPERS, SCR_DATA } from './scrubber-tables';

const WATER_TIMEOUT = 90; // s
const RUN_ON = 20; // s that the scrubber keeps running without an engine; 5 minutes on board
const STEAM_WASH = 0.35 * SCR_DATA.steamTime; // s; the full time on board

/** A blackout stops the scrubber without latching a shutdown, so that it restarts by itself in STANDBY. */
export function stopInBlackout(scrubber: Scrubber): void {
  if (scrubber.sim.plant.busLive) return;
  for (const pump of scrubber.pumps) pump.on = false;
  if (scrubber.mode === 'STOPPED' || scrubber.mode === 'STANDBY') return;
  endSequence(scrubber);
  scrubber.closeOff();
  scrubber.log('EGC blackout — system passively stopped, dampers to bypass, water valves shut', 'alarm');
}

function endSequence(scrubber: Scrubber): void {
  scrubber.mode = scrubber.standby ? 'STANDBY' : 'STOPPED';
  scrubber.seq = '';
}

function enter(scrubber: Scrubber, seq: Scrubber['seq'], line: string): void {
  scrubber.seq = seq;
  scrubber.seqTimer = 0;
  scrubber.log(line);
}

/** The steps of the sequence. Each is called in every simulation step until it enters the next one. */
const STEPS: Record<Exclude<Scrubber['seq'], ''>, (scrubber: Scrubber) => void> = {
  'OPEN WATER INLET': s => {
    s.sv09 = s.sv01 = true;
    if (s.seqTimer <= 4) return;
    for (let i = 0; i < 3; i++) if (!s.pumps[i].fault) s.pumps[i].on = true;
    const line = `EGC sequence: scrubbing water pumps starting, pressure control to ${s.pressSet.toFixed(1)} barg`;
    enter(s, 'SW PUMPS RUNNING', line);
  },
  'SW PUMPS RUNNING': s => {
    if (s.swFlow > SCR_DATA.flowLo && s.swPress > SCR_DATA.pressLo) {
      const line = 'EGC sequence: water established — request exhaust gas, dampers to scrubber';
      enter(s, 'REQUEST EXHAUST GAS', line);
    } else if (s.seqTimer > WATER_TIMEOUT) {
      s.doShutdown('Start failure — water not established');
    }
  },
  'REQUEST EXHAUST GAS': s => {
    if (s.seqTimer <= 6) return;
    s.mode = 'RUNNING';
    s.seq = '';
    s.log('EGC RUNNING — exhaust gas through the scrubber');
  },
  'CLOSE DAMPERS': s => {
    for (const { id } of SCR_DAMPERS) s.damper[id] = false;
    if (s.seqTimer > 4) enter(s, 'COOLDOWN', 'EGC stop: cooldown — water keeps circulating while the tower cools');
  },
  COOLDOWN: s => {
    if (s.seqTimer <= 12 && s.exhOutT >= 45) return;
    s.sv08 = true;
    enter(s, 'STEAM', 'EGC stop: demister steam wash — N01/1-SV-08 open (45 s)');
  },
  STEAM: s => {
    if (s.seqTimer <= STEAM_WASH) return;
    s.sv08 = false;
    s.sv07 = true;
    enter(s, 'FLUSH', 'EGC stop: demister sea water flush — N01/1-SV-07 open');
  },
  FLUSH: s => {
    if (s.seqTimer <= 10) return;
    s.sv07 = s.sv09 = false;
    for (const pump of s.pumps) pump.on = false;
    enter(s, 'DRAIN', 'EGC stop: water stopped, spray valves closed, sump draining');
  },
  DRAIN: s => {
    if (s.seqTimer <= 15 && s.level >= 3) return;
    endSequence(s);
    s.log(s.standby ? 'EGC STOPPED — armed in STANDBY' : 'EGC STOPPED');
  },
};

export function runSequence(scrubber: Scrubber, dt: number): void {
  scrubber.seqTimer += dt;
  if (scrubber.seq && (scrubber.mode === 'STARTING' || scrubber.mode === 'STOPPING')) STEPS[scrubber.seq](scrubber);
}

/** While the scrubber takes gas, the damper of each running engine is open to it. */
export function setDampers(scrubber: Scrubber): void {
  const { sim, mode, seq, shutdown } = scrubber;
  const takesGas = mode === 'RUNNING' || (mode === 'STARTING' && seq === 'REQUEST EXHAUST GAS');
  if (!takesGas || shutdown || !sim.plant.busLive) return;
  for (let i = 0; i < SCR_DAMPERS.length; i++) scrubber.damper[SCR_DAMPERS[i].id] = uptakeRuns(sim, i);
}

/** In STANDBY the plant starts with the first engine and stops some time after the last. */
export function runStandby(scrubber: Scrubber, dt: number): void {
  if (!scrubber.standby) return;
  const engines = anyEngineRuns(scrubber.sim);
  if (scrubber.mode === 'STANDBY' && engines && scrubber.sim.plant.busLive) {
    scrubber.log('STANDBY: engine running signal received — auto starting EGC');
    scrubber.mode = 'STARTING';
    scrubber.seq = 'OPEN WATER INLET';
    scrubber.seqTimer = 0;
  }
  if (scrubber.mode !== 'RUNNING') return;
  scrubber._runOn = engines ? 0 : scrubber._runOn + dt;
  if (scrubber._runOn <= RUN_ON) return;
  scrubber._runOn = 0;
  scrubber.log('STANDBY: engines stopped — 5 min run-on elapsed, auto stopping EGC');
  scrubber.mode = 'STOPPING';
  scrubber.seq = 'CLOSE DAMPERS';
  scrubber.seqTimer = 0;
}
