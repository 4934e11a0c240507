/** An air compressor: one form of record for all seven machines. */
export type CompressorState = 'OFF' | 'OFFLOAD_START' | 'LOADED' | 'UNLOADED_RUN' | 'STOP_DELAY' | 'TRIPPED';

export type CompressorSelector = 'AUTO' | 'MANUAL' | 'OFF';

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
  sel: 'AUTO' as CompressorSelector,
  discV: true,
  _discTripT: 0, // s
  _manualOverLogged: false,
  cutIn: 26, // bar
  cutOut: 30, // bar
  safetyLift: false, // the safety valve of the machine's own reservoir lifts
});
export type AirUnit = ReturnType<typeof mkAirUnit>;
