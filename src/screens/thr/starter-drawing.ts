/**
 * Starter of the thruster's motor. It runs on the upper path. The lower path starts it through the 65 % tap of an
 * auto-transformer, whose other end is the star point.
 */
import * as thruster from '../../panels/thruster-panel';
import { THR_DATA } from '../../plant/thruster/thruster-tables';
import { pointOnCircle } from '../kit/dial-arcs';
import { classSwitch } from '../kit/dom';
import { draw, BREAKER_END as END, groupAt, label } from '../kit/draw';
import { type Mimic, type MimicWire, mimic } from '../kit/mimic';

type Starter = Mimic<typeof thruster>;

const BUS = 34;
const FEEDER = { x: 110, y: 84 } as const;
const RUN = 146; // y of the path on which the motor runs
const START = 200; // y of the path that starts it
const X = { fork: 160, km1: 226, winding: 330, km2: 410, join: 470, motor: 560 } as const;
const TAP = START + 28;
const FOOT = START + 80; // y of the winding's lower end
const STAR = 334;

const WIRES: readonly MimicWire<typeof thruster>[] = [
  ['f-bus', `M${FEEDER.x} ${BUS}V${FEEDER.y - END.drawOut}`, 'hv', 'bus', 'feeder'],
  ['f-down', `M${FEEDER.x} ${FEEDER.y + END.drawOut}V${RUN}H${X.fork}`, 'hv', 'feeder', 'feeder'],
  ['to-km2', `M${X.fork} ${RUN}H${X.km2 - END.fixed}`, 'hv', 'feeder', 'direct'],
  ['km2-motor', `M${X.km2 + END.fixed} ${RUN}H${X.join}`, 'hv', 'motor', 'direct'],
  ['to-km1', `M${X.fork} ${RUN}V${START}H${X.km1 - END.fixed}`, 'hv', 'feeder', 'byTransformer'],
  ['km1-at', `M${X.km1 + END.fixed} ${START}H${X.winding}`, 'hv', 'transformer', 'byTransformer'],
  ['at-motor', `M${X.winding + 7} ${TAP}H${X.join}V${RUN}`, 'hv', 'motor', 'byTransformer'],
  ['at-km3', `M${X.winding} ${FOOT}V${FOOT + 14}`, 'hv', 'transformer'],
  ['km3-star', `M${X.winding} ${FOOT + 14 + 2 * END.fixed}V${STAR - 10}`, 'hv', 'starPoint'],
  ['motor', `M${X.join} ${RUN}H${X.motor - 32}`, 'hv', 'motor', 'feeder'],
  ['bus', `M20 ${BUS}H330`, 'hv bus', 'bus'],
];

export const starterDrawing = mimic(926, 348, 'Starter of the bow thruster', thruster, m => {
  m.svg.id = 'thr-rvat';
  m.wires(WIRES);
  m.label(20, BUS - 12, '6.6 kV MAIN BUS No.1', 'start');
  m.breaker(FEEDER.x, FEEDER.y, 'thr-feeder', {
    name: 'PNL 1 feeder 400 A (SEPAM M1M)',
    shows: 'mainPower',
    closed: s => s.thruster.feederClosed(),
    drawOut: true,
    out: s => s.thruster.drawnOut(),
    press: thruster.orders.mainPower,
  });
  m.breaker(X.km2, RUN, 'thr-km2', {
    name: 'KM2 run',
    shows: 'km2',
    closed: s => s.thruster.km2,
    horizontal: true,
    side: 'above',
  });
  m.breaker(X.km1, START, 'thr-km1', {
    name: 'KM1 line',
    shows: 'km1',
    closed: s => s.thruster.km1,
    horizontal: true,
    side: 'above',
  });
  m.breaker(X.winding, FOOT + 14 + END.fixed, 'thr-km3', {
    name: 'KM3 star',
    shows: 'km3',
    closed: s => s.thruster.km3,
  });
  transformer(m);
  motor(m);
  ammeter(m);
});

/** An auto-transformer: a single winding, with the motor on one of its taps. */
function transformer(m: Starter): void {
  const turns = Array.from({ length: 8 }, () => 'a6 5 0 0 1 0 10').join('');
  const coil = draw(m.svg, 'path', { d: `M${X.winding} ${START}${turns}`, class: 'thr-coil' });
  const alive = classSwitch(coil, 'live');
  m.onRefresh(sim => alive(thruster.live(sim).transformer));
  m.label(X.winding - 12, TAP + 8, 'AUTO-TR 65 % tap', 'end');
  const star = groupAt(m.svg, X.winding, STAR - 8, { class: 'thr-star' });
  draw(star, 'path', { d: 'M0 -2V6M0 6L-8 12M0 6L8 12' });
  label(m.svg, X.winding + 14, STAR, 'star point', 'start');
}

function motor(m: Starter): void {
  m.machine(X.motor, RUN, 'thr-motor', { letter: 'M', r: 32, shows: 'motor' });
  m.label(X.motor, RUN - 58, 'HHI 6.6 kV · 8-pole', 'middle', 'lbl lit');
  m.label(X.motor, RUN - 45, `${THR_DATA.ratedKw / 1000} MW`);
  m.text(X.motor, RUN + 50, { id: 'thr-motorstate', text: 'motor' });
}

const FULL = 2000; // A
const DIAL = { x: 788, y: 172, r: 88, sweep: 240 } as const;

function ammeter(m: Starter): void {
  const { flc, tapAmpsMult, lraPct } = THR_DATA;
  const marks: readonly (readonly [amps: number, name: string])[] = [
    [flc, 'FLC 323'],
    [flc * tapAmpsMult, '2.5× tap'],
    [(flc * lraPct) / 100, '6× DOL'],
  ];
  m.dial(
    DIAL.x,
    DIAL.y,
    'thr-ammeter',
    '',
    { r: DIAL.r, to: FULL, normal: [0, flc], limits: marks.map(([amps]) => amps), unit: 'A', digits: 0 },
    {
      channel: 'THR-MOL',
      value: s => s.thruster.motorAmps,
      tone: s => (s.thruster.motorAmps > flc ? 'warn' : ''),
    },
  );
  m.label(DIAL.x, DIAL.y - DIAL.r - 28, 'DRIVE-MOTOR AMMETER', 'middle', 'lbl lit');
  for (const [amps, name] of marks) {
    const angle = -DIAL.sweep / 2 + (DIAL.sweep * amps) / FULL;
    const [x, y] = pointOnCircle(DIAL.r + 8, angle);
    m.label(DIAL.x + x, DIAL.y + y + 3, name, x < 0 ? 'end' : 'start');
  }
}
