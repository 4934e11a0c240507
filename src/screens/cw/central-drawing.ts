/**
 * Central cooling. On the left are sea chests, strainer, sea-water pumps, coolers and the discharge overboard; on the
 * right the closed fresh-water loop from the coolers to the consumers, through its pumps and back.
 */
import { costs } from '../../panels/cool-costs';
import * as cool from '../../panels/cool-panel';
import { COOL_DATA, COOLER_VALVES, LT_PUMP_VALVES, SW_PUMP_VALVES } from '../../plant/cool/cool-tables';
import type { ValveLook } from '../kit/draw';
import { type Mimic, type MimicPipe, mimic } from '../kit/mimic';
import { ordersOf } from '../kit/order';

const order = ordersOf({ ...cool, costs });

type CoolingMimic = Mimic<typeof cool>;
type Pipes = readonly MimicPipe<typeof cool>[];

const MID = 128; // y of the suction and discharge headers of all pumps
const PUMPS = [58, MID, 198];
const SUPPLY = 18; // y of the loop's supply line

/** y of each cooler's outlets and inlets, for sea water on the left and fresh water on the right. */
const COOLERS = [
  { out: 54, in: 90 },
  { out: 166, in: 202 },
];

export const centralDrawing = mimic(926, 272, 'Central cooling chain', cool, m => {
  m.pipes([
    ...SEA,
    ...PUMPS.flatMap((_, i) => [...seaPumpPipes(i), ...ltPumpPipes(i)]),
    ...COOLERS.flatMap((_, i) => coolerPipes(i)),
    ...LOOP,
  ]);
  seaSide(m);
  PUMPS.forEach((_, i) => pumps(m, i));
  COOLERS.forEach((_, i) => cooler(m, i));
  loop(m);
});

/* ---- pipes ---- */

const SEA: Pipes = [
  ['sea0', `M40 ${MID}H52`, 'sw wide', 'fromSea'],
  ['seabus', `M52 ${MID}H60`, 'sw wide', 'fromSea'],
  ['hsc0', `M60 ${MID}V94H92`, 'sw wide', 'highSeaChest'],
  ['hsc1', `M92 94H124V${MID}`, 'sw wide', 'highSeaChest'],
  ['lsc0', `M60 ${MID}V162H92`, 'sw wide', 'lowSeaChest'],
  ['lsc1', `M92 162H124V${MID}`, 'sw wide', 'lowSeaChest'],
  ['scmerge', `M124 ${MID}H132`, 'sw wide', 'fromSea'],
  ['str0', `M132 ${MID}H146`, 'sw wide', 'fromSea'],
  ['str1', `M200 ${MID}H212`, 'sw wide', 'fromSea'],
  ['swsuc', `M212 ${MID}H222`, 'sw wide', 'fromSea'],
  ['swdis', `M370 ${MID}H386`, 'sw wide', 'seaWater'],
  ['ovbus', `M406 ${COOLERS[1].out}V248H416`, 'sw wide', 'seaWater'],
  ['ovb0', 'M416 248H446', 'sw wide', 'seaWater'],
  ['ovb1', 'M446 248H484', 'sw wide', 'seaWater'],
];

function seaPumpPipes(i: number): Pipes {
  const n = (i + 1) as 1 | 2 | 3;
  const [suction, leg] = [`seaSuction${n}`, `seaWaterPump${n}`] as const;
  const y = PUMPS[i];
  const [rise, fall] = y === MID ? ['', ''] : [`V${y}`, `V${MID}`];
  return [
    [`swps${i}`, `M222 ${MID}${rise}H248`, 'sw', suction],
    [`swps2${i}`, `M248 ${y}H281`, 'sw', suction],
    [`swpd${i}`, `M311 ${y}H344`, 'sw', leg],
    [`swpd2${i}`, `M344 ${y}H370${fall}`, 'sw', leg],
  ];
}

function coolerPipes(i: number): Pipes {
  const n = (i + 1) as 1 | 2;
  const [sea, fresh] = [`cooler${n}SeaWater`, `cooler${n}FreshWater`] as const;
  const at = COOLERS[i];
  return [
    [`cl${i}swi0`, `M386 ${MID}V${at.in}H430`, 'sw', sea],
    [`cl${i}swi1`, `M430 ${at.in}H450`, 'sw', sea],
    [`cl${i}swo0`, `M450 ${at.out}H430`, 'sw', sea],
    [`cl${i}swo1`, `M430 ${at.out}H406${i ? '' : `V${COOLERS[1].out}`}`, 'sw', sea],
    [`cl${i}fwo0`, `M552 ${at.out}H600`, 'jcw', fresh],
    [`cl${i}fwo1`, `M618 ${at.out}H652${i ? `V${COOLERS[0].out}` : ''}`, 'jcw', fresh],
    [`cl${i}fwi1`, `M674 ${i ? `${MID}V` : ''}${at.in}H571`, 'jcw', fresh],
    [`cl${i}fwi0`, `M571 ${at.in}H552`, 'jcw', fresh],
  ];
}

