import { ENGINE } from '../../plant/kit/engine';

/** State of the main engine: at rest, running, or in one of its sequences. */
export type EngineRunState =
  'FWE' | 'STANDBY' | 'SLOWTURN' | 'AIRRUN' | 'STARTING' | 'RUNNING' | 'STOPPING' | 'SHUTDOWN' | 'REVERSING';

export interface Shutdown {
  code: string;
  text: string;
  cancellable: boolean;
}

export interface Slowdown {
  code: string;
  text: string;
  cancellable?: boolean;
  readyToReset?: boolean;
}

export const newHydraulics = () => ({
  elPump1: false,
  elPump2: false,
  pressure: 0, // bar
  engineDriven: 0, // share of their full flow that the engine-driven pumps deliver
  railSet: 225, // bar, follows the load
});

export const newScavengeAir = () => ({
  auxBlower1: false,
  auxBlower2: false,
  auxBlower3: false,
  blowersAuto: true,
  blowerRunning: false,
  pressure: 0, // bar
  receiverTemp: 25, // °C
  coolerDp: 0.05, // bar
  backPressure: 0, // mmWC
});

export const newMisc = () => ({
  axialVibration: 0.5, // mm peak to peak
  earthResistance: 400, // kΩ
  seaWaterTemp: 28, // °C
  ambientTemp: 32, // °C
});

export const newTurbochargers = () =>
  Array.from({ length: ENGINE.turbochargers }, () => ({ rpm: 0, exhInTemp: 30, exhOutTemp: 30, loOutTemp: 35 })); // °C

/** °C by which the exhaust of each cylinder is hotter or cooler than the mean: no two burn alike. */
const TRIM = [3, -4, 6, -2, 5, -6, 2, -3, 4] as const;

export const newCylinders = () =>
  TRIM.map(trim => ({
    exhTemp: 30, // °C
    exhDev: 0, // °C from the mean
    pmax: 0, // bar
    pcomp: 0, // bar
    jcwOutTemp: 20, // °C
    pistonOilTemp: 32, // °C
    pistonNoFlow: false,
    mainBrgTemp: 32, // °C
    crankpinBrgTemp: 32, // °C
    crossheadBrgTemp: 32, // °C
    scavBoxTemp: 28, // °C
    oilMist: false,
    lubricatorFail: false,
    cutOut: false,
    warmUp: 0, // s of firing left until its exhaust can be compared again after a cut-out
    trim: trim as number,
  }));
export type Cylinder = ReturnType<typeof newCylinders>[number];
