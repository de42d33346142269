import { expect, test } from 'vitest';
import { takeReportedErrors } from '#test/setup';
import { EventDispatcher } from './EventDispatcher';

test('handlers run at once and in order, even if some are added or removed meanwhile', () => {
  const source = new EventDispatcher();
  const calls: unknown[] = [];
  const [early, late] = [{}, {}];
  const note = (...args: unknown[]) => calls.push(args);
  const change = () => {
    source.off('A', late, note);
    source.on('A', {}, note, ['new']);
    throw new Error('broken');
  };
  source.on('A', early, note, ['replaced']);
  source.on('A', early, note, ['early']);
  source.once('A', early, change);
  source.on('A', late, note, ['late']);
  expect(source.event('A', 1, 2)).toBe(true);
  expect(calls).toEqual([['early', 1, 2]]);
  expect(takeReportedErrors()).toHaveLength(1);
  source.event('A', 3);
  expect(calls.slice(1)).toEqual([
    ['early', 3],
    ['new', 3],
  ]);
  source.offAllCaller(early);
  source.offAll('A');
  expect([source.hasListener('A'), source.event('A')]).toEqual([false, false]);
});
