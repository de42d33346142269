import { expect, test } from 'vitest';
import './setHelpers';

test('a set always returns the same list, filled anew at each call', () => {
  const set = new Set([1]).addAll([2, 3, 2]);
  const list = set.toArray();
  expect(list).toEqual([1, 2, 3]);
  set.delete(1);
  expect(set.toArray()).toBe(list);
  expect(list).toEqual([2, 3]);
  expect(new Set([9]).toArray()).not.toBe(list);
});
