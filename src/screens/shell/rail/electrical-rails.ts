import type { Simulation } from '../../../core/simulation';
import { AIR_DEFS, EMCY_DEFS, STARTER_DEFS } from '../../../plant/gsp/gsp-roster';
import { LV_VOLTS } from '../../../plant/hv/hv-lv-board';
import { STG_DATA } from '../../../plant/steer/steer-tables';
import { foPurifier, loPurifier } from './engine-rails';
import { dev, generator, machine, type RailList, type RailRow, reads, tile } from './rail-row';

/** Generators, switchboards and what hangs on them. */

const GE_MGO_PUMP = { en: 'GE MGO PUMP (ESB)', my: 'GE MGO ပန့် (ESB)' };
const LOWEST_DRIVE_AIR = 5; // bar

/** It runs on air, so that is what its row reads. */
function airDrivenPump(sim: Simulation): readonly [string, RailRow[1], string] {
  const air = sim.geDriveAirBar();
  const { geEmcyMgoPump, oe059 } = sim.fo;
  return [
    "GE EM'CY MGO PUMP (AIR)",
    machine(geEmcyMgoPump, !oe059 || air < LOWEST_DRIVE_AIR),
    reads(air, 1, 'bar air'),
  ];
}

export const powerRail: RailList = sim => {
  const { plant, gsp, fo, air } = sim;
  const fuelPressure = reads(fo.gePress, 1, 'bar');
  return [
    ...plant.dg.map((set, i): RailRow => [`DIESEL GEN ${i + 1}`, generator(set), reads(set.loadKw, 0, 'kW')]),
    ['EMCY GENERATOR', generator(plant.eg), reads(plant.eg.loadKw, 0, 'kW')],
    foPurifier(sim),
    loPurifier(sim),
    [
      { en: 'GE FO SUPPLY/CIRC P.', my: 'GE FO ပို့ ပန့်များ' },
      machine(gsp.geSupplyRunning() && gsp.geCircRunning()),
      fuelPressure,
      dev('oefo-circ1'),
    ],
    [GE_MGO_PUMP, machine(plant.esb.mgoPump), fuelPressure, dev('oefo-mgopump-sym')],
    [...airDrivenPump(sim), dev('oefo-emcypump-sym')],
    ["EM'CY AIR COMP (ESB)", machine(plant.esb.airComp), reads(air.emcyRecP, 1, 'bar'), '[id="gefo-emcyair"]'],
    ['CHANGE-OVER OE021', 'na', fo.geMode || 'HFO', dev('oefo-mode')],
  ];
};

const hotspot = (id: string): string => `[data-eghot="${id}"]`;

export const emergencyGeneratorRail: RailList = ({ plant: { eg } }) => [
  [{ en: 'EMCY GENERATOR', my: 'အရေးပေါ် generator' }, generator(eg), reads(eg.rpm, 0, 'rpm'), hotspot('engine')],
  ['EG ALTERNATOR', machine(eg.volts > 40), reads(eg.volts, 0, 'V'), hotspot('alt')],
  ['EG BREAKER', machine(eg.breaker), reads(eg.loadKw, 0, 'kW')],
  ['START BATTERY', 'na', reads(eg.battVolts, 1, 'V')],
  ['HYD START UNIT', 'na', reads(eg.hydBar, 0, 'bar'), hotspot('hyd')],
  ['MGO FEED TANK', 'na', reads(eg.fuelLiters / 1000, 2, 'm³'), hotspot('fuel')],
];

export const emergencySwitchboardRail: RailList = sim => {
  const { plant, hv, steer, fo, air, gsp } = sim;
  const fuelPressure = reads(fo.gePress, 1, 'bar');
  return [
    ["EM'CY GEN ACB1", machine(plant.eg.breaker), reads(plant.eg.loadKw, 0, 'kW'), '[data-egbrk="acb1"]'],
    [
      'BUS TIE ACB2 (EB)',
      machine(hv.lv.eb1 && hv.lv.eb2, hv.lv.ebAutoTripped),
      plant.emergBusLive ? 'BUS LIVE' : 'BUS DEAD',
      '[data-egbrk="acb2"]',
    ],
    ...steer.units
      .filter((_, i) => STG_DATA.src[i] === 'ESB')
      .map(
        ({ run, tripped, overload }, i): RailRow => [
          `NO.${i + 3} STEERING PUMP`,
          machine(run, tripped || overload),
          run ? 'IN SVC' : '',
          `[data-egfdr="stg${i + 3}"]`,
        ],
      ),
    [GE_MGO_PUMP, machine(plant.esb.mgoPump), fuelPressure, '[id="eg-esb-mgo"]'],
    airDrivenPump(sim),
    ["EM'CY AIR COMP (ESB)", machine(plant.esb.airComp), reads(air.emcyRecP, 1, 'bar'), '[id="eg-esb-air"]'],
    ...gsp.emcy.map((unit, i): RailRow => [EMCY_DEFS[i].name, ...starter(unit)]),
  ];
};

