/**
 * Nameplates, limits and load curves of the four main generator sets and of their synchronising gear.
 * Where the figures come from: docs/model.md, "Generating plant".
 */
export const DG_DATA = {
  count: 4,
  engine: 'DOOSAN-MAN 8L32/40',
  genModel: 'HYUNDAI HSJ7811-10P',
  cylinders: 8,
  kva: 5120,
  kw: 3840,
  voltage: 6600,
  freq: 60, // Hz
  rpm: 720,
  droopHz: 2.1, // Hz from no load to full load, from the shop test
  overspeedRpm: 828,
  loAlarm: 2.8, // bar
  loTrip: 2.5, // bar
  htAlarm: 95, // °C, where the engine begins to ask for less load
  htTrip: 98, // °C
  windingAlarm: 150, // °C
  tcNMax: 26300, // rpm
  tcOverspeedPct: 0.97, // share of tcNMax
  tcLoAlarm: 1.2, // bar
  tcLoReduction: 1.0, // bar; a turbocharger short of oil asks for less load, it never stops the engine
  omdAlarmPct: 25, // % opacity
  preheatTarget: 60, // °C
  preheatLoAlarm: 50, // °C
  loInletAlarm: 70, // °C
  nozzleAlarm: 80, // °C
  foDpAlarm: 1.5, // bar
  loDpAlarm: 1.2, // bar
  startAirMin: 15, // bar
  geFoStartBar: 2.0, // bar
  geFoStartTemp: 100, // °C
} as const;

/** Inside this window the check-synchronising relay lets the bus tie join two live sections. */
export const TIE_SYNC = { dHz: 0.1, dPh: 20, dV: 400 } as const; // Hz, degrees, V

/** Degrees of needle a second for each hertz of slip: a third of the true drift, so that an eye can follow it. */
export const SCOPE_GEAR = 120;
export const SYNC_SLIP = 0.12; // Hz that the incoming machine runs fast, so that it takes load at once
export const SYNC_TRIM_RATE = 0.06; // Hz a second of governor travel
export const CLOSE_LEAD = 0.35; // s of needle travel by which the order runs ahead of twelve o'clock

export const DG_FIRING_ORDER = [1, 4, 7, 6, 8, 5, 2, 3] as const;
