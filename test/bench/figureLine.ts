/** One figure beside its budget. */
export function figureLine(name: string, value: number, budget: number, unit: string): string {
  const mark = value <= budget ? '✓' : '✗';
  return `${mark} ${name.padEnd(60)} ${format(value).padStart(8)} ${unit}   budget ${format(budget)} ${unit}`;
}

const format = (value: number) => (value >= 100 ? value.toFixed(0) : value.toFixed(2));
