import { expect, test } from 'vitest';
import './setHelpers';

test("a set's list is one and the same, filled anew at every call", () => {
  const set = new Set([1]).addAll([2, 3, 2]);
  const list = set.toArray();
  expect(list).toEqual([1, 2, 3]);
  set.delete(1);
  expect(set.toArray()).toBe(list);
  expect(list).toEqual([2, 3]);
  expect(new Set([9]).toArray()).not.toBe(list);
});
