import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { takeReportedErrors } from '#test/setup';
import { hostSources } from '../core/hostSources';
import { Timer } from '../core/Timer';
import { TimerMgr } from './TimerMgr';

const SERVER_TIME = Date.UTC(2026, 5, 10);
let now = 0;
let calls: string[] = [];

function pass(ms: number, frames = 1): void {
  for (let i = 0; i < frames; i++) {
    now += ms;
    Timer.gSysTimer.step(ms);
  }
}

const note = (name: string) => () => {
  calls.push(name);
};

beforeEach(() => {
  now = 1_000_000;
  calls = [];
  vi.spyOn(hostSources, 'now').mockImplementation(() => now);
});

afterEach(() => vi.restoreAllMocks());

test('the clock is the device’s until the server sends its time, and then ignores changes of the device’s', () => {
  hostSources.steady = () => now;
  vi.spyOn(hostSources, 'now').mockImplementation(() => now + 3_600_000);
  expect(TimerMgr.time).toBe(4_600_000);
  TimerMgr.initTime(SERVER_TIME);
  vi.spyOn(hostSources, 'now').mockReturnValue(0);
  pass(250);
  expect(TimerMgr.time).toBe(SERVER_TIME + 250);
});

test.each([`${SERVER_TIME}`, SERVER_TIME / 1000, 1e15, Number.NaN, -5, 0, null, undefined, {}])(
  'the clock goes on unchanged when the server sends %j as its time',
  (time) => {
    TimerMgr.initTime(SERVER_TIME);
    TimerMgr.upTime(time as number);
    expect(TimerMgr.time).toBe(SERVER_TIME);
  },
);

test('code that used a clock that was ahead is called when it is set back', () => {
  TimerMgr.initTime(SERVER_TIME + 60_000);
  TimerMgr.whenSetBack(note('back'));
  TimerMgr.upTime(SERVER_TIME + 59_900);
  expect(calls).toEqual([]);
  TimerMgr.upTime(SERVER_TIME);
  expect(calls).toEqual(['back']);
});

test('a countdown with ticks is called each second, and ends once', () => {
  expect(TimerMgr.setCountdown(3500, note('end'), note('tick'))).toBe(2);
  pass(100, 60);
  expect(calls).toEqual(['tick', 'tick', 'tick', 'end']);
  expect(Timer.gSysTimer._handlers).toHaveLength(0);
});

test('of countdowns that end together, those with ticks come first, then the newest', () => {
  TimerMgr.setCountdown(500, note('ticking'), note('tick'));
  TimerMgr.setCountdown(500, note('old'));
  TimerMgr.setCountdown(500, note('new'));
  pass(100, 15);
  expect(calls).toEqual(['ticking', 'new', 'old']);
});

test('without ticks, the timer waits for the earliest end', () => {
  TimerMgr.setCountdown(5000, note('five'));
  TimerMgr.setDeadline(TimerMgr.time - 1, note('past'));
  pass(16);
  expect(calls).toEqual(['past']);
  TimerMgr.setCountdown(2000, note('two'));
  const removed = TimerMgr.setCountdown(1000, note('removed'), note('tick'));
  pass(16);
  TimerMgr.removeTimeById(removed);
  TimerMgr.removeTimeById(removed);
  expect(Timer.gSysTimer._handlers.filter((handler) => handler.repeat && handler.method)).toHaveLength(0);
  pass(1999);
  expect(calls).toEqual(['past', 'two']);
  // While the app was hidden, time has passed without frames.
  now += 10_000;
  TimerMgr.start();
  pass(16);
  expect(calls).toEqual(['past', 'two', 'five']);
});

test('a handler may remove other countdowns, or throw', () => {
  const first = TimerMgr.setCountdown(1000, note('first'), note('first ticks'));
  TimerMgr.setCountdown(
    1000,
    () => {
      TimerMgr.removeTimeById(first);
      throw new Error('broken');
    },
    () => {},
  );
  pass(16);
  pass(1000, 3);
  expect(calls).toEqual([]);
  expect(takeReportedErrors()).toHaveLength(1);
});
