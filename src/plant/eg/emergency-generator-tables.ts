import type { Simulation } from '../../core/simulation';
import type { Channel, FaultRow, ShipSystem } from '../kit/tables';

/** Emergency generator: nameplate, set points and alarm limits, from the maker's sheets and the switchboard drawings. */
export const EG_DATA = {
  kw: 300, // kW
  kva: 375, // kVA
  voltage: 450, // V
  rpm: 1800, // rpm
  voltSet: 440, // V
  hzSet: 60, // Hz
  rpmSet: 1800, // rpm
  ufKnee: 58, // Hz
  vTolPct: 5, // %
  hzTolPct: 5, // %
  stepDipPct: 14.1, // %
  stepRecovMs: 500, // ms
  engine: 'Doosan AD158TIS',
  altModel: 'Leroy Somer LSA M47.2 VS2',
  avrModel: 'Leroy Somer R450',
  ospTrip: 2020, // rpm
  ospSafety: 2050, // rpm
  ospNameplate: 2070, // rpm
  solasReadySec: 45, // s
  retransferSec: 300, // s
  cfwHtAlarm: 102, // °C
  loHtAlarm: 120, // °C
  loLpAlarm: 1.2, // bar
  cfwLpAlarm: 0.7, // bar
  hydChargeMin: 276, // bar
  hydChargeTarget: 300, // bar
  hydChargeMax: 345, // bar
  battVoltsNormal: 26.5, // V
  battVoltsLow: 21.5, // V
  fuelTankLiters: 2500, // L
  fuelHours: 18, // h
  fuelLowLiters: 250, // L
} as const;

const running = ({ plant }: Simulation) => plant.eg.state === 'RUNNING';
const spinning = ({ plant }: Simulation) =>
  plant.eg.state === 'STARTING' || plant.eg.state === 'RUNNING' || plant.eg.state === 'COOLDOWN';
/** Running for more than 10 s: run-up and first load step must not raise frequency or voltage alarms. */
const steady = ({ plant }: Simulation) => plant.eg.state === 'RUNNING' && plant.eg.steadyT > 10;

// biome-ignore format: a table
export const EG_CHANNELS: readonly Channel[] = [
  { code: 'EG-OSP', name: 'EG overspeed (ECMS trip)', unit: 'rpm', sys: 'EG', shd: EG_DATA.ospTrip, shdHandled: true, norm: [1780, 1820], trip: ({ plant }) => plant.eg.state === 'TRIPPED' && plant.eg.overspeedTrip, getter: sim => sim.plant.eg.rpm },
  { code: 'EG-OSP-SAFETY', name: 'EG overspeed (independent safety device backup)', unit: 'rpm', sys: 'EG', hi: EG_DATA.ospSafety, norm: [1780, 1820], getter: sim => sim.plant.eg.rpm },
  { code: 'EG-CFW-HT', name: 'EG cooling water high temp (alarm only, no trip)', unit: '°C', sys: 'EG', hi: EG_DATA.cfwHtAlarm, norm: [70, 90], armed: spinning, getter: sim => sim.plant.eg.cfwTemp },
  { code: 'EG-LO-HT', name: 'EG lube oil high temp (alarm only, no trip)', unit: '°C', sys: 'EG', hi: EG_DATA.loHtAlarm, norm: [70, 95], armed: spinning, getter: sim => sim.plant.eg.loTemp },
  { code: 'EG-LO-LP', name: 'EG lube oil low pressure (alarm only, no trip)', unit: 'bar', sys: 'EG', lo: EG_DATA.loLpAlarm, norm: [3.5, 5.0], armed: running, getter: sim => sim.plant.eg.loPress },
  { code: 'EG-CFW-LP', name: 'EG cooling water low pressure (alarm only, no trip)', unit: 'bar', sys: 'EG', lo: EG_DATA.cfwLpAlarm, norm: [0.8, 1.2], armed: running, getter: sim => sim.plant.eg.cfwPress },
  { code: 'EG-CHG', name: 'EG battery charger fail', sys: 'EG', boolAlarm: true, getter: sim => sim.faults.egChargerFail },
  { code: 'EG-BATT', name: 'EG battery voltage low', unit: 'V', sys: 'EG', lo: EG_DATA.battVoltsLow, norm: [25, 28], getter: sim => sim.plant.eg.battVolts },
  { code: 'EG-HYD-LOW', name: 'EG hydraulic starter accumulator low', unit: 'bar', sys: 'EG', lo: EG_DATA.hydChargeMin, norm: [280, 345], getter: sim => sim.plant.eg.hydBar },
  { code: 'EG-STARTFAIL', name: 'EG start fail', sys: 'EG', boolAlarm: true, getter: sim => sim.plant.eg.state === 'FAILED' },
  { code: 'ESB-DEAD', name: 'EMERGENCY SWITCHBOARD DEAD — emergency 450 V bus not energised (ESB undervoltage relay)', sys: 'EG', screen: 'esb', boolAlarm: true, getter: sim => !sim.plant.emergBusLive && sim.plant.esbDeadT > EG_DATA.solasReadySec },
  { code: 'EG-HZ', name: 'EG frequency out of band (governor)', unit: 'Hz', sys: 'EG', lo: 57, hi: 63, norm: [59, 61], armed: steady, getter: sim => sim.plant.eg.hz },
  { code: 'EG-V', name: 'EG terminal voltage out of band (AVR)', unit: 'V', sys: 'EG', lo: 418, hi: 462, norm: [430, 450], armed: steady, getter: sim => sim.plant.eg.volts },
];

export const EG_FAULTS = [
  { id: 'egStartFail', label: 'EG battery start failure (flat batteries/starter)', sys: 'EG' },
  { id: 'egOverspeed', label: 'EG governor sticking — overspeed', sys: 'EG' },
  { id: 'egChargerFail', label: 'EG battery charger AC feed lost', sys: 'EG' },
  { id: 'egHeaterFail', label: 'EG jacket-water heater failure (cold standby)', sys: 'EG' },
  { id: 'egHydraulicLeak', label: 'EG hydraulic accumulator will not hold charge', sys: 'EG' },
] as const satisfies readonly FaultRow[];

export const EG_SYSTEM: ShipSystem = {
  alarms: { EG: { family: 'elec', screen: 'eg' } },
  channels: EG_CHANNELS,
  faults: EG_FAULTS,
};
