import { beforeEach, expect, test } from 'vitest';
import { takeReportedErrors } from '#test/setup';
import { NX_CLEAR_ALL, Timer } from './Timer';
import { TimeWaitFor } from './TimeWaitFor';

let timer: Timer;
let calls: unknown[] = [];

class Caller {
  destroyed = false;
  note(...args: unknown[]): void {
    calls.push(args.length > 0 ? args : timer.currTimer);
  }
}

beforeEach(() => {
  timer = new Timer();
  calls = [];
});

function steps(...lengths: number[]): void {
  for (const length of lengths) timer.step(length);
}

test('a second request with the same caller and method replaces the first, unless `cover` is false', () => {
  const caller = new Caller();
  timer.once(100, caller, caller.note, ['old']);
  steps(50);
  timer.once(100, caller, caller.note, ['new']);
  steps(60);
  expect(calls).toEqual([]);
  steps(40);
  expect(calls).toEqual([['new']]);
  timer.once(100, caller, caller.note, [1], false);
  timer.once(100, caller, caller.note, [2], false);
  steps(100, 100);
  expect(calls.slice(1)).toEqual([[1], [2]]);
  timer.once(100, caller, caller.note, ['later']);
  timer.once(0, caller, caller.note, ['at once']);
  steps(100);
  expect(calls.slice(3)).toEqual([['at once']]);
});

test.each([
  { jumpFrame: false, expected: [175, 200, 1200] },
  // The last frame is a long stall, of which only a part is made up for.
  { jumpFrame: true, expected: [175, 175, 175, 200, 1200, 1200, 1200, 1200, 1200] },
])('a late loop keeps its rhythm, and with jumpFrame $jumpFrame is called at $expected', (row) => {
  const caller = new Caller();
  timer.loop(50, caller, caller.note, null, true, row.jumpFrame);
  steps(175, 20, 5, 1000);
  expect(calls).toEqual(row.expected);
});

test('due calls run in the order of their times; calls that they add wait for the next step', () => {
  const order: string[] = [];
  const add = (name: string) => order.push(name);
  const ask = () => {
    add('ask');
    timer.frameOnce(1, timer, add, ['frame']);
    timer.callLater(timer, add, ['later']);
  };
  timer.once(30, {}, add, ['thirty']);
  timer.once(10, null, ask);
  steps(40);
  expect(order).toEqual(['ask', 'thirty']);
  steps(1);
  expect(order.slice(2)).toEqual(['later', 'frame']);
});

test('clearing a caller leaves its calls for the next frame, and a destroyed caller is never called', () => {
  const [model, view] = [new Caller(), new Caller()];
  timer.callLater(model, model.note, ['dispatch']);
  timer.callLater(model, model.note, ['dispatch again']);
  timer.loop(10, model, model.note, ['timer']);
  timer.loop(10, model, model.note, ['beside'], false);
  timer.loop(10, view, view.note, ['view']);
  timer.clearAll(model);
  view.destroyed = true;
  steps(10, 10);
  expect(calls).toEqual([['dispatch again']]);
  timer.loop(10, model, model.note);
  timer.clearAll(NX_CLEAR_ALL);
  steps(10);
  expect([calls.length, timer._handlers.length]).toEqual([1, 0]);
});

test('an error in one call does not keep the others from running', () => {
  const caller = new Caller();
  const fail = () => {
    throw new Error('broken');
  };
  timer.callLater(null, fail);
  timer.callLater(caller, caller.note, ['later']);
  timer.once(1, null, fail);
  timer.once(1, caller, caller.note, ['timed']);
  steps(1);
  expect(calls).toEqual([['later'], ['timed']]);
  expect(takeReportedErrors()).toHaveLength(2);
});

test('asynchronous code can wait for time or frames', async () => {
  await TimeWaitFor.WaitForMS(0);
  const done: string[] = [];
  const waits = [
    TimeWaitFor.WaitForMS(100).then(() => done.push('ms')),
    TimeWaitFor.WaitForFrame(2).then(() => done.push('frames')),
  ];
  Timer.gSysTimer.step(50);
  await Promise.resolve();
  expect(done).toEqual([]);
  Timer.gSysTimer.step(50);
  await Promise.all(waits);
  expect(done).toEqual(['frames', 'ms']);
});
