/** Fixed decimals with the sign always shown, and never a minus on a zero: "+0.12", "-34", "+0.00". */
export function signed(v: number, decimals: number): string {
  const text = v.toFixed(decimals);
  const sign = Number(text) < 0 ? '' : '+';
  return sign + text.replace(/^-(?=[0.]*$)/, '');
}
