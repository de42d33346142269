import type { Figure } from './figure';
import { isBusy } from './isBusy';
import { slowness } from './slowness';

/** Reads a figure and prints it beside its budget. A time beyond it counts only when the machine had time for us. */
export async function report({ name, budget, unit = 'ms', isFixed, read }: Figure): Promise<void> {
  const { value, notes = [] } = await read();
  const factor = unit === 'ms' && !isFixed ? await slowness() : undefined;
  const mark = value <= budget * (factor ?? 1) ? '✓' : unit === 'ms' && (await isBusy()) ? '?' : '✗';
  const most = `${format(budget)} ${unit}${factor ? ` × ${format(factor)}` : ''}`;
  const line = `${mark} ${name.padEnd(84)} ${format(value).padStart(8)} ${unit}   budget ${most}`;
  console.log(mark === '?' ? `${line}   The machine is busy: measure again later.` : line);
  for (const note of notes) console.log(`    ${note}`);
}

export const format = (value: number): string => (value >= 100 ? value.toFixed(0) : value.toFixed(2));
