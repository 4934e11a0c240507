export const newStation = () => ({
  door: false, // cabinet open: the release alarm sounds
  ventStopped: false,
  damperClosed: false,
  pilotOpen: false,
  valve1: false,
  valve2: false,
  delayTimer: 0, // s until the discharge
  discharging: false, // the delay is running
  discharged: false,
});

export type ReleaseStation = ReturnType<typeof newStation>;

export const newErStation = () => ({
  ...newStation(),
  station: null as 'fcs' | 'room' | null, // which of the two cabinets was opened
  mustered: false,
  foStopped: false,
  doorsClosed: false,
});

export const newHoldStation = () => ({
  ...newStation(),
  num: 6,
  loading: 'HALF' as HoldLoading,
  step: 1, // 2 once the cabinet of the control cylinders is open
  loadingValveSet: false,
  evacConfirmed: false,
  hatchesClosed: false,
  threeWaySet: false,
});

export const newFire = () => ({
  active: false, // until the reset, even when the flame is out
  intensity: 0, // %
  heat: 0, // % left in the steel
  conc: 0, // % of CO2 by volume in the engine room
  flood: 0, // s of discharge still to come
  extinguished: false,
  reignitions: 0,
  detAddr: null as string | null, // address of the detector that sees it
  _outLogged: false, // the end of the fire has been logged
});

export type SmallSpace = 'purifier' | 'ecr' | 'hvswbd';
export type HoldLoading = 'EMPTY' | 'QUARTER' | 'HALF' | 'FULL';
