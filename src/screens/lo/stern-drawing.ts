/**
 * Stern-tube oil. Left: transfer pumps fill the head tank, from which the oil runs through the aft bush and a cooler back.
 * Right: a pump presses oil through the forward seal and back to its tank.
 */
import { fmt } from '../../base/format';
import * as stern from '../../panels/stern-panel';
import { starterPlaceAndBus } from '../../plant/gsp/gsp-roster';
import { STERN_PUMPS } from '../../plant/stern/stern-tables';
import type { ValveLook } from '../kit/draw';
import { type Mimic, mimic } from '../kit/mimic';
import { ordersOf } from '../kit/order';

const order = ordersOf(stern);

type SternMimic = Mimic<typeof stern>;

const TOP = 35; // y of the tanks and seals
const PUMPS = 142; // y of the pumps' headers
const [NO1, NO2] = [PUMPS - 36, PUMPS + 36];

export const sternDrawing = mimic(926, 226, 'Stern tube oil', stern, m => {
  m.pipes([
    ['st-tsuc', `M126 ${PUMPS}H146`, 'lo', 'transfer'],
    ['st-t1s', `M146 ${PUMPS}V${NO1}H199`, 'lo', 'transfer1'],
    ['st-t2s', `M146 ${PUMPS}V${NO2}H199`, 'lo', 'transfer2'],
    ['st-t1d', `M229 ${NO1}H254V${PUMPS}`, 'lo', 'transfer1'],
    ['st-t2d', `M229 ${NO2}H254V${PUMPS}`, 'lo', 'transfer2'],
    ['st-td', `M254 ${PUMPS}H282`, 'lo', 'transfer'],
    ['st-tup', `M282 ${PUMPS}H310V${TOP}H332`, 'lo', 'transfer'],
    ['st-out', `M418 ${TOP}H444`, 'lo', 'headTank'],
    ['st-seal', `M444 ${TOP}H470`, 'lo', 'headTank'],
    ['st-r1', `M566 56V${PUMPS}H532`, 'lo', 'headTank'],
    ['st-r2', `M532 ${PUMPS}H500`, 'lo', 'sternCooler'],
    ['st-r3', `M412 ${PUMPS}H375V56`, 'lo', 'sternCooler'],
    ['st-fsuc', `M634 56V${NO1}`, 'lo', 'fwdSeal'],
    ['st-f1s', `M634 ${NO1}H697`, 'lo', 'fwdSeal1'],
    ['st-f2s', `M634 ${NO1}V${NO2}H697`, 'lo', 'fwdSeal2'],
    ['st-f1d', `M727 ${NO1}H752V${PUMPS}`, 'lo', 'fwdSeal1'],
    ['st-f2d', `M727 ${NO2}H752V${PUMPS}`, 'lo', 'fwdSeal2'],
    ['st-fd', `M752 ${PUMPS}H776`, 'lo', 'fwdSeal'],
    ['st-fclr', `M856 ${PUMPS}H884V99`, 'lo', 'fwdSeal'],
    ['st-fin', 'M884 99V56', 'lo', 'fwdSeal'],
    ['st-fret', `M806 ${TOP}H716`, 'lo', 'fwdSeal'],
  ]);
  aftCircuit(m);
  fwdSeal(m);
});

function aftCircuit(m: SternMimic): void {
  m.tank(14, PUMPS - 32, 112, 64, 'sternDrain', {
    name: 'S/T L.O DRAIN TK',
    size: '5.7 m³',
    medium: 'lo',
    low: stern.DRAIN_TANK_LIMITS.empty,
    level: stern.drainTankLevel,
    figure: { id: 'lo-st-drainv', text: s => `${fmt(stern.drainTankLevel(s), 0)} %` },
    tone: s => (stern.drainTankLevel(s) < stern.DRAIN_TANK_LIMITS.low ? 'warn' : ''),
  });
  m.label(14, PUMPS + 48, 'transfer source · rp3 < 27 %', 'start');
  for (const i of [0, 1]) {
    const n = (i + 1) as 1 | 2;
    m.machine(214, i ? NO2 : NO1, `lo-st-p${n}`, {
      name: `NO.${n} S/T L.O TRANSFER P.`,
      side: i ? 'below' : 'above',
      shows: `transferPump${n}`,
      line: { id: `lo-st-p${n}-st`, text: `transferPump${n}` },
      ...order('transferPump', i),
      title: `No.${n} S/T L.O TRANSFER PUMP — 2.0 m³/h × 2.5 bar · ${starterPlaceAndBus(STERN_PUMPS.stlo[i].starter)} — click to START / STOP this starter`,
    });
  }
  sternValve(m, 282, PUMPS, 'ls009', 'tpDisV', { side: 'below' });
  m.tank(332, 14, 86, 42, 'sternHead', {
    name: 'S/T L.O HEAD TK',
    medium: 'lo',
    channel: 'LS 8360',
    level: s => s.stern.headTank / 2,
    figure: { id: 'lo-st-headv', text: s => `${fmt(s.stern.headTank, 0)} L` },
  });
  sternValve(m, 444, TOP, 'ls001', 'headOutV');
  m.box(470, 10, 116, 46, {
    text: [
      'STERN TUBE',
      'AFT BUSH / AFT SEAL',
      { id: 'lo-st-aftv', channel: 'TE 8362', text: s => `${fmt(s.stern.aftBrgTemp, 0)} °C` },
    ],
  });
  sternValve(m, 532, PUMPS, 'ls013', 'coolerV', { side: 'below' });
  m.box(412, PUMPS - 17, 88, 34, { text: ['S/T LO CLR', '45°C'] });
}

function fwdSeal(m: SternMimic): void {
  m.box(614, 14, 102, 42, { text: ['FWD S/T SEAL TK', '100 L'] });
  for (const i of [0, 1]) {
    const n = (i + 1) as 1 | 2;
    m.machine(712, i ? NO2 : NO1, `lo-st-f${n}`, {
      name: `NO.${n} FWD SEAL L.O P.`,
      side: i ? 'below' : 'above',
      shows: `fwdSealPump${n}`,
      line: { id: `lo-st-f${n}-st`, text: `fwdSealPump${n}` },
      ...order('fwdSealPump', i),
      title: `No.${n} FWD SEAL L.O PUMP — 0.2 m³/h × 2.0 bar forced lube · ${starterPlaceAndBus(STERN_PUMPS.fwd[i].starter)} — click to START / STOP this starter`,
    });
  }
  // The delivery pressure is measured before LS101: with that shut, the pumps hold it and the seal has none.
  m.box(776, PUMPS - 17, 80, 34, {
    text: ['FWD CLR · FS', { id: 'lo-st-fwdpv', channel: 'PT 8366', text: s => `${fmt(s.stern.fwdSealPress, 2)} bar` }],
  });
  sternValve(m, 884, 99, 'ls101', 'fwdSealV', { side: 'left', upright: true });
  m.box(806, 14, 108, 42, {
    text: ['FWD SEAL', { id: 'lo-st-fwdtv', channel: 'TE 8368', text: s => `${fmt(s.stern.fwdBrgTemp, 0)} °C` }],
  });
}

function sternValve(
  m: SternMimic,
  x: number,
  y: number,
  id: string,
  flag: stern.SternValve,
  look: ValveLook = {},
): void {
  m.valve(x, y, id, {
    kind: 'gate',
    tag: id.toUpperCase(),
    open: s => s.stern[flag],
    alarm: s => stern.shouldBeOpen(s, flag),
    ...order('valve', flag),
    ...look,
  });
}
