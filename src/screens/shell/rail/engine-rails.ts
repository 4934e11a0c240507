import type { Simulation } from '../../../core/simulation';
import * as airPanel from '../../../panels/air-panel';
import * as coolPanel from '../../../panels/cool-panel';
import * as fuelPanel from '../../../panels/fo-panel';
import * as oilPanel from '../../../panels/lo-panel';
import * as sternPanel from '../../../panels/stern-panel';
import { compressor, dev, drawn, machine, type RailList, type RailRow, reads } from './rail-row';

/** The main engine and all that it lives on. */

const loPumps = (sim: Simulation): RailRow[] => {
  const { pump1, pump2 } = oilPanel.states(sim);
  const pressure = reads(sim.lo.pressure, 2, 'bar');
  return [
    ['ME LO PUMP 1', drawn(pump1), pressure, dev('lo-p1')],
    ['ME LO PUMP 2', drawn(pump2), pressure, dev('lo-p2')],
  ];
};

const jacketPumps = (sim: Simulation): RailRow[] => {
  const { jacketPump1, jacketPump2 } = coolPanel.states(sim);
  const pressure = reads(sim.jcw.pressure, 2, 'bar');
  return [
    ['JCW PUMP 1', drawn(jacketPump1), pressure, dev('cw-j1')],
    ['JCW PUMP 2', drawn(jacketPump2), pressure, dev('cw-j2')],
  ];
};

const preheater = (sim: Simulation): RailRow => [
  'JCW PREHEATER',
  drawn(coolPanel.states(sim).preheater),
  reads(sim.jcw.inletTemp, 0, '°C'),
  dev('cw-ph'),
];

const freshWaterPumps = (sim: Simulation): RailRow[] => {
  const { ltPump1, ltPump2, ltPump3 } = coolPanel.states(sim);
  const pressure = reads(sim.cool.ltSupplyPress, 2, 'bar');
  return [ltPump1, ltPump2, ltPump3].map((state, i) => [`LT FW PUMP ${i + 1}`, drawn(state), pressure]);
};

const fuelPumps = (sim: Simulation): RailRow[] => {
  const { supply1, supply2, circ1, circ2 } = fuelPanel.states(sim);
  const header = reads(sim.fo.supPress, 1, 'bar'); // the circulating pumps lift it to what the engine gets
  const pressure = reads(sim.fo.pressure, 1, 'bar');
  return [
    ['FO SUPPLY P. NO.1', drawn(supply1), header, dev('fo-p-sup1')],
    ['FO SUPPLY P. NO.2', drawn(supply2), header, dev('fo-p-sup2')],
    ['FO CIRC P. NO.1', drawn(circ1), pressure, dev('fo-p-circ1')],
    ['FO CIRC P. NO.2', drawn(circ2), pressure, dev('fo-p-circ2')],
  ];
};

const fuelHeater = (sim: Simulation, value: string): RailRow => [
  'FO HEATER',
  drawn(fuelPanel.states(sim).heater),
  value,
  dev('fo-heater'),
];

const hydraulicPumps = ({ hps }: Simulation): RailRow[] => [
  ['HPS EL PUMP 1', machine(hps.elPump1), reads(hps.pressure, 0, 'bar'), dev('hps-e1')],
  ['HPS EL PUMP 2', machine(hps.elPump2), reads(hps.pressure, 0, 'bar'), dev('hps-e2')],
];

const mainCompressors = (sim: Simulation, name: string): RailRow[] => {
  const { main1, main2, main3 } = airPanel.states(sim);
  const pressure = reads(sim.air.startAirPressure, 1, 'bar');
  return [main1, main2, main3].map((state, i) => [`${name} ${i + 1}`, drawn(state), pressure, dev(`air-c${i + 1}`)]);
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
  const { lo, cylLo, stern, plant } = sim;
  const { transferPump1, transferPump2, forwardSealPump1, forwardSealPump2 } = sternPanel.states(sim);
  const headTank = reads(stern.headTank, 0, 'L');
  const sealPressure = reads(stern.fwdSealPress, 2, 'bar');
  return [
    ...loPumps(sim),
    ['LO AUTO FILTER', machine(/auto/i.test(lo.filterMode), lo.filterDp > 0.6), reads(lo.filterDp, 2, 'bar')],
    ['LO PURIFIER', machine(plant.loPur.running, plant.loPur.tripReason), reads(plant.loPur.throughput, 1, 't/h')],
    ['PURIFIER HEATER', machine(plant.loPur.heater), reads(plant.loPur.feedTemp, 0, '°C')],
    ['CYL LO HEATER', drawn(oilPanel.states(sim).cylinderHeater), reads(cylLo.temp, 0, '°C'), dev('lo-cyl-htr')],
    ['ST LO TRANSFER P. NO.1', drawn(transferPump1), headTank, dev('lo-st-p1')],
    ['ST LO TRANSFER P. NO.2', drawn(transferPump2), headTank, dev('lo-st-p2')],
    ['FWD SEAL P. NO.1', drawn(forwardSealPump1), sealPressure, dev('lo-st-f1')],
    ['FWD SEAL P. NO.2', drawn(forwardSealPump2), sealPressure, dev('lo-st-f2')],
    [
      'LO TRANSFER PUMP',
      drawn(oilPanel.states(sim).transferPump),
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
  [
    'ENG-DRIVEN PUMPS',
    machine(sim.hps.engineDriven > 0.05),
    reads(sim.hps.engineDriven * 100, 0, '%'),
    dev('hps-driven-2'),
  ],
];
