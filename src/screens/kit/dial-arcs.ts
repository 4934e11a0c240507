/** Point on a circle around the origin. `reach` is its radius; `degrees` count clockwise from the top. */
export const pointOnCircle = (reach: number, degrees: number): readonly [x: number, y: number] => {
  const a = (degrees * Math.PI) / 180;
  return [Number((reach * Math.sin(a)).toFixed(2)), Number((-reach * Math.cos(a)).toFixed(2))];
};

/** SVG path of an arc. */
export const arcPath = (reach: number, from: number, to: number): string =>
  `M${pointOnCircle(reach, from).join(' ')}A${reach} ${reach} 0 ${to - from > 180 ? 1 : 0} 1 ${pointOnCircle(reach, to).join(' ')}`;

/** SVG path of a radial line between two radii: a tick of the scale or a spoke. */
export const radialPath = (from: number, to: number, degrees: number): string =>
  `M${pointOnCircle(from, degrees).join(' ')}L${pointOnCircle(to, degrees).join(' ')}`;
