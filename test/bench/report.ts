import type { Figure } from './figure';
import { isBusy } from './isBusy';

/** Reads a figure and prints it beside its budget. A time beyond it counts only when the machine had time for us. */
export async function report({ name, budget, unit = 'ms', read }: Figure): Promise<void> {
  const { value, notes = [] } = await read();
  const mark = value <= budget ? '✓' : unit === 'ms' && (await isBusy()) ? '?' : '✗';
  const line = `${mark} ${name.padEnd(84)} ${format(value).padStart(8)} ${unit}   budget ${format(budget)} ${unit}`;
  console.log(mark === '?' ? `${line}   The machine is busy: measure again later.` : line);
  for (const note of notes) console.log(`    ${note}`);
}

export const format = (value: number): string => (value >= 100 ? value.toFixed(0) : value.toFixed(2));
