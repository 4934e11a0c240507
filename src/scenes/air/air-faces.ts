/** The instrument faces of the starting-air room: a local panel on each compressor, the master panel and the duty selector. */
import { limitOf } from '../../core/alarms/limits';
import type { Simulation } from '../../core/simulation';
import { type AirCompressorId, airCompressor } from '../../panels/air-panel';
import { type AirCompressor, isRunning } from '../../plant/air/air-compressor';
import type { Pen } from '../../zaza3r/library/canvases';
import { bar, drawPanel, drawText, INK, lamp, miniDial } from '../../zaza3r/library/face-drawing';
import type { RoomDisplay, ShipFunction } from '../../zaza3r/live/live-spec';
import { isPowered } from '../../zaza3r/live/plant-state';
import { COMPRESSORS, DUTY_SELECTOR_AT, MASTER_PANEL_AT, portAt } from './air-layout';
import { COMPRESSOR_PORTS } from './compressor.parts';

const TITLES: Partial<Record<AirCompressorId, string>> = {
  m0: 'MAIN A/C No.1',
  m1: 'MAIN A/C No.2',
  m2: 'MAIN A/C No.3',
  t: 'TOPPING-UP A/C',
};
const LOW = limitOf('PT 8501', 'lo'); // bar
const [HIGH_TEMP, LOW_OIL] = [limitOf('TE 8511', 'hi'), limitOf('LS 8512', 'lo')]; // °C; litres of oil
const oneDecimal = (v: number): string => v.toFixed(1);

/** Makes a panel that goes dark without 440 V. */
const darkWithoutPower = (face: Pick<RoomDisplay, 'content' | 'paint'>): Pick<RoomDisplay, 'content' | 'paint'> => ({
  content: (...now) => (isPowered(...now) ? face.content(...now) : ''),
  paint(pen, w, h, ...now) {
    if (isPowered(...now)) face.paint(pen, w, h, ...now);
    else drawPanel(pen, w, h, INK.ground, INK.edge, 2);
  },
});

function paintCompressor(pen: Pen, w: number, h: number, u: AirCompressor, title: string, duty: boolean | null): void {
  drawPanel(pen, w, h, INK.ground, INK.edge, 2);
  drawText(pen, title, 0.04 * w, 0.1 * h, 0.105 * h, INK.bright, { bold: true, align: 'left' });
  if (duty !== null) {
    const [word, ink] = duty ? ['DUTY', INK.amber] : ['STAND-BY', INK.dim];
    drawText(pen, word, 0.96 * w, 0.1 * h, 0.105 * h, ink, { bold: true, align: 'right' });
  }
  miniDial(pen, 0.2 * w, 0.44 * h, 0.2 * h, u.p1 / 10, null, 'P1 bar', oneDecimal(u.p1));
  miniDial(pen, 0.5 * w, 0.44 * h, 0.2 * h, u.p2 / 35, 33 / 35, 'P2 bar', oneDecimal(u.p2));
  bar(pen, 0.7 * w, 0.4 * h, 0.26 * w, 0.075 * h, {
    share: u.airTemp / 100,
    ink: u.airTemp >= 80 ? INK.scaleRed : u.airTemp >= HIGH_TEMP ? INK.amber : INK.blue,
    label: 'TE 8511',
    value: `${u.airTemp.toFixed(0)}°C`,
    marks: [HIGH_TEMP / 100, 0.8],
  });
  bar(pen, 0.7 * w, 0.6 * h, 0.26 * w, 0.075 * h, {
    share: u.oil / 14,
    ink: u.oil <= 9 ? INK.scaleRed : u.oil < LOW_OIL ? INK.amber : INK.good,
    label: 'LS 8512',
    value: `${oneDecimal(u.oil)}L`,
    marks: [LOW_OIL / 14],
  });
  const lamps = [
    ['RUN', isRunning(u), INK.run],
    ['DRN', u.draining, INK.blue],
    ['Y5', u.waterValve, INK.blue],
    ['TRIP', u.state === 'TRIPPED', INK.alarm],
  ] as const;
  lamps.forEach(([label, lit, ink], i) => lamp(pen, (0.12 + 0.2 * i) * w, 0.8 * h, 0.055 * h, lit, ink, label));
  drawText(pen, `${oneDecimal(u.runHours)} h`, 0.96 * w, 0.92 * h, 0.085 * h, INK.dim, { align: 'right' });
}

const compressorFaces = COMPRESSORS.map(({ key, at, scale }, i): RoomDisplay => {
  const main = key !== 't';
  const duty: ShipFunction<boolean | null> = ({ air }) => (main ? air.leadIdx === i : null);
  return {
    at: portAt(at, COMPRESSOR_PORTS.face, scale),
    size: [0.42 * scale, 0.21 * scale],
    px: [256, 128],
    ...darkWithoutPower({
      content(ship) {
        const u = airCompressor(ship.air, key);
        const figures = [u.p1 * 10, u.p2 * 10, u.airTemp, u.oil * 10, u.runHours * 10].map(Math.round);
        return [u.state, ...figures, u.draining, u.waterValve, duty(ship)].join(' ');
      },
      paint: (pen, w, h, ship) =>
        paintCompressor(pen, w, h, airCompressor(ship.air, key), TITLES[key] ?? '', duty(ship)),
    }),
  };
});

