import { expect, test } from 'vitest';
import { Timer } from '#framework/core/Timer';
import { SeededRandom } from './SeededRandom';
import { SHSceneTimer } from './SHSceneTimer';

function clock(frameRate?: number): SHSceneTimer {
  const timer = new SHSceneTimer(frameRate);
  timer.reset();
  return timer;
}

test('entries due together run in order of creation, and what they create is timed from their due time', () => {
  const timer = clock();
  const log: [string, number][] = [];
  const note = (name: string) => log.push([name, timer.sceneTime]);
  timer.once(990, 'b', () => {
    note('b');
    timer.once(10, 'c', () => note('c'));
    timer.once(500, 'd', () => note('d'));
  });
  timer.once(990, 'a', () => note('a'));
  for (let i = 0; i < 46; i++) timer._update();
  expect(log).toEqual([
    ['b', 990],
    ['a', 990],
    ['c', 1000],
    ['d', 1490],
  ]);
});

test.each([
  { scale: 1, rate: 2, passes: [33, 33] },
  { scale: 2.5, rate: 1, passes: [33, 33, 16.5] },
  { scale: 1, rate: 0.5, passes: [33] },
  { scale: 0.5, rate: 1, passes: [16.5] },
])('speed $scale at frame factor $rate steps $passes', ({ scale, rate, passes }) => {
  const timer = clock();
  timer.setScale(scale);
  timer.fpsRate = () => rate;
  const steps: number[] = [];
  timer.loop(0.1, 'x', () => {
    if (steps.at(-1) !== timer.currTimer) steps.push(timer.currTimer);
  });
  timer._update();
  expect(steps.map((time, index) => time - (steps[index - 1] ?? 0))).toEqual(passes);
});

test.each([120, 60, 25, 10])('a battle runs at the same speed at %i frames a second', (frameRate) => {
  const timer = clock();
  for (let i = 0; i < 3 * frameRate; i++) Timer.gSysTimer.step(1000 / frameRate);
  timer.clearUpdate();
  expect(Math.abs(timer.currTimer - 3000)).toBeLessThanOrEqual(33);
});

test('while the battle waits for one unit, only the entries of that unit run', () => {
  const timer = clock();
  const [partner, other] = [{}, {}];
  const log: [string, number, number][] = [];
  const note = (name: string) => log.push([name, timer.sceneTime, timer.sceneCount]);
  timer.once(5016, 'old', note, ['old'], true, other);
  timer.once(4983, 'start', () => {
    timer.sceneTimePause(800, partner);
    timer.once(300, 'own', note, ['own'], true, partner);
    timer.once(300, 'new', note, ['new'], true, other);
  });
  for (let i = 0; i < 190; i++) timer._update();
  expect(log).toEqual([
    ['own', 4983, 5283],
    ['old', 5016, 5816],
    ['new', 5283, 6083],
  ]);
});

test('haste shortens the remaining waiting time of a unit', () => {
  const timer = clock();
  const handler = timer.once(1000, 'x', () => {});
  if (!handler) throw new Error('no entry');
  handler.unitId = 'A1';
  for (let i = 0; i < 10; i++) timer._update();
  timer.fixUnitHandler(2, 'A1');
  expect(handler.exeTime).toBe(330 + 670 / 2);
  expect(() => timer.fixHandlerScale(handler, 0)).toThrow('scale 必须大于 0');
});

test('an entry that clears others and changes a speed does not delay those behind it', () => {
  const timer = clock();
  let hasRun = false;
  timer.once(10, 'a', () => {
    timer.clearAll('b');
    timer.fixUnitHandler(1, 'A1');
  });
  timer.once(10, 'b', () => {});
  timer.once(10, 'c', () => {
    hasRun = true;
  });
  timer._update();
  expect(hasRun).toBe(true);
});

interface Entry {
  exeTime: number;
  gid: number;
  delay: number;
  repeat: boolean;
  run: (() => void) | null;
}

/** The clock in its simplest form: sorts all entries again after every change. */
class PlainClock {
  time = 0;
  private running = 0;
  private gid = 1;
  private entries: Entry[] = [];
  private needSort = false;

  add(delay: number, repeat: boolean, run: () => void): Entry {
    this.sort();
    const entry = { exeTime: (this.running || this.time) + delay, gid: this.gid++, delay, repeat, run };
    this.entries.push(entry);
    this.needSort = true;
    return entry;
  }

  step(): void {
    this.time += 33;
    this.sort();
    for (let i = 0; i < this.entries.length; ) {
      const entry = this.entries[i] as Entry;
      if (!entry.run || entry.exeTime > this.time) break;
      const { run } = entry;
      this.running = entry.exeTime;
      if (entry.repeat) {
        entry.exeTime += entry.delay;
        entry.gid = this.gid++;
        this.needSort = true;
      } else entry.run = null;
      run();
      i++;
      if (!this.needSort) continue;
      this.sort();
      i = 0;
    }
    this.running = 0;
  }

  private sort(): void {
    this.needSort = false;
    this.entries.sort((a, b) => Number(!a.run) - Number(!b.run) || a.exeTime - b.exeTime || a.gid - b.gid);
  }
}

/** Makes entries that create, repeat and clear each other. */
function tangle(
  random: SeededRandom,
  add: (delay: number, repeat: boolean, run: () => void) => () => void,
  step: () => void,
): number[] {
  const log: number[] = [];
  const clears: (() => void)[] = [];
  const grow = (): void => {
    const id = clears.length;
    const run = (): void => {
      log.push(id);
      const luck = random.nextInt(0, 9);
      if (luck < 3 && clears.length < 600) grow();
      else if (luck < 5) clears[random.nextInt(0, clears.length - 1)]?.();
    };
    clears.push(add(random.nextInt(1, 8) * 11, random.nextBoolean(), run));
  };
  for (let i = 0; i < 40; i++) grow();
  for (let i = 0; i < 200; i++) step();
  return log;
}

test.each([1, 2, 3, 4, 5])('the ordered list runs like one that is always sorted again (seed %i)', (seed) => {
  const plain = new PlainClock();
  const expected = tangle(
    new SeededRandom(seed),
    (delay, repeat, run) => {
      const entry = plain.add(delay, repeat, run);
      return () => {
        entry.run = null;
      };
    },
    () => plain.step(),
  );
  const timer = clock();
  const log = tangle(
    new SeededRandom(seed),
    (delay, repeat, run) => {
      const caller = {};
      if (repeat) timer.loop(delay, caller, run);
      else timer.once(delay, caller, run);
      return () => timer.clearAll(caller);
    },
    () => timer._update(),
  );
  expect(expected.length).toBeGreaterThan(500);
  expect(log).toEqual(expected);
});
