/** Main lubricating oil, cylinder oil and stern-tube oil: the records of the three systems. */
export const newLubOil = () => ({
  pump1: true,
  pump2: false,
  pressure: 0, // bar at the engine
  tcPressure: 0, // bar at the turbochargers
  inletTemp: 32, // °C
  outletTemp: 32, // °C
  thrustSegTemp: 32, // °C
  filterDp: 0.2, // bar
  filterMode: 'AUTO' as 'AUTO' | 'BYPASS',
  autoDp: 0.2, // bar
  bypassDp: 0.2, // bar
  autoFouling: 0, // 0 clean, 100 blocked
  valves: { lm003: true, lm004: true, lm006: true, lm007: true, lm009: true, lm010: false, lm101: true, lm102: false },
  loTemp3way: 55, // % of the flow through the cooler
});
export type LubOil = ReturnType<typeof newLubOil>;

export const newCylinderOil = () => ({
  temp: 40, // °C
  flow: 0,
  level: 2.9, // m³ in the service tank
  heater: true,
  storLevel: 78, // % of the storage tanks
  filling: false,
  outletV: true,
  transferV: true,
});
export type CylinderOil = ReturnType<typeof newCylinderOil>;

export const newSternTube = () => ({
  headTank: 200, // L
  fwdSealTank: 100, // L
  coolerTemp: 40, // °C
  aftBrgTemp: 40, // °C
  stlo1: false,
  stlo2: false,
  transferPump: false, // derived from the two above
  fwd1: true,
  fwd2: false,
  fwdSealPump: true, // derived from the two above
  fwdSealPress: 2.0, // bar
  fwdBrgTemp: 40, // °C
  drainTank: 22,
  headOutV: true,
  tpDisV: true,
  coolerV: true,
  fwdSealV: true,
});
export type SternTube = ReturnType<typeof newSternTube>;
