import { expect, test, vi } from 'vitest';
import { App } from '../App';
import { Schedule } from './Schedule';
import { TimerMgr } from './TimerMgr';

const at = (time: string) => new Date(`2026-${time}`).getTime();

// The fourth of March is a Wednesday.
test.each([
  ['0 0 20 * * ?', '03-04T19:59:59.999', '03-03T20:00', '03-04T20:00', 'day'],
  ['0 0 20 * * ?', '03-04T20:00:00.000', '03-04T20:00', '03-05T20:00', 'day'],
  ['0 0 20 * * ?', '03-04T20:00:00.400', '03-04T20:00', '03-05T20:00', 'day'],
  ['0 0/30 * * * *', '03-04T10:40', '03-04T10:30', '03-04T11:00', 'day'],
  ['0 0 5 ? * 1', '03-04T12:00', '03-02T05:00', '03-09T05:00', 'week'],
  ['0 0 5 ? * TUE,SAT', '03-04T12:00', '03-03T05:00', '03-07T05:00', 'day'],
  ['0 0 0 31 * ?', '03-04T12:00', '01-31T00:00', '03-31T00:00', 'month'],
])('"%s" at %s', (text, now, previous, next, period) => {
  expect(Schedule.previous(text, at(now))).toBe(at(previous));
  expect(Schedule.next(text, at(now))).toBe(at(next));
  expect(Schedule.periodOf(text)).toBe(period);
});

test("schedules use the server's clock", () => {
  TimerMgr.initTime(at('03-04T12:00'));
  expect(Schedule.next('0 0 0 * * *')).toBe(at('03-05T00:00'));
});

test('a damaged text has no times, and is logged once', () => {
  const warn = vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  expect([Schedule.next('每天'), Schedule.previous('每天'), Schedule.periodOf('每天')]).toEqual([0, 0, undefined]);
  expect(warn).toHaveBeenCalledOnce();
});
