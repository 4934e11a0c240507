/** Points of a dial: 0° straight up, positive clockwise, so starboard lies to the right. */
export const rim = (reach: number, degrees: number): readonly [x: number, y: number] => {
  const a = (degrees * Math.PI) / 180;
  return [Number((reach * Math.sin(a)).toFixed(2)), Number((-reach * Math.cos(a)).toFixed(2))];
};

export const arcPath = (reach: number, from: number, to: number): string =>
  `M${rim(reach, from).join(' ')}A${reach} ${reach} 0 0 1 ${rim(reach, to).join(' ')}`;
