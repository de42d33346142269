/** One figure beside its budget. A time beyond it counts only when the machine had time for us. */
export function figureLine(name: string, value: number, budget: number, unit: string, wasBusy: boolean): string {
  const isGood = value <= budget;
  const mark = isGood ? '✓' : wasBusy ? '?' : '✗';
  const line = `${mark} ${name.padEnd(60)} ${format(value).padStart(8)} ${unit}   budget ${format(budget)} ${unit}`;
  return isGood || !wasBusy ? line : `${line}   The machine is busy: measure again later.`;
}

const format = (value: number) => (value >= 100 ? value.toFixed(0) : value.toFixed(2));
