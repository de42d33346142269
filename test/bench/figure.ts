import { median } from './median';
import { threadMs } from './threadMs';

/** What is measured over and over. A returned number is the figure itself; otherwise the call's time is. */
type Measured = () => unknown;

export interface Budget {
  budget: number;
  /** Milliseconds when it is left out. */
  unit?: string;
  /** A time that a slower machine doesn't lengthen. */
  isFixed?: boolean;
}

export interface Reading {
  value: number;
  /** Printed below the figure: who is to blame, what was covered. */
  notes?: readonly string[];
}

export interface Figure extends Budget {
  name: string;
  read: () => Promise<Reading>;
}

/** The engine compiles a function well only after it has run for a while. */
const WARM_UP_MS = 300;
const MEASURE_MS = 500;
const MIN_CALLS = 9;

export const figures: Figure[] = [];

/**
 * Enters a figure that `npm run bench` prints beside its budget. `prepare` sets everything up and returns
 * the function that is measured.
 */
export function figure(name: string, budget: Budget, prepare: () => Measured | Promise<Measured>): void {
  figureOnce(name, budget, async () => {
    const run = await prepare();
    await measure(run, WARM_UP_MS);
    return { value: median(await measure(run, MEASURE_MS)) };
  });
}

/** A figure that is taken once, without a warm-up. */
export function figureOnce(name: string, budget: Budget, read: Figure['read']): void {
  figures.push({ name, ...budget, read });
}

/** For figures that come from one run: it takes place when the first of them asks. */
export function shared<Result>(run: () => Promise<Result>): () => Promise<Result> {
  let result: Promise<Result> | undefined;
  return () => {
    result ??= run();
    return result;
  };
}

export async function measure(run: Measured, forMs: number): Promise<number[]> {
  const values: number[] = [];
  const end = threadMs() + forMs;
  for (let before = threadMs(); before < end || values.length < MIN_CALLS; ) {
    const start = performance.now();
    const result = run();
    const value = result instanceof Promise ? await result : result;
    const passedMs = performance.now() - start;
    const after = threadMs();
    // Both times are never too low: the clock counts others' turns, too, and the thread's time its own reading.
    values.push(typeof value === 'number' ? value : Math.min(passedMs, after - before));
    before = after;
  }
  return values;
}
