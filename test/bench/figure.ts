/** What is measured over and over. Returned numbers are the figure itself; otherwise it is the time that a call took. */
type Measured = () => unknown;

export interface Figure {
  name: string;
  budget: number;
  unit: string;
  /** Runs once, outside the measured time. */
  prepare: () => Measured | Promise<Measured>;
}

export const figures: Figure[] = [];

/**
 * Enters a figure that `npm run bench` prints beside its budget. `prepare` sets everything up and returns
 * the function that is measured.
 */
export function figure(
  name: string,
  { budget, unit = 'ms' }: { budget: number; unit?: string },
  prepare: Figure['prepare'],
): void {
  figures.push({ name, budget, unit, prepare });
}
