import { expect, test, vi } from 'vitest';
import { Ease } from './Ease';
import { STween } from './STween';
import { Timer } from './Timer';

const step = (ms: number) => Timer.gSysTimer.step(ms);

test('a delayed tween starts where the target is by then, and ends exactly on its values', () => {
  const box = { x: 0, alpha: 1 };
  const done = vi.fn();
  STween.to(box, { x: 10, alpha: 0 }, 100, 'quadIn', done, 50);
  box.x = 2;
  step(50);
  expect(box.x).toBe(2);
  step(50);
  expect(box).toEqual({ x: 4, alpha: 0.75 });
  step(1000);
  expect(box).toEqual({ x: 10, alpha: 0 });
  step(50);
  expect(done).toHaveBeenCalledTimes(1);
});

test('tweens can be paused, resumed, completed and stopped; clearAll stops those of one target only', () => {
  const [box, other] = [{ x: 0, y: 0 }, { x: 0 }];
  const done = vi.fn();
  const tween = STween.to(box, { x: 100 }, 100, null, done);
  STween.to(box, { y: 100 }, 100, null, done);
  STween.to(other, { x: 100 }, 100);
  step(10);
  tween.pause();
  step(10);
  tween.resume();
  step(10);
  expect(box).toEqual({ x: 20, y: 30 });
  STween.clearAll(box);
  tween.resume();
  tween.complete();
  step(10);
  expect([box, other]).toEqual([{ x: 20, y: 30 }, { x: 40 }]);
  expect(done).not.toHaveBeenCalled();

  STween.to(box, { x: 7 }, 100, null, done).complete();
  expect([box.x, done.mock.calls.length]).toEqual([7, 1]);
});

test('another clock steps its own tweens, a destroyed target ends its tween, and a wrong name throws', () => {
  const clock = new Timer();
  const box = { x: 0, destroyed: false };
  const update = vi.fn();
  STween.to(box, { x: 100, timer: clock, update }, 100);
  step(50);
  expect(box.x).toBe(0);
  clock.step(50);
  expect([box.x, update.mock.calls.length]).toEqual([50, 1]);
  box.destroyed = true;
  clock.step(50);
  expect([box.x, clock._handlers.length]).toEqual([50, 0]);
  expect(() => STween.to(box, { z: 1 } as object, 100)).toThrow('has no number "z"');
});

test('every ease starts at the start value and ends at the end value', () => {
  for (const [name, ease] of Object.entries(Ease)) {
    expect([name, ease(0, 5, 10, 300).toFixed(9), ease(300, 5, 10, 300).toFixed(9)]).toEqual([
      name,
      '5.000000000',
      '15.000000000',
    ]);
  }
  expect(Ease.backOut(150, 0, 1, 300)).toBeGreaterThan(1);
  expect(Ease.circOut(150, 0, 1, 300)).toBeCloseTo(Math.sqrt(3) / 2);
});
