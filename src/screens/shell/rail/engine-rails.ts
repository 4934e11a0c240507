import type { Simulation } from '../../../core/simulation';
import { compressor, dev, machine, type RailList, type RailRow, reads } from './rail-row';

/** The main engine and all that it lives on. */

const loPumps = ({ lo, faults }: Simulation): RailRow[] => [
  ['ME LO PUMP 1', machine(lo.pump1, faults.loPumpTrip && !lo.pump1), reads(lo.pressure, 2, 'bar'), dev('lo-p1')],
  ['ME LO PUMP 2', machine(lo.pump2), reads(lo.pressure, 2, 'bar'), dev('lo-p2')],
];

const jacketPumps = ({ jcw, faults }: Simulation): RailRow[] => [
  ['JCW PUMP 1', machine(jcw.pump1, faults.jcwPumpTrip && !jcw.pump1), reads(jcw.pressure, 2, 'bar'), dev('cw-j1')],
  ['JCW PUMP 2', machine(jcw.pump2), reads(jcw.pressure, 2, 'bar'), dev('cw-j2')],
];

const preheater = ({ jcw }: Simulation): RailRow => [
  'JCW PREHEATER',
  machine(jcw.preheater),
  reads(jcw.inletTemp, 0, '°C'),
  dev('cw-ph'),
];

const freshWaterPumps = ({ cool }: Simulation): RailRow[] =>
  cool.ltPumps.map(({ running }, i) => [`LT FW PUMP ${i + 1}`, machine(running), reads(cool.ltSupplyPress, 2, 'bar')]);

const fuelPumps = ({ fo }: Simulation): RailRow[] => {
  const pressure = reads(fo.pressure, 1, 'bar');
  return [
    ['FO SUPPLY P. NO.1', machine(fo.sup1), pressure, dev('fo-p-sup1')],
    ['FO SUPPLY P. NO.2', machine(fo.sup2), pressure, dev('fo-p-sup2')],
    ['FO CIRC P. NO.1', machine(fo.circ1), pressure, dev('fo-p-circ1')],
    ['FO CIRC P. NO.2', machine(fo.circ2), pressure, dev('fo-p-circ2')],
  ];
};

const fuelHeater = ({ fo, faults }: Simulation, value: string): RailRow => [
  'FO HEATER',
  machine(fo.heater, faults.foHeaterFail),
  value,
  dev('fo-heater'),
];

const hydraulicPumps = ({ hps }: Simulation): RailRow[] => [
  ['HPS EL PUMP 1', machine(hps.elPump1), reads(hps.pressure, 0, 'bar'), dev('hps-e1')],
  ['HPS EL PUMP 2', machine(hps.elPump2), reads(hps.pressure, 0, 'bar'), dev('hps-e2')],
];

const mainCompressors = ({ air }: Simulation, name: string): RailRow[] => {
  const pressure = reads(air.startAirPressure, 1, 'bar');
  return [air.compressor1, air.compressor2, air.compressor3].map((running, i) => [
    `${name} ${i + 1}`,
    machine(running),
    pressure,
    dev(`air-c${i + 1}`),
  ]);
};

export const foPurifier = ({ plant }: Simulation): RailRow => [
  'FO PURIFIER',
  machine(plant.foPur.running, plant.foPur.tripReason),
  reads(plant.foPur.throughput, 1, 't/h'),
];

export const loPurifier = ({ plant }: Simulation): RailRow => [
  'LO PURIFIER',
  machine(plant.loPur.running, plant.loPur.tripReason),
  reads(plant.loPur.feedTemp, 0, '°C'),
];

/** Beside every screen of the engine itself. */
export const engineRail: RailList = sim => {
  const { scav, ccw, fo, state, rpm } = sim;
  return [
    [
      { en: 'MAIN ENGINE', my: 'Main engine' },
      machine(state === 'RUNNING', state === 'SHUTDOWN'),
      reads(Math.abs(rpm), 1, 'rpm'),
    ],
    ...[scav.auxBlower1, scav.auxBlower2, scav.auxBlower3].map(
      (on, i): RailRow => [
        `AUX BLOWER ${i + 1}`,
        machine(on && scav.blowerRunning),
        reads(scav.pressure, 2, 'bar'),
        dev('blw'),
      ],
    ),
    ...loPumps(sim),
    ...jacketPumps(sim),
    ...ccw.pumps.map(
      ({ running, tripped, hz }, i): RailRow => [`SW PUMP ${i + 1}`, machine(running, tripped), reads(hz, 0, 'Hz')],
    ),
    ...freshWaterPumps(sim),
    ...fuelPumps(sim),
    fuelHeater(sim, reads(fo.temp, 0, '°C')),
    ...mainCompressors(sim, 'AIR COMP'),
    ...hydraulicPumps(sim),
    foPurifier(sim),
    loPurifier(sim),
    preheater(sim),
  ];
};

