/** Fixed decimals with the sign always shown, and never a minus on a zero: "+0.12", "-34", "+0.00". */
export function signed(v: number, decimals: number): string {
  const text = v.toFixed(decimals);
  const sign = Number(text) < 0 ? '' : '+';
  return sign + text.replace(/^-(?=[0.]*$)/, '');
}

/** Fixed decimals, and a dash for a value that is missing or not a number. */
export const fmt = (v: unknown, decimals = 1): string =>
  typeof v === 'number' && !Number.isNaN(v) ? v.toFixed(decimals) : '—';
