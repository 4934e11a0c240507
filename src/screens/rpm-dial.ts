import { ENGINE } from '../plant/kit/engine';
import { attributeOf, textOf } from './kit/dom';
import { draw, drawing, label } from './kit/draw';
import type { Live } from './kit/panel';

/** The shaft's speed on a round scale, as in the wheelhouse. Astern shows in the figure, not on the scale. */
const SCALE = { to: 100, step: 10, sweep: 2.4 } as const; // rpm, rpm, degrees a rpm
const ASTERN = -0.2; // rpm; a shaft at rest trembles around zero

const turn = (rpm: number): number => SCALE.sweep * (rpm - SCALE.to / 2); // degrees from straight up
const point = (rpm: number, reach: number): readonly [x: number, y: number] => {
  const angle = (turn(rpm) * Math.PI) / 180;
  return [Number((reach * Math.sin(angle)).toFixed(2)), Number((-reach * Math.cos(angle)).toFixed(2))];
};
const arc = (from: number, to: number): string =>
  `M${point(from, 88)}A88 88 0 ${turn(to) - turn(from) > 180 ? 1 : 0} 1 ${point(to, 88)}`;

export const rpmDial: Live = host => {
  const svg = drawing(host, 220, 170, 'Engine speed');
  svg.setAttribute('viewBox', '-110 -98 220 170');
  svg.classList.add('rpm-dial');
  draw(svg, 'path', { d: arc(0, ENGINE.smcrRpm), class: 'tick' });
  draw(svg, 'path', { d: arc(ENGINE.smcrRpm, SCALE.to), class: 'tick over' });
  for (let rpm = 0; rpm <= SCALE.to; rpm += SCALE.step) {
    const over = rpm >= ENGINE.smcrRpm;
    draw(svg, 'path', { d: `M${point(rpm, 78)}L${point(rpm, 88)}`, class: over ? 'tick over' : 'tick' });
    const [x, y] = point(rpm, 66);
    label(svg, x, y + 3.5, String(rpm));
  }
  const needle = draw(svg, 'path', { d: 'M-2.5 0L0 -80L2.5 0Z', class: 'needle' });
  draw(svg, 'circle', { r: 5, class: 'hub' });
  const figure = label(svg, 0, 50, '0.0', 'middle', 'val big');
  const pointTo = attributeOf(needle, 'transform');
  const write = textOf(figure);
  return ({ rpm }) => {
    const speed = Math.abs(rpm);
    pointTo(`rotate(${turn(Math.min(SCALE.to, speed)).toFixed(1)})`);
    write(`${speed.toFixed(1)}${rpm < ASTERN ? ' AST' : ''}`);
  };
};
