import { sealing } from '../../../panels/scrubber-panel';
import { cleanFuelRate } from '../../../plant/power/purifiers';
import { PROV_DATA } from '../../../plant/prov/prov-tables';
import { dev, machine, type RailList, type RailRow, reads } from './rail-row';

/** Purifiers, boiler, water, cold and clean: everything around the engine room. */

export const purifierRail: RailList = ({ plant, plant: { foPur, loPur } }) => [
  [
    { en: 'FO PURIFIER', my: 'FO purifier' },
    machine(foPur.running, foPur.tripReason),
    reads(cleanFuelRate(plant), 1, 't/h'),
    dev('pur-fo-run'),
  ],
  ['FO PUR. HEATER', machine(foPur.heater), reads(foPur.feedTemp, 0, '°C'), dev('pur-fo-heater')],
  [
    { en: 'LO PURIFIER', my: 'LO purifier' },
    machine(loPur.running, loPur.tripReason),
    reads(loPur.throughput, 1, 't/h'),
    dev('pur-lo-run'),
  ],
  ['LO PUR. HEATER', machine(loPur.heater), reads(loPur.feedTemp, 0, '°C'), dev('pur-lo-heater')],
];

export const boilerRail: RailList = ({ boiler }) => {
  const feed = (on: boolean): string => reads(on ? boiler.feedFlow : 0, 0, 'kg/h');
  return [
    ['AUX BLR BURNER', machine(boiler.flame, boiler.lockout), reads(boiler.firingRate * 100, 0, '%'), dev('blr-start')],
    ['FEED PUMP 1', machine(boiler.feedPump1), feed(boiler.feedPump1), dev('blr-fp1')],
    ['FEED PUMP 2', machine(boiler.feedPump2), feed(boiler.feedPump2), dev('blr-fp2')],
    ['B/W CIRC PUMP 1', machine(boiler.circPump1), '', dev('blr-circ1')],
    ['B/W CIRC PUMP 2', machine(boiler.circPump2), '', dev('blr-circ2')],
    ['ME EGB', machine(boiler.econSteam > 50), reads(boiler.econSteam, 0, 'kg/h')],
    ['GE1 ECONOMIZER', machine(boiler.ege1Steam > 20), reads(boiler.ege1Steam, 0, 'kg/h')],
    ['GE2 ECONOMIZER', machine(boiler.ege2Steam > 20), reads(boiler.ege2Steam, 0, 'kg/h')],
    ['PIC DUMP VALVE', 'na', reads(boiler.dumpPos, 0, '%')],
  ];
};

export const freshWaterRail: RailList = ({ fwg, fwg: { sim } }) => [
  ['EJECTOR PUMP', machine(fwg.ejectorPump), reads(fwg.ejectorInletBar, 1, 'bar'), dev('fwg-ejp')],
  ['DISTILLATE PUMP', machine(fwg.distillatePump), reads(fwg.distillateFlow, 0, 'kg/h'), dev('fwg-dist')],
  ['VACUUM', machine(fwg.vacuumPct >= 84), reads(fwg.vacuumPct, 0, '%')],
  ['SALINOMETER', machine(sim.lvPowerAvailable(), fwg.salinity > 10), reads(fwg.salinity, 1, 'ppm')],
];

export const steeringRail: RailList = ({ steer }) =>
  steer.units.map(({ run, tripped, overload, hunt }, i) => [
    `STEERING PUMP ${i + 1}`,
    machine(run, tripped || overload),
    hunt ? 'HUNT' : run ? 'IN SVC' : '',
    `[data-stgpump="${i}"]`,
  ]);

export const airConditioningRail: RailList = ({ accom }) => [
  ...accom.comp.map(
    ({ running, tripped, hpSwitchTripped, dischargeP }, i): RailRow => [
      `A/C COMPRESSOR ${i + 1}`,
      machine(running, tripped || hpSwitchTripped),
      reads(dischargeP, 1, 'bar'),
    ],
  ),
  ...accom.ahu.map(
    ({ fanRunning, coolingValvePct }, i): RailRow => [
      `AHU ${i + 1} FAN`,
      machine(fanRunning),
      reads(coolingValvePct, 0, '%'),
      dev(`accom-ahu${i}`),
    ],
  ),
  ...accom.ahu.map(
    ({ heaterOn, heaterKW }, i): RailRow => [
      `AHU ${i + 1} HEATER`,
      machine(heaterOn, accom.ductHeaterTripped),
      reads(heaterKW, 0, 'kW'),
      dev(`accom-ahu${i}`),
    ],
  ),
];