interface Starter {
  readonly running: boolean;
  readonly tripped?: boolean;
  readonly amps: number;
}
const starter = ({ running, tripped, amps }: Starter): readonly [RailRow[1], string] => [
  machine(running, tripped),
  reads(amps, 0, 'A'),
];

const GENERATOR_PANELS = ['p12', 'p13', 'p16', 'p17'] as const;
const cubicle = (id: string): string => `[data-hvgen="${id}"]`;

export const highVoltageRail: RailList = ({ hv, thruster }) => [
  ...GENERATOR_PANELS.map(
    (id, i): RailRow => [
      `NO.${i + 1} MAIN GEN`,
      machine(hv.gens[id].running, hv.gens[id].tripped),
      reads(hv.gens[id].kw, 0, 'kW'),
      cubicle(id),
    ],
  ),
  ['BOW THRUSTER MOTOR', ...thrusterMotor(thruster), cubicle('p1')],
  ['TRANSFORMER 1', machine(hv.lv.lr1, hv.lv.lrTrip[1]), reads(hv.lv.trLive.A ? LV_VOLTS : 0, 0, 'V')],
  ['TRANSFORMER 2', machine(hv.lv.lr2, hv.lv.lrTrip[2]), reads(hv.lv.trLive.B ? LV_VOLTS : 0, 0, 'V')],
];

const thrusterMotor = (thruster: Simulation['thruster']): readonly [RailRow[1], string] => [
  machine(thruster.thrusterRun, thruster.mainMotorTrip),
  reads(thruster.motorAmps, 0, 'A'),
];

export const starterRail: RailList = ({ gsp }) => [
  ...gsp.starters.map((unit, i): RailRow => [STARTER_DEFS[i].name, ...starter(unit), tile(`gsp-${unit.id}-amps`)]),
  ...gsp.airComp.map((unit, i): RailRow => [AIR_DEFS[i].name, ...starter(unit), tile(`gsp-ac${i}-amps`)]),
  ...gsp.emcy.map((unit, i): RailRow => [EMCY_DEFS[i].name, ...starter(unit), tile(`gsp-${unit.id}-amps`)]),
  ['HFO TRANSFER PUMP', ...starter(gsp.hfoTransfer), tile('gsp-hfo-amps')],
  ['MGO TRANSFER PUMP', ...starter(gsp.mgoTransfer), tile('gsp-mgo-amps')],
];

export const thrusterRail: RailList = ({ thruster }) => [
  ['MAIN MOTOR 3,000 kW', ...thrusterMotor(thruster), dev('thr-main')],
  [
    'HYD (CPP) PUMP',
    machine(thruster.pumpRun, thruster.pumpOverLoad),
    reads(thruster.hydPress, 2, 'MPa'),
    dev('thr-pump'),
  ],
  ['THRUSTER ROOM FAN', machine(thruster.fanRun), ''],
  ['SPACE HEATER', machine(thruster.spaceHeater), ''],
];

export const shipElectricRail: RailList = ({ elec2: { dgs, tr2, reefer, spm } }) => [
  ...dgs.map(
    ({ running, tripped, brgTemp }, i): RailRow => [
      `DG ${i + 1} (AUX VIEW)`,
      machine(running, tripped),
      reads(brgTemp, 0, '°C'),
    ],
  ),
  ...dgs.map(({ loPump }, i): RailRow => [`DG ${i + 1} PRIM. LO PUMP`, machine(loPump), '']),
  ['TRANSFORMER 2', machine(!tr2.tripped, tr2.tripped), reads(tr2.load, 0, '%')],
  ['REEFER MONITORING', machine(reefer.rmmOk, !reefer.rmmOk), reads(reefer.containers.length, 0, 'FEU')],
  ['SHAFT POWER METER', 'na', reads(spm.power, 0, 'kW')],
];