function ltPumpPipes(i: number): Pipes {
  const leg = `ltPump${(i + 1) as 1 | 2 | 3}` as const;
  const y = PUMPS[i];
  const [rise, fall] = y === MID ? ['', ''] : [`V${y}`, `V${MID}`];
  return [
    ...(i === 2
      ? ([
          ['ltps2', `M836 ${MID}V${y}`, 'jcw', 'ltSuctionEnd'],
          ['ltps2', `M836 ${y}H777`, 'jcw', leg],
        ] as const)
      : ([[`ltps${i}`, `M836 ${MID}${rise}H777`, 'jcw', leg]] as const)),
    [`ltpd${i}`, `M747 ${y}H692${fall}`, 'jcw', leg],
  ];
}

const LOOP: Pipes = [
  ['ltsup', `M652 ${COOLERS[0].out}V${SUPPLY}H860`, 'jcw wide', 'loop'],
  ['ltcons', `M860 ${SUPPLY}H884V56`, 'jcw wide', 'loop'],
  ['ltsucbus', `M848 ${MID}H836`, 'jcw wide', 'loop'],
  ['ltdis', `M692 ${MID}H674`, 'jcw wide', 'loop'],
  ['ltdis', `M674 ${MID}V${SUPPLY}`, 'jcw wide', 'loop'],
  ['ltfill', 'M702 239H728', 'jcw thin', []], // filled by hand in one step, so no flow is shown
  ['ltfloat', 'M702 261H728', 'jcw thin', 'expansionFloat'],
  ['ltexp', `M806 250H836V${PUMPS[2]}`, 'jcw thin', 'expansionTank'], // keeps the pumps' suction under pressure
];

/* ---- sea side ---- */

function valve(m: CoolingMimic, x: number, y: number, tag: string, look: ValveLook = {}, group = `valve:${tag}`): void {
  m.valve(x, y, group, {
    kind: 'mechanical',
    tag,
    open: s => cool.valveOpen(s, tag),
    ...order('valve', tag),
    ...look,
  });
}

function seaSide(m: CoolingMimic): void {
  m.box(8, MID - 12, 32, 24, { text: ['SEA'] });
  valve(m, 92, 94, 'CW103', {}, 'sea:high');
  valve(m, 92, 162, 'CW102', { side: 'below' }, 'sea:low');
  m.label(92, MID + 3, 'HSC / LSC');
  m.label(173, MID - 19, 'STRAINER');
  m.box(146, MID - 14, 54, 28, { shows: 'strainer', text: ['CW001·3'] });
  valve(m, 446, 248, 'CWA03');
  m.label(490, 251, '→ OVERBOARD', 'start');
}

function pumps(m: CoolingMimic, i: number): void {
  const n = (i + 1) as 1 | 2 | 3;
  const y = PUMPS[i];
  valve(m, 248, y, SW_PUMP_VALVES[i].suction);
  m.machine(296, y, `cw-swp${i}`, {
    name: `CSW P.${n}`,
    shows: `seaWaterPump${n}`,
    on440V: true,
    ...order('seaWaterPump', i),
  });
  valve(m, 344, y, SW_PUMP_VALVES[i].discharge);
  valve(m, 810, y, LT_PUMP_VALVES[i].suction);
  m.machine(762, y, `cw-ltp${i}`, {
    name: `L.T P.${n}`,
    shows: `ltPump${n}`,
    on440V: true,
    leftward: true,
    ...order('ltPump', i),
  });
  valve(m, 714, y, LT_PUMP_VALVES[i].discharge);
}

function cooler(m: CoolingMimic, i: number): void {
  const { swIn, swOut, fwIn, fwOut, threeWay } = COOLER_VALVES[i];
  const at = COOLERS[i];
  m.box(450, at.out - 14, 102, at.in - at.out + 28, { text: [`No.${i + 1} CENTRAL`, 'FW COOLER 60%'] });
  valve(m, 430, at.out, swOut);
  valve(m, 430, at.in, swIn, { side: 'below' });
  valve(m, 571, at.out, fwOut);
  valve(m, 571, at.in, fwIn, { side: 'below' });
  m.regulator(609, at.out, threeWay, {
    port: 'threeWay',
    tone: s => (s.cool.tc3wayPos > 50 ? 'good' : 'warn'),
    group: 'tc3:lt',
    ...order('threeWayMode'),
  });
}

/* ---- the loop ---- */

function loop(m: CoolingMimic): void {
  m.label(766, SUPPLY - 7, 'L.T SUPPLY 36°C');
  m.box(848, 56, 70, 88, { text: ['§4.3', 'CONSUMERS'] });
  m.tank(728, 230, 78, 40, 'ltExpansion', {
    name: 'L.T EXP TK',
    size: '1.0m³',
    medium: 'jcw',
    low: COOL_DATA.expLowPct,
    channel: 'COOL-EXP',
    level: s => s.cool.expLevel,
  });
  valve(m, 836, 224, 'LC081', { side: 'right', upright: true });
  valve(m, 702, 239, 'LC083', { side: 'left' });
  valve(m, 702, 261, 'LC088', { side: 'left' });
}
