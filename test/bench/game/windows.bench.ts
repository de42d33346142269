import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { figureOnce, type Reading, shared } from '../figure';
import { format } from '../report';
import { type Tour, type TourOrder, tourWindows } from './tourWindows';

const FIRST_MS = 50;
const AGAIN_MS = 8;
const SLOWEST_NAMED = 5;
/** One process for each core: two threads of one core slow each other. */
const PROCESSES = Math.ceil(availableParallelism() / 2);

const { WINDOWS = '', TOUR_ORDER } = process.env;

// The tour is shared among processes, which load this file too.
if (TOUR_ORDER) {
  const result = await tourWindows(JSON.parse(TOUR_ORDER));
  await new Promise(() => process.send?.(result, () => process.exit()));
}

const tour = shared(async (): Promise<Tour> => {
  const whole = await inProcesses(WINDOWS.split(/[ ,]+/).filter(Boolean));
  // Among hundreds of readings some meet a hiccup of the machine; a window that is slow is so in a new process too.
  const slow = whole.visits.filter(({ firstMs, againMs }) => firstMs > FIRST_MS || againMs > AGAIN_MS);
  const { visits: repeated } = slow.length ? await inProcesses(slow.map(({ name }) => name)) : whole;
  for (const visit of slow) {
    const { firstMs, againMs } = repeated.find(({ name }) => name === visit.name) ?? visit;
    visit.firstMs = Math.min(visit.firstMs, firstMs);
    visit.againMs = Math.min(visit.againMs, againMs);
  }
  return whole;
});

figureOnce('of all windows, the slowest at its first opening', { budget: FIRST_MS }, () => slowest('firstMs'));
figureOnce('of all windows, the slowest when it is opened again', { budget: AGAIN_MS }, () => slowest('againMs'));

figureOnce('of all windows, nodes, listeners and timers left after closing', { budget: 0, unit: 'more' }, async () => {
  const left = (await tour()).visits.flatMap(({ name, left }) => left.map(([what, count]) => ({ name, what, count })));
  return {
    value: left.reduce((sum, { count }) => sum + count, 0),
    notes: left.map(({ name, what, count }) => `${name}: ${count} × ${what}`),
  };
});

figureOnce('of all windows, those that were not opened', { budget: 0, unit: 'windows' }, async () => {
  const { visits, failures } = await tour();
  const opened = new Set(visits.map(({ view }) => view));
  return {
    value: failures.length,
    notes: [`${opened.size} windows were opened, in ${visits.length} ways`, ...failures],
  };
});

async function slowest(time: 'firstMs' | 'againMs'): Promise<Reading> {
  const visits = [...(await tour()).visits].sort((a, b) => b[time] - a[time]).slice(0, SLOWEST_NAMED);
  return {
    value: visits[0]?.[time] ?? 0,
    notes: [visits.map((each) => `${each.name} ${format(each[time])}`).join(', ')],
  };
}

async function inProcesses(names: string[]): Promise<Tour> {
  const count = Math.min(PROCESSES, Math.ceil(names.length / 8) || Infinity);
  const parts = await Promise.all(Array.from({ length: count }, (_, index) => inProcess({ index, count, names })));
  return { visits: parts.flatMap(({ visits }) => visits), failures: parts.flatMap(({ failures }) => failures) };
}

function inProcess(order: TourOrder): Promise<Tour> {
  const [, run = '', ...args] = process.argv;
  const child = fork(run, args, { env: { ...process.env, TOUR_ORDER: JSON.stringify(order) } });
  return new Promise((resolve, reject) => {
    child.once('message', resolve);
    child.once('close', (code) => reject(new Error(`A part of the tour ended with ${code}`)));
  });
}
