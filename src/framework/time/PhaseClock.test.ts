import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { hostSources } from '../core/hostSources';
import { Timer } from '../core/Timer';
import { openingOf, type Phase, PhaseClock } from './PhaseClock';

const at = (time: string) => new Date(`2026-${time}`).getTime();
let now = 0;

function pass(ms: number): void {
  now += ms;
  Timer.gSysTimer.step(ms);
}

beforeEach(() => {
  now = at('03-04T12:00');
  vi.spyOn(hostSources, 'now').mockImplementation(() => now);
});

afterEach(() => vi.restoreAllMocks());

test('each change of phase is announced once, even if a reconnection has skipped its moment', () => {
  let phases: Phase[] = [
    { name: 'battle', from: now + 1000 },
    { name: 'over', from: now + 5000 },
  ];
  const told = vi.fn();
  const clock = new PhaseClock(() => phases, told);
  clock.update();
  expect([clock.phase, clock.endTime]).toEqual([undefined, now + 1000]);
  for (let i = 0; i < 5; i++) pass(400);
  clock.update();
  expect(told.mock.calls).toEqual([['battle', undefined]]);
  now += 60_000;
  clock.update();
  pass(16);
  expect(told.mock.calls.slice(1)).toEqual([['over', 'battle']]);
  expect(clock.endTime).toBe(0);
  expect(Timer.gSysTimer._handlers.filter(({ method }) => method)).toHaveLength(0);

  phases = [{ name: 'battle', from: now }];
  clock.update();
  expect(told).toHaveBeenLastCalledWith('battle', 'over');

  // The device sleeps from one battle into the next.
  now += 60_000;
  phases = [{ name: 'battle', from: now }];
  clock.update();
  clock.update();
  expect(told.mock.calls.slice(3)).toEqual([['battle', undefined]]);
});

// The fourth of March is a Wednesday.
test.each([
  ['0 0 11 * * ?', 2 * 3_600_000, '03-04T11:00', '03-04T13:00', true],
  ['0 0 11 * * ?', 3_600_000, '03-05T11:00', '03-05T12:00', false],
  ['0 0 5 ? * 1', '0 0 22 ? * 7', '03-02T05:00', '03-08T22:00', true],
  ['0 0 20 ? * 3', '0 0 22 ? * 3', '03-04T20:00', '03-04T22:00', false],
])('the opening at "%s" for %s', (start, end, from, to, isOpen) => {
  expect(openingOf(start, end)).toEqual({ from: at(from), to: at(to), isOpen });
});

test('a text that is never due has no times', () => {
  expect(openingOf('', '0 0 5 * * ?')).toEqual({ from: 0, to: 0, isOpen: false });
});
