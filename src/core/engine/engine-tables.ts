import type { FaultRow } from '../../plant/kit/tables';

export interface TelegraphOrder {
  readonly id: string;
  readonly label: string;
  readonly rpm: number; // a magnitude
  readonly dir: -1 | 0 | 1; // 1 ahead, -1 astern
}

/** The engine orders, in the order of the telegraph's buttons. */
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

/** Why the engine control system refuses a start, as the operator reads it. */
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

export const FAULTS: readonly FaultRow[] = [
  { id: 'loPumpTrip', label: 'Main LO pump trip (standby start delayed)', sys: 'LO' },
  { id: 'loFilterClog', label: 'LO auto filter clogging', sys: 'LO' },
  { id: 'thrustTemp', label: 'Thrust bearing overheating', sys: 'LO' },
  { id: 'mainBrgTemp', label: 'Main bearing #5 overheating', sys: 'LO' },
  { id: 'tcLoTankLow', label: 'T/C LO tank level low', sys: 'LO' },
  { id: 'sternSealLeak', label: 'Stern tube aft seal leak (head tank falling)', sys: 'LO' },
  { id: 'jcwPumpTrip', label: 'JCW pump trip', sys: 'JCW' },
  { id: 'jcwLeak', label: 'JCW system leakage', sys: 'JCW' },
  { id: 'jcwDeaerating', label: 'JCW de-aerating tank alarm (air/steam)', sys: 'JCW' },
  { id: 'ccwInverterTrip', label: 'ESS S.W. pump inverter trip (master pump)', sys: 'CCW' },
  { id: 'ccwEssFail', label: 'ESS controller (PLC) failure', sys: 'CCW' },
  { id: 'ccwLowDp', label: 'ESS S.W. pump low differential pressure (worn impeller)', sys: 'CCW' },
  { id: 'ccwSensorFail', label: 'ESS sea water inlet temp. transmitter (ESTT1) failure', sys: 'CCW' },
  { id: 'ccwOverload', label: 'ESS S.W. pump motor overload (by-pass DOL)', sys: 'CCW' },
  { id: 'foFilterClog', label: 'FO filter clogging', sys: 'FO' },
  { id: 'foHeaterFail', label: 'FO heater failure (viscosity rise)', sys: 'FO' },
  { id: 'foPumpTrip', label: 'FO circulating pump trip', sys: 'FO' },
  { id: 'foLeakHP', label: 'FO high-pressure pipe leakage', sys: 'FO' },
  { id: 'mgoHighHp', label: 'MGO chiller compressor high head pressure', sys: 'FO' },
  { id: 'mgoLowLp', label: 'MGO chiller compressor low suction pressure', sys: 'FO' },
  { id: 'mgoCompFail', label: 'MGO chiller compressor fails to start (electrical)', sys: 'FO' },
  { id: 'mgoOilFail', label: 'MGO chiller compressor oil differential pressure fault', sys: 'FO' },
  { id: 'mgoBrinePumpTrip', label: 'MGO chiller brine circulation pump trip', sys: 'FO' },
  { id: 'airCompFail', label: 'Main air compressor failure', sys: 'AIR' },
  { id: 'controlAirLeak', label: 'Control air line leakage', sys: 'AIR' },
  { id: 'airDryerClog', label: 'Control air dryer / filter clogged (changeover to fix)', sys: 'AIR' },
  { id: 'acF3Unit1', label: 'V375 No.1 cooling-water loss (air temp → 80 °C F3 trip)', sys: 'AIR' },
  { id: 'acF13Unit2', label: 'V375 No.2 crankcase oil leak (level → 9 L F13 trip)', sys: 'AIR' },
  { id: 'acDrainStick', label: 'V375 No.1 drain solenoid Y1 stuck open (carry-over)', sys: 'AIR' },
  { id: 'acLeadFail', label: 'Lead air compressor fails to start (lag covers)', sys: 'AIR' },
  { id: 'coolerFouling', label: 'Scavenge air cooler fouling', sys: 'SCAV' },
  { id: 'scavFire', label: 'Scavenge box fire — cyl. 4', sys: 'SCAV' },
  { id: 'wmcLevel', label: 'Water mist catcher level high', sys: 'SCAV' },
  { id: 'exhValveLeak', label: 'Exhaust valve leaking — cyl. 3', sys: 'CYL' },
  { id: 'fuelValveStick', label: 'Fuel valve sticking — cyl. 7', sys: 'CYL' },
  { id: 'lubricatorFail', label: 'Cylinder lubricator failure — cyl. 6', sys: 'CYL' },
  { id: 'oilMist', label: 'Oil mist in crankcase — cyl. 6', sys: 'SAFETY' },
  { id: 'pistonNoFlow', label: 'Piston cooling no-flow — cyl. 2', sys: 'LO' },
  { id: 'hpsLeak', label: 'HPS double-wall pipe leakage', sys: 'HPS' },
  { id: 'hpsPumpFail', label: 'HPS pump failure (pressure drop)', sys: 'HPS' },
  { id: 'hpsFilterFail', label: 'HPS auto filter failure', sys: 'HPS' },
  { id: 'tcSurge', label: 'Turbocharger surging (T/C 2)', sys: 'EXH' },
  { id: 'omdFail', label: 'Oil mist detector failure', sys: 'SAFETY' },
  { id: 'axialVib', label: 'Axial vibration damper failure', sys: 'SAFETY' },
  { id: 'earthFault', label: 'Earth failure on 24V system', sys: 'ECS' },
  { id: 'ecsTachoFail', label: 'Tacho system A failure (B carries the crank angle)', sys: 'ECS' },
  { id: 'ecsEcuFail', label: 'ECU A failure (ECU B takes over — nothing stops)', sys: 'ECS' },
  { id: 'ecsEcuBothFail', label: 'ECU A + B BOTH lost — no governor, engine stops', sys: 'ECS' },
  { id: 'ecsCcuFail', label: 'CCU 5 dead — cylinder 5 cut out by the ECS', sys: 'ECS' },
  { id: 'ecsNetFail', label: 'Control network ring A broken (alarm only)', sys: 'ECS' },
  { id: 'governorHunt', label: 'Speed control hunting', sys: 'ECS' },
  { id: 'easPanelFault', label: 'EAS cabin panel dead (watch call not delivered)', sys: 'SAFETY' },
];
