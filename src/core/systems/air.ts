/** Starting, control and service air: the records of the plant. */
export type CompressorState = 'OFF' | 'OFFLOAD_START' | 'LOADED' | 'UNLOADED_RUN' | 'STOP_DELAY' | 'TRIPPED';

export const mkAirUnit = () => ({
  state: 'OFF' as CompressorState,
  stateT: 0, // s
  runHours: 0,
  p1: 0, // bar between the stages
  p2: 0, // bar after the last stage
  airTemp: 38, // °C
  oil: 10.0, // L in the crankcase
  draining: false,
  drainT: 0, // s
  waterValve: false,
  tripReason: null as string | null,
  _tempTripT: 0, // s
  _oilTripT: 0, // s
  sel: 'AUTO' as 'AUTO' | 'MANUAL' | 'OFF',
  discV: true,
  _discTripT: 0, // s
  cutIn: 26, // bar
  cutOut: 30, // bar
});
export type AirUnit = ReturnType<typeof mkAirUnit>;

const receiver = (name: string) => ({ name, size: 16, p: 30, iso: true, drain: false, safetyLift: false }); // m³, bar

export const newAir = () => ({
  startAirPressure: 30, // bar
  controlAir: 7.0, // bar
  safetyAir: 7.0, // bar
  compressorAuto: true,
  leadIdx: 0,
  cutOut: 30.0, // bar
  dutyCutIn: 26.0, // bar
  topCutIn: 28.0, // bar
  topCutOut: 30.0, // bar
  units: [mkAirUnit(), mkAirUnit(), mkAirUnit()],
  compressor1: false,
  compressor2: false,
  compressor3: false,
  topping: mkAirUnit(),
  recv: [receiver('NO.1'), receiver('NO.2')],
  crossV: true,
  red308: true,
  red307: true,
  ctrlComp: { ...mkAirUnit(), ctrlRecP: 8.0 }, // bar
  svcComp: { ...mkAirUnit(), svcRecP: 8.0 }, // bar
  emcyComp: { ...mkAirUnit(), emcyRecP: 30.0 }, // bar
  emcyXover: false,
  hdrVol: 1.5, // m³
  emcyXoverFlow: 0, // bar·m³/s
  ctrl: {
    activeTower: 'A' as 'A' | 'B',
    filter: 'A' as 'A' | 'B',
    dryerDp: 0.15, // bar
    dewPoint: -40, // °C
    clogTower: null as 'A' | 'B' | null,
    healthy: true,
  },
  ctrlAirHealthy: true,
});
export type Air = ReturnType<typeof newAir>;
