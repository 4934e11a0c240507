import type { Channel, FaultRow } from '../kit/tables';

export const SCR_DATA = {
  model: 'Wärtsilä R-EZu 55 MW open loop',
  ratioSECA: 4.3, // SO2 ppm per CO2 %, inside an emission control area
  ratioGlobal: 21.7, // the same outside
  designFlow: 2475, // m³/h, three pumps
  pumpFlow: 825, // m³/h, one pump at full speed
  pumpKw: 285, // kW
  pressMin: 2.0, // bar
  pressLo: 1.5, // bar
  pressLoLo: 1.0, // bar
  flowLo: 1200, // m³/h
  exhOutHi: 65, // °C
  exhOutHiHi: 80, // °C
  exhOutSafety: 90, // °C
  quenchPHi: 250, // mmWG
  quenchPHiHi: 300, // mmWG
  quenchPSafety: 350, // mmWG
  quenchTHi: 400, // °C
  airLoLo: 5.5, // bar
  phLoLo: 2.7,
  turbHi: 25, // FNU
  turbHiHi: 30, // FNU
  pahHi: 46.5, // µg/L
  pahHiHi: 92.9, // µg/L
  steamTime: 45, // s
  sootTime: 15, // s
  maxExh: 118.3, // kg/s
} as const;

export const SCR_DAMPERS = [
  { id: 'me', tag: 'V06/1-2', en: 'MAIN ENGINE', my: 'Main Engine' },
  { id: 'dg1', tag: 'V06/3', en: 'AUX ENGINE 1', my: 'Aux Engine ၁' },
  { id: 'dg2', tag: 'V06/4', en: 'AUX ENGINE 2', my: 'Aux Engine ၂' },
  { id: 'dg3', tag: 'V06/5', en: 'AUX ENGINE 3', my: 'Aux Engine ၃' },
  { id: 'dg4', tag: 'V06/6', en: 'AUX ENGINE 4', my: 'Aux Engine ၄' },
] as const;
export type DamperId = (typeof SCR_DAMPERS)[number]['id'];

export const SCR_CHANNELS: readonly Channel[] = [];

export const SCR_FAULTS: readonly FaultRow[] = [
  { id: 'scrPumpTrip', label: 'Scrubbing water pump 1 starter fault', sys: 'SCR' },
  { id: 'scrDemisterFoul', label: 'Demister fouling (soot) — pressure drop rising', sys: 'SCR' },
  { id: 'scrFuelS', label: 'Bunker sulphur above design (4.0 %S)', sys: 'SCR' },
  { id: 'scrSwLeak', label: 'Scrubbing water supply line leak', sys: 'SCR' },
  { id: 'scrPhSensor', label: 'Wash water pH electrode failure', sys: 'SCR' },
  { id: 'scrAirLoss', label: 'Instrument air compressor failure', sys: 'SCR' },
  { id: 'scrDrainBlock', label: 'Scrubber sump drain blocked', sys: 'SCR' },
  { id: 'scrTurbidity', label: 'Heavy soot carry-over (turbidity/PAH rising)', sys: 'SCR' },
  { id: 'scrSealFan', label: 'Sealing air fan N21/2-FN-01 starter fault (AE group)', sys: 'SCR' },
];
