/** Jacket water and the three main cooling sea-water pumps: the records of the two systems. */
export const newJacketWater = () => ({
  pump1: true,
  pump2: false,
  preheater: false,
  pressure: 0, // bar
  dp: 0, // bar across the engine
  inletTemp: 20, // °C
  outletTemp: 20, // °C
  jInlet: true,
  jOutlet: true,
  deaerInlet: true,
  fwgInlet: true,
  fwgOutlet: true,
  preheatInlet: true,
  preheatPump: false,
  expMakeup: true,
  tc3wayAuto: true,
  tc3wayPos: 55, // %
});
export type JacketWater = ReturnType<typeof newJacketWater>;

const seaWaterPump = (running: boolean) => ({
  running,
  hz: 0,
  kw: 0,
  tripped: false,
  hours: 0,
  standbyAuto: true,
  opStop: false,
});

export const newSeaWater = () => ({
  mode: 'ESS' as 'ESS' | 'MANUAL' | 'BYPASS',
  master: 0,
  manualHz: 45,
  essFail: false,
  pumps: [seaWaterPump(true), seaWaterPump(false), seaWaterPump(false)],
  pressure: 3.0, // bar
});
export type SeaWater = ReturnType<typeof newSeaWater>;
