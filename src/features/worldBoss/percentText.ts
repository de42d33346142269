/** A share of 1 in per cent, with three digits at most. It is cut, not rounded: 100% means that nothing is missing. */
export function percentText(share: number): string {
  const percent = share > 0 ? 100 * share : 0;
  const digits = percent < 10 ? 100 : 10;
  // 0.29 × 100 is a little less than 29.
  return `${Math.floor(percent * digits + 1e-6) / digits}%`;
}