export const provisionsRail: RailList = ({ prov }) => [
  ...prov.comp.map(
    ({ running, tripped, hpTripped, dischargeP }, i): RailRow => [
      `REF COMPRESSOR ${i + 1}`,
      machine(running, tripped || hpTripped),
      reads(dischargeP, 1, 'bar'),
      `[data-provmch="c${i}"]`,
    ],
  ),
  ...prov.rooms.map(
    ({ id, fanRunning, commsFault, temp }, i): RailRow => [
      `${PROV_DATA.rooms[i].name} FAN`.toUpperCase(),
      machine(fanRunning, commsFault),
      reads(temp, 1, '°C'),
      `[data-fan="${id}"]`,
    ],
  ),
  ['OZONE GENERATOR', machine(prov.ozoneOn && prov.sim.lvPowerAvailable()), ''],
];

export const scrubberRail: RailList = ({ scrubber }) => [
  ...scrubber.pumps.map(
    ({ on, fault }, i): RailRow => [`SW PUMP ${i + 1}`, machine(on, fault), reads(scrubber.swPress, 1, 'bar')],
  ),
  ...[scrubber.fan1, scrubber.fan2].map(
    ({ duty, standby, fault }, i): RailRow => [
      `SEAL AIR FAN ${i + 1}`,
      machine(sealing(scrubber) && (duty || standby) && scrubber.sealAirP > 2000, fault),
      reads(sealing(scrubber) ? scrubber.sealAirP : 0, 0, 'Pa'),
    ],
  ),
  ['WASH WATER VSD', 'na', reads(scrubber.vsd * 100, 0, '%')],
];

export const ballastRail: RailList = ({ bwt }) => [
  ['BALLAST PUMP NO.1', machine(bwt.bwP1), reads(bwt.bwP1 ? bwt.flow : 0, 0, 'm³/h'), dev('bwt-bp1')],
  ['BALLAST PUMP NO.2', machine(bwt.bwP2), reads(bwt.bwP2 ? bwt.flow : 0, 0, 'm³/h'), dev('bwt-bp2')],
  [
    'AUTO FILTER',
    machine(bwt.bwPump && !bwt.bypassed, bwt.filterDp > 0.5),
    reads(bwt.filterDp, 2, 'bar'),
    dev('bwt-flush'),
  ],
  ['UV LAMPS', machine(bwt.lampsOn, bwt.lampsOk === 0), reads(bwt.uvIntensity, 0, 'W/m²')],
];

export const incineratorRail: RailList = ({ inc }) => [
  ['CONTROL PANEL', machine(inc.panelOn, inc.tripReason), inc.state],
  ['FLUE GAS BLOWER', machine(inc.blowerOn), reads(inc.blowerAmps, 1, 'A')],
  ['PRIMARY BURNER', machine(inc.priBurner), reads(inc.primaryTemp, 0, '°C')],
  ['SECONDARY BURNER', machine(inc.secBurner), reads(inc.secondaryTemp, 0, '°C')],
  ['WO BURNER', machine(inc.woBurner), reads(inc.woTankTemp, 0, '°C')],
  ['SLUDGE FEED', machine(inc.sludgeFeed), reads(inc.feedRate, 0, '%')],
];

export const sewageRail: RailList = ({ stp }) => [
  ...stp.vacPump.map((on, i): RailRow => [`VACUUM PUMP ${i + 1}`, machine(on), reads(stp.vac, 2, 'bar')]),
  ['DISCHARGE PUMP', machine(stp.dischRun), ''],
  ['AERATION BLOWER', machine(stp.blowerRunning), reads(stp.bioHealth * 100, 0, '%')],
  ['CHEM DOSING PUMP', machine(stp.chemPump), reads(stp.chemLevel, 0, '%')],
];

export const bilgeRail: RailList = ({ bilge, faults }) => [
  ['BILGE/FIRE/GS P. NO.1', machine(bilge.bfgs1, faults.bilgePumpAirlock && bilge.bfgs1), '', dev('blg-bp1')],
  ['BILGE/FIRE/GS P. NO.2', machine(bilge.bfgs2, faults.bilgePumpAirlock && bilge.bfgs2), '', dev('blg-bp2')],
  ['SLUDGE PUMP', machine(bilge.sludgePump && bilge.mode === 'MONITORED'), '', dev('blg-sludge')],
  [
    'OWS 15 ppm UNIT',
    machine(bilge.owsRun && bilge.mode === 'MONITORED', bilge.ppmAlarm),
    reads(bilge.ppm, 1, 'ppm'),
    dev('blg-ows'),
  ],
  ['EMCY BILGE SUCTION', machine(bilge.emActive), '', dev('blg-em')],
];