function paintMaster(pen: Pen, w: number, h: number, { air }: Simulation): void {
  drawPanel(pen, w, h, INK.master, INK.panelEdge, 3);
  const line = (text: string, y: number, size: number, ink: string, bold = false) =>
    drawText(pen, text, w / 2, y * h, size * h, ink, { bold, room: 0.92 * w });
  line('MAIN AIR COMPRESSOR', 0.058, 0.048, INK.bright, true);
  line('CONTROL PANEL', 0.108, 0.048, INK.bright, true);
  const box = (text: string, x: number, lit: boolean, ink: string): void => {
    pen.fillStyle = lit ? ink : INK.track;
    pen.fillRect(x * w, 0.17 * h, 0.38 * w, 0.075 * h);
    pen.strokeStyle = INK.rim;
    pen.lineWidth = 1;
    pen.strokeRect(x * w, 0.17 * h, 0.38 * w, 0.075 * h);
    drawText(pen, text, (x + 0.19) * w, 0.2075 * h, 0.042 * h, lit ? INK.onLit : INK.dim, { bold: true });
  };
  box('AUTO', 0.08, air.compressorAuto, INK.run);
  box('MANUAL', 0.54, !air.compressorAuto, INK.amber);
  const header = air.startAirPressure;
  line('HEADER  PT 8501', 0.31, 0.04, INK.label);
  line(`${oneDecimal(header)} bar`, 0.39, 0.105, header < LOW ? INK.alarm : header < 20 ? INK.amber : INK.good, true);
  bar(pen, 0.1 * w, 0.47 * h, 0.8 * w, 0.035 * h, {
    share: header / 35,
    ink: header < 20 ? INK.amber : INK.good,
    marks: [LOW / 35, 33 / 35],
  });
  air.units.forEach((unit, i) => {
    const x = (0.22 + 0.28 * i) * w;
    const tripped = unit.state === 'TRIPPED';
    lamp(pen, x, 0.6 * h, 0.03 * h, tripped || isRunning(unit), tripped ? INK.alarm : INK.run, `No.${i + 1}`);
    if (i === air.leadIdx) drawText(pen, 'DUTY', x, 0.69 * h, 0.03 * h, INK.amber, { bold: true });
  });
  [
    `CUT-IN   ${oneDecimal(air.dutyCutIn)} bar`,
    `STAND-BY ${oneDecimal(air.dutyCutIn - 2)} / ${oneDecimal(air.dutyCutIn - 3.5)}`,
    `CUT-OUT  ${oneDecimal(air.cutOut)} bar`,
    `TOPPING  ${oneDecimal(air.topCutIn)}–${oneDecimal(air.topCutOut)}`,
    'SAFETY   33.0 barG',
  ].forEach((text, i) => drawText(pen, text, 0.1 * w, (0.74 + 0.048 * i) * h, 0.034 * h, INK.label, { align: 'left' }));
}

const UP = -Math.PI / 2;
const STEP = 0.72; // radians between two positions of the selector
function paintDuty(pen: Pen, w: number, h: number, { air }: Simulation): void {
  const duty = air.leadIdx;
  drawPanel(pen, w, h, INK.duty, INK.panelEdge, 3);
  drawText(pen, 'DUTY', w / 2, 0.087 * h, 0.075 * h, INK.bright, { bold: true });
  drawText(pen, 'SELECTOR', w / 2, 0.177 * h, 0.075 * h, INK.bright, { bold: true, room: 0.92 * w });
  const [x, y, r] = [w / 2, 0.52 * h, 0.26 * Math.min(w, h)];
  const disc = (radius: number, fill: string, rim: string): void => {
    pen.beginPath();
    pen.arc(x, y, radius, 0, 7);
    pen.fillStyle = fill;
    pen.fill();
    pen.strokeStyle = rim;
    pen.lineWidth = 2;
    pen.stroke();
  };
  disc(1.3 * r, INK.ground, INK.edge);
  const at = (i: number): number => UP + STEP * (i - 1);
  for (const i of [0, 1, 2]) {
    const ink = i === duty ? INK.amber : INK.dim;
    drawText(pen, String(i + 1), x + 1.62 * r * Math.cos(at(i)), y + 1.62 * r * Math.sin(at(i)), 0.46 * r, ink, {
      bold: true,
    });
  }
  disc(r, INK.knob, INK.knobRim);
  pen.beginPath();
  pen.moveTo(x, y);
  pen.lineTo(x + 0.86 * r * Math.cos(at(duty)), y + 0.86 * r * Math.sin(at(duty)));
  pen.strokeStyle = INK.amber;
  pen.lineWidth = Math.max(3, 0.2 * r);
  pen.stroke();
  drawText(pen, `LEAD  MAIN No.${duty + 1}`, w / 2, 0.92 * h, 0.055 * h, INK.label, { room: 0.92 * w });
}

export const AIR_FACES: readonly RoomDisplay[] = [
  ...compressorFaces,
  {
    at: [MASTER_PANEL_AT[0], 1.02, MASTER_PANEL_AT[2] + 0.232],
    size: [0.66, 1.14],
    px: [224, 388],
    ...darkWithoutPower({
      content({ air }) {
        const units = air.units.map(unit => Number(isRunning(unit)) + (unit.state === 'TRIPPED' ? 2 : 0)).join('');
        const limits = [air.dutyCutIn, air.cutOut, air.topCutIn, air.topCutOut].map(oneDecimal);
        return [air.compressorAuto, air.leadIdx, Math.round(air.startAirPressure * 10), units, ...limits].join(' ');
      },
      paint: paintMaster,
    }),
  },
  {
    at: [DUTY_SELECTOR_AT[0], 0.94, DUTY_SELECTOR_AT[2] + 0.207],
    size: [0.32, 0.74],
    px: [160, 370],
    content: ({ air }) => String(air.leadIdx),
    paint: paintDuty,
  },
];