export const fuelRail: RailList = sim => {
  const { fo, mgo, plant } = sim;
  return [
    ...fuelPumps(sim),
    fuelHeater(sim, reads(fo.viscosity, 0, 'cSt')),
    ['FO AUTO FILTER', machine(fo.supplyPump, fo.filterDp > 0.8), reads(fo.filterDp, 2, 'bar'), dev('fo-filco')],
    foPurifier(sim),
    ['PURIFIER HEATER', machine(plant.foPur.heater), reads(plant.foPur.feedTemp, 0, '°C')],
    ...mgo.compressors.map(
      ({ running, tripped, hpTripped, hp }, i): RailRow => [
        `MGO CHILLER ${i + 1}`,
        machine(running, tripped || hpTripped),
        reads(hp, 1, 'bar'),
      ],
    ),
    ...mgo.brinePumps.map(({ running }, i): RailRow => [`BRINE PUMP ${i + 1}`, machine(running), '']),
  ];
};

export const lubOilRail: RailList = sim => {
  const { lo, cylLo, stern, plant, gsp } = sim;
  const headTank = reads(stern.headTank, 0, 'L');
  const sealPressure = reads(stern.fwdSealPress, 2, 'bar');
  return [
    ...loPumps(sim),
    ['LO AUTO FILTER', machine(/auto/i.test(lo.filterMode), lo.filterDp > 0.6), reads(lo.filterDp, 2, 'bar')],
    ['LO PURIFIER', machine(plant.loPur.running, plant.loPur.tripReason), reads(plant.loPur.throughput, 1, 't/h')],
    ['PURIFIER HEATER', machine(plant.loPur.heater), reads(plant.loPur.feedTemp, 0, '°C')],
    ['CYL LO HEATER', machine(cylLo.heater), reads(cylLo.temp, 0, '°C'), dev('lo-cyl-htr')],
    ['ST LO TRANSFER P. NO.1', machine(stern.stlo1), headTank, dev('lo-st-p1')],
    ['ST LO TRANSFER P. NO.2', machine(stern.stlo2), headTank, dev('lo-st-p2')],
    ['FWD SEAL P. NO.1', machine(stern.fwd1), sealPressure, dev('lo-st-f1')],
    ['FWD SEAL P. NO.2', machine(stern.fwd2), sealPressure, dev('lo-st-f2')],
    [
      'LO TRANSFER PUMP',
      machine(gsp.loTransferRunning()),
      cylLo.filling ? 'cyl-oil transfer' : '',
      '[id="lo-lotr-chip"]',
    ],
  ];
};

export const coolingRail: RailList = sim => {
  const { jcw, ccw, cool } = sim;
  return [
    ...jacketPumps(sim),
    preheater(sim),
    ['PREHEAT PUMP', machine(jcw.preheatPump), '', dev('preheat')],
    ...ccw.pumps.map(
      ({ running, tripped, kw }, i): RailRow => [`SW PUMP ${i + 1}`, machine(running, tripped), reads(kw, 0, 'kW')],
    ),
    ...freshWaterPumps(sim),
    ...cool.coolers.map(
      ({ inSvc }, i): RailRow => [`CENTRAL COOLER ${i + 1}`, machine(inSvc), reads(cool.ltTemp, 1, '°C')],
    ),
    ['SW STRAINER', machine(true, cool.strainerDp > 0.5), reads(cool.strainerDp, 2, 'bar')],
  ];
};

export const airRail: RailList = sim => {
  const { air } = sim;
  return [
    ...mainCompressors(sim, 'MAIN AIR COMP'),
    ['TOPPING-UP COMP', compressor(air.topping), reads(air.startAirPressure, 1, 'bar'), dev('air-ct')],
    ['CONTROL AIR COMP', compressor(air.ctrlComp), reads(air.ctrlRecP, 1, 'bar')],
    ['SERVICE AIR COMP', compressor(air.svcComp), reads(air.svcRecP, 1, 'bar')],
    ['EMCY AIR COMP', compressor(air.emcyComp), reads(air.emcyRecP, 1, 'bar')],
  ];
};

export const hydraulicRail: RailList = sim => [
  ...hydraulicPumps(sim),
  ['ENG-DRIVEN PUMPS', machine(sim.hps.engineDriven > 0.05), reads(sim.hps.engineDriven * 100, 0, '%'), dev('hps1')],
];
