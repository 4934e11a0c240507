/** Control boards of the bilge room: the oil-content monitor, the pump starter and the flooding drill. */
import type { Simulation } from '../../core/simulation';
import { costs } from '../../panels/bilge-costs';
import { idle, orders, refusals } from '../../panels/bilge-panel';
import { separatorRuns } from '../../plant/bilge/bilge-separator';
import { BILGE_DATA } from '../../plant/bilge/bilge-tables';
import { withLabel } from '../../zaza3r/confirm';
import { LAMP_COLOURS } from '../../zaza3r/library/board.parts';
import { cabinet } from '../../zaza3r/library/cabinets.parts';
import type { Pen } from '../../zaza3r/library/canvases';
import { drawText } from '../../zaza3r/library/face-drawing';
import { board, joinBoards } from '../../zaza3r/live/board';
import { MONITOR_DOOR, MONITOR_POST } from './bilge.parts';
import { KEY_TEXTS, START_KEY } from './bilge-texts';

const isSeparatorRunning = ({ bilge }: Simulation): boolean => separatorRuns(bilge);

const MONITOR_FACE = board({ w: 480, h: 520, paint: 'insul' }, [
  { plate: [40, 24, 400, 52], text: 'OIL CONTENT MONITOR' },
  {
    display: [70, 104, 340, 132],
    content: ship => `${isSeparatorRunning(ship)} ${ship.bilge.ppm.toFixed(1)} ${ship.bilge.ppmAlarm}`,
    paint: (pen, w, h, ship) => showOil(pen, w, h, isSeparatorRunning(ship), ship.bilge),
  },
  { lamp: [110, 326, 22], colour: 'green', caption: 'MEASURES', lit: isSeparatorRunning },
  { lamp: [240, 326, 22], colour: 'red', caption: '> 15 ppm', lit: ({ bilge }) => bilge.ppmAlarm },
  {
    lamp: [370, 326, 22],
    colour: 'amber',
    caption: 'RECIRC',
    lit: ship => isSeparatorRunning(ship) && ship.bilge.threeWay === 'RECIRC',
  },
  { plate: [70, 400, 340, 44], text: 'ALARM 15 ppm · MEPC.107(49)', look: 'yellow' },
  { plate: [70, 456, 340, 36], text: 'SV10 · SV15 · SV16 → CV371', look: 'none' },
]);

/** Display of the oil content: dark while the separator is off, red above the limit. */
function showOil(pen: Pen, w: number, h: number, lit: boolean, { ppm }: Simulation['bilge']): void {
  pen.fillStyle = !lit ? '#10161c' : ppm > BILGE_DATA.ppmLimit ? '#8c2020' : '#1d6b3a';
  pen.fillRect(0, 0, w, h);
  if (lit) drawText(pen, `${ppm.toFixed(1)} ppm`, w / 2, 0.54 * h, 0.5 * h, '#eafff2', { bold: true });
}
export const MONITOR_BOARD = joinBoards({ door: { board: MONITOR_FACE, at: MONITOR_DOOR } }, MONITOR_POST);

const hasPower = (ship: Simulation): boolean => ship.lvPowerAvailable();
const STARTER = { w: 0.84, h: 1.7, d: 0.4 };
const STARTER_FACE = board({ w: 700, h: 640 }, [
  { plate: [30, 10, 640, 60], text: 'BILGE, FIRE & G/S PUMPS' },
  { lamp: [120, 170, 24], colour: 'white', caption: 'SOURCE', lit: hasPower },
  { lamp: [350, 170, 24], colour: 'green', caption: 'No.1 RUN', lit: ship => hasPower(ship) && ship.bilge.bfgs1 },
  { lamp: [580, 170, 24], colour: 'green', caption: 'No.2 RUN', lit: ship => hasPower(ship) && ship.bilge.bfgs2 },
  {
    button: [230, 330, 34],
    caption: 'START',
    colour: ship => LAMP_COLOURS.green[Number(hasPower(ship) && ship.bilge.bilgePump)],
    control: {
      ...KEY_TEXTS.start,
      press: orders.startPumps,
      confirm: ship => withLabel(START_KEY, refusals.pumps(ship)),
      idle: idle.startPumps,
      costs: costs.pumps,
    },
  },
  {
    button: [470, 330, 34],
    caption: 'STOP',
    colour: ship => LAMP_COLOURS.red[Number(hasPower(ship) && !ship.bilge.bilgePump)],
    control: { ...KEY_TEXTS.stop, press: orders.stopPumps, idle: idle.stopPumps },
  },
  { plate: [130, 440, 440, 44], text: 'STARTS THE DUTY PUMP', look: 'none' },
]);
export const GROUP_STARTER = joinBoards(
  { door: { board: STARTER_FACE, at: [0, 1.22, STARTER.d / 2 + 0.02] } },
  cabinet(STARTER.w, STARTER.h, STARTER.d),
);

const DRILL = { w: 0.5, h: 1.3, d: 0.34 };
const DRILL_FACE = board({ w: 400, h: 460 }, [
  { plate: [20, 10, 360, 60], text: 'FLOODING DRILL', look: 'yellow' },
  { lamp: [200, 190, 34], colour: 'red', caption: 'WATER COMES IN', lit: ({ bilge }) => bilge.floodRate > 0 },
  { knob: [200, 350, 40], positions: ['OFF', 'FLOOD'], position: ({ bilge }) => (bilge.floodRate > 0 ? 1 : 0) },
]);
export const DRILL_PANEL = joinBoards(
  { door: { board: DRILL_FACE, at: [0, 0.92, DRILL.d / 2 + 0.02] } },
  cabinet(DRILL.w, DRILL.h, DRILL.d),
);
