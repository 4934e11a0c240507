/**
 * Four rams turn the rudder stock through a fork tiller. Each crosshead is held between two rams in line, so it moves
 * straight fore and aft by R·tan θ, and the fork slides over it.
 */
import { ramOilFlow, sideDeg } from '../../panels/steer-panel';
import { attributeWriter, stateClassWriter, textWriter } from '../kit/dom';
import { draw, groupAt, label, labelLines } from '../kit/draw';
import type { SteerMimic } from './steer-drawing';

const ARM = 68; // radius of the tiller: 970 mm, the scale of all dimensions here
const DIE = 14; // radius of a crosshead
const RAM = { length: 114, r: 12.5 } as const;
const BARREL = { gland: 62, end: 194, r: 17 } as const; // distances from the stock, fore and aft
const FACE = DIE + RAM.length; // from the centre of the crosshead to the end of the ram in the oil
const OIL_FROM = BARREL.end - 5;

const SCALE = 0.75;
const STOCK = { x: 128, y: 186 } as const;

/** Where the pipes meet the cylinders, in drawing units. */
export const TILLER_ARMS = { port: STOCK.x - ARM * SCALE, stbd: STOCK.x + ARM * SCALE } as const;
export const CYLINDERS = {
  forward: STOCK.y - (BARREL.end + 4) * SCALE,
  aft: STOCK.y + (BARREL.end + 4) * SCALE,
  side: BARREL.r * SCALE,
} as const;

/**
 * `arm` 1 is to starboard, `end` 1 is aft. The rams of system 1 press the rudder to starboard, those of system 2 to
 * port.
 */
const CYLS = [
  { no: 1, arm: -1, end: -1, system: 1 },
  { no: 2, arm: 1, end: 1, system: 1 },
  { no: 3, arm: -1, end: 1, system: 2 },
  { no: 4, arm: 1, end: -1, system: 2 },
] as const;

export function ramGear(m: SteerMimic): void {
  const { x, y } = STOCK;
  label(m.svg, x, y - 122, 'FWD ▲');
  label(m.svg, x, y + 146, 'AFT ▼');
  const gear = groupAt(m.svg, x, y, { class: 'stg-gear', transform: `translate(${x} ${y}) scale(${SCALE})` });
  const blade = draw(gear, 'path', { d: 'M-7 0V104L0 112L7 104V0', class: 'blade', 'data-stg': 'blade' });
  labelLines(m.svg, x, y + 102, ['RUDDER', '(below the flat)']);
  for (const cylinder of CYLS) cylinderOf(m, gear, cylinder);
  const heads = ([-1, 1] as const).map(arm => {
    const head = groupAt(gear, arm * ARM, 0, { 'data-stgcross': arm < 0 ? 'P' : 'S' });
    draw(head, 'circle', { r: DIE, class: 'ram' });
    return { arm, move: attributeWriter(head, 'transform') };
  });
  carrier(gear);
  const tiller = forkTiller(gear);
  const text = label(m.svg, x, y + 4, '0.0°', 'middle', 'val');
  text.setAttribute('data-stg', 'angletext');

  const turns = [blade, tiller].map(part => attributeWriter(part, 'transform'));
  const write = textWriter(text);
  m.onRefresh(({ steer: { angle } }) => {
    // With starboard rudder its after end swings to starboard: anticlockwise, seen from above.
    for (const turn of turns) turn(`rotate(${(-angle).toFixed(2)})`);
    for (const { arm, move } of heads) move(`translate(${arm * ARM} ${travel(angle, arm).toFixed(2)})`);
    write(sideDeg(angle));
  });
}

/** Travel of a crosshead, positive aft. */
const travel = (angle: number, arm: -1 | 1): number => -arm * ARM * Math.tan((angle * Math.PI) / 180);

function cylinderOf(m: SteerMimic, gear: Element, { no, arm, end, system }: (typeof CYLS)[number]): void {
  const { gland, end: far, r } = BARREL;
  const cylinder = groupAt(gear, arm * ARM, 0);
  const from = Math.min(end * gland, end * far);
  draw(cylinder, 'rect', { x: -r, y: from, width: 2 * r, height: far - gland, class: 'barrel' });
  draw(cylinder, 'rect', { x: -RAM.r - 1, y: from, width: 2 * RAM.r + 2, height: far - gland, class: 'bore' });
  const oil = draw(cylinder, 'rect', { x: -RAM.r, width: 2 * RAM.r, class: 'oil', 'data-stgoil': no });
  const ram = draw(cylinder, 'rect', {
    x: -RAM.r,
    width: 2 * RAM.r,
    height: RAM.length,
    class: 'ram',
    'data-stgram': no,
  });
  draw(cylinder, 'path', { d: `M${-r - 3} ${end * far}H${r + 3}V${end * (far + 5)}H${-r - 3}Z`, class: 'barrel' });
  draw(cylinder, 'path', { d: `M${-r - 3} ${end * gland}H${r + 3}V${end * (gland + 9)}H${-r - 3}Z`, class: 'barrel' });

  const [x, anchor] = arm < 0 ? ([STOCK.x - 70, 'end'] as const) : ([STOCK.x + 70, 'start'] as const);
  labelLines(m.svg, x, STOCK.y + end * 98, [`No.${no} CYL`, `SYSTEM ${system}`], anchor);

  const place = attributeWriter(ram, 'y');
  const [top, height] = [attributeWriter(oil, 'y'), attributeWriter(oil, 'height')];
  const paint = stateClassWriter<'presses' | 'relieves' | 'draws'>(oil);
  m.onRefresh(sim => {
    const head = travel(sim.steer.angle, arm);
    const face = head + end * FACE;
    place((end > 0 ? head + DIE : face).toFixed(2));
    const column = Math.max(2, end * (end * OIL_FROM - face));
    top((end > 0 ? OIL_FROM - column : -OIL_FROM).toFixed(2));
    height(column.toFixed(2));
    const way = ramOilFlow(sim.steer, system);
    paint(way === 0 ? '' : way < 0 ? 'draws' : sim.steer.relief ? 'relieves' : 'presses');
  });
}

/** The bearing that carries the rudder, with its eight grease points. */
function carrier(gear: Element): void {
  draw(gear, 'circle', { r: 44, class: 'carrier' });
  for (let i = 0; i < 8; i++) {
    const a = ((i + 0.5) * Math.PI) / 4;
    draw(gear, 'circle', { cx: 39 * Math.cos(a), cy: 39 * Math.sin(a), r: 2, class: 'nipple' });
  }
}

function forkTiller(gear: Element): SVGElement {
  const tiller = groupAt(gear, 0, 0, { class: 'tiller', 'data-stg': 'tiller' });
  // Two beams, each with a jaw long enough for the crosshead when the rudder is at its stop.
  const jaw = `M26 -13H48V-19H96V-10H56V10H96V19H48V13H26Z`;
  for (const turn of [0, 180]) draw(tiller, 'path', { d: jaw, transform: `rotate(${turn})` });
  draw(tiller, 'circle', { r: 33 });
  draw(tiller, 'rect', { x: -4, y: -32, width: 8, height: 7, class: 'wedge' });
  return tiller;
}
