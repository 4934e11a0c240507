interface TelegraphOrder {
  readonly id: string;
  readonly label: string;
  readonly rpm: number; // without sign
  readonly dir: -1 | 0 | 1; // 1 ahead, -1 astern
}

/** Engine orders, in the order of the telegraph's buttons. */
export const TELEGRAPH: readonly TelegraphOrder[] = [
  { id: 'NAV_FULL', label: 'NAV. FULL', rpm: 84, dir: 1 },
  { id: 'FULL_AH', label: 'FULL AHEAD', rpm: 56, dir: 1 },
  { id: 'HALF_AH', label: 'HALF AHEAD', rpm: 45, dir: 1 },
  { id: 'SLOW_AH', label: 'SLOW AHEAD', rpm: 35, dir: 1 },
  { id: 'DSLOW_AH', label: 'DEAD SLOW AHEAD', rpm: 25, dir: 1 },
  { id: 'STOP', label: 'STOP', rpm: 0, dir: 0 },
  { id: 'DSLOW_AS', label: 'DEAD SLOW ASTERN', rpm: 25, dir: -1 },
  { id: 'SLOW_AS', label: 'SLOW ASTERN', rpm: 35, dir: -1 },
  { id: 'HALF_AS', label: 'HALF ASTERN', rpm: 45, dir: -1 },
  { id: 'FULL_AS', label: 'FULL ASTERN', rpm: 56, dir: -1 },
];

/** Reasons for which the engine control system refuses a start, as the operator reads them. */
export const INTERLOCKS = [
  { id: 'turningGear', text: 'Turning gear engaged' },
  { id: 'mainStartValve', text: 'Main starting valve blocked (locking plate down)' },
  { id: 'startAir', text: 'Starting air pressure low (< 12 bar)' },
  { id: 'controlAir', text: 'Control / safety air pressure low' },
  { id: 'hpsPressure', text: 'Hydraulic power supply pressure low' },
  { id: 'loPressure', text: 'Main lub. oil pressure low' },
  { id: 'shutdown', text: 'Shutdown active — not reset' },
  { id: 'emergencyStop', text: 'Emergency stop activated' },
  { id: 'fwe', text: 'Finished With Engine — no control' },
  { id: 'auxBlowers', text: 'Auxiliary blowers not available' },
  { id: 'ecsDead', text: 'ECS not available — both engine control units lost' },
] as const;
export type Interlock = (typeof INTERLOCKS)[number]['id'];
export const interlockText = (id: string): string => INTERLOCKS.find(one => one.id === id)?.text ?? id;
