import { resetGame } from '#test/resetGame';
import { type Figure, figures } from './figure';
import { figureLine } from './figureLine';
import { isBusy } from './isBusy';
import { median } from './median';

import.meta.glob(['/src/**/*.bench.ts', '/sandbox/**/*.bench.ts'], { eager: true });

/** The engine compiles a function well only after it has run for a while. */
const WARM_UP_MS = 300;
const MEASURE_MS = 500;
const MIN_CALLS = 5;

async function report({ name, budget, unit, prepare }: Figure): Promise<void> {
  resetGame();
  const run = await prepare();
  await measure(run, WARM_UP_MS);
  const wasBusy = await isBusy();
  const value = median(await measure(run, MEASURE_MS));
  console.log(figureLine(name, value, budget, unit, wasBusy || (await isBusy())));
}

async function measure(run: () => unknown, forMs: number): Promise<number[]> {
  const values: number[] = [];
  const end = performance.now() + forMs;
  while (performance.now() < end || values.length < MIN_CALLS) {
    const start = performance.now();
    const result = run();
    const value = result instanceof Promise ? await result : result;
    values.push(typeof value === 'number' ? value : performance.now() - start);
  }
  return values;
}

const wanted = process.argv.slice(2).join(' ');
for (const each of figures.filter(({ name }) => name.includes(wanted))) await report(each);
