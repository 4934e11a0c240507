/** Shutdowns of the scrubber: software limits while it starts and runs, and higher, hardwired limits at all times. */
import type { Scrubber } from './scrubber';
import { SCR_DATA, SCR_PRESSURE_TRIPS } from './scrubber-tables';
import { countRunningPumps } from './scrubber-water';

type Cause = readonly [applies: (scrubber: Scrubber) => boolean, reason: string];

const SOFTWARE: readonly Cause[] = [
  [
    s => s.mode === 'RUNNING' && s.swPress < SCR_DATA.pressLoLo && s.swFlow > 100 && countRunningPumps(s) > 0,
    'Scrubbing water supply pressure LOW LOW 1.0 bar — N01/1-PT-01',
  ],
  [
    s => s.exhOutT > SCR_DATA.exhOutHiHi,
    `Exhaust gas outlet temperature HIGH HIGH ${SCR_DATA.exhOutHiHi} °C — N01/1-TT-02`,
  ],
  [s => s.quenchP > SCR_DATA.quenchPHiHi, SCR_PRESSURE_TRIPS.quenchPHiHi],
  [s => s.level > 80, 'Scrubber water level HIGH HIGH — N01/1-LS-01'],
];

const HARDWIRED: readonly Cause[] = [
  [s => s.level > 90, 'Scrubber water level HIGH HIGH — N01/1-LS-02 hardwired'],
  [
    s => s.exhOutT > SCR_DATA.exhOutSafety,
    `Scrubber temperature ${SCR_DATA.exhOutSafety} °C — 15N01/1-TS-01 hardwired`,
  ],
  [s => s.quenchP > SCR_DATA.quenchPSafety, SCR_PRESSURE_TRIPS.quenchPSafety],
];

function shutDownFor(scrubber: Scrubber, causes: readonly Cause[], hardwired: boolean): void {
  for (const [applies, reason] of causes) {
    if (scrubber.shutdown) return;
    if (applies(scrubber)) scrubber.doShutdown(reason, hardwired);
  }
}

/** Also active in STANDBY, so that an automatic start does not have to check the air pressure. */
export function guardInstrumentAir(scrubber: Scrubber): void {
  if (scrubber.instrAir >= SCR_DATA.airLoLo || (scrubber.mode === 'STOPPED' && !scrubber.standby)) return;
  scrubber.doShutdown(`Instrument air pressure LOW LOW (< ${SCR_DATA.airLoLo} bar) — F08/1-PS-01`);
}

export function obeyEmergencyStop(scrubber: Scrubber): void {
  if (scrubber.emergencyStop) scrubber.doShutdown('EMERGENCY STOP pushbutton', true);
}

export function guardWaterSupply(scrubber: Scrubber): void {
  if (scrubber.mode !== 'RUNNING' || countRunningPumps(scrubber) > 0) return;
  scrubber.doShutdown('All scrubbing water pumps lost (alarm list note 1)');
}

export function protect(scrubber: Scrubber): void {
  if (scrubber.mode === 'STARTING' || scrubber.mode === 'RUNNING') shutDownFor(scrubber, SOFTWARE, false);
  shutDownFor(scrubber, HARDWIRED, true);
}
