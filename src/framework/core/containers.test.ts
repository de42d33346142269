import { expect, test, vi } from 'vitest';
import { BitOper } from './BitOper';
import { BoolValue } from './BoolValue';
import { Dictionary } from './Dictionary';
import { hostConsole } from './hostConsole';
import { KeyDictionary } from './KeyDictionary';
import { ObjectUtil } from './ObjectUtil';
import { UniqueList } from './UniqueList';

test('a dictionary can’t be changed during a walk, but after one that failed it can', () => {
  const warn = vi.spyOn(hostConsole, 'warn').mockReturnValue();
  const keys = new KeyDictionary<object, number>();
  const [a, b] = [{}, {}];
  keys.set(a, 1);
  keys.foreach(() => {
    keys.foreach(() => true);
    keys.set(b, 2);
  });
  expect([keys.length, warn.mock.calls.length]).toEqual([1, 1]);
  const fail = () => {
    throw new Error('visitor');
  };
  expect(() => keys.foreach(fail)).toThrow('visitor');
  keys.set(b, 2);
  expect([keys.get(b), keys.remove(a), keys.remove(a)]).toEqual([2, true, false]);
  warn.mockRestore();
});

test('values under texts and numbers keep their order, and those under objects are listed apart', () => {
  const dictionary = new Dictionary<string | number>();
  const key = {};
  dictionary.push('a', 0);
  dictionary.push('b', 'y');
  dictionary.push(7, 'n');
  dictionary.push(key, 'o');
  dictionary.push('b', 'n');
  dictionary.push(7, 'm');
  dictionary.push('a', 'z');
  expect(dictionary.getValues()).toEqual(['z', 'n', 'm']);
  expect(dictionary.getValues(true)).toEqual(['z', 'n', 'm', 'o']);
  expect(dictionary.getAllKeys()).toEqual(['7', 'a', 'b', key]);
  expect([dictionary.removeByKey('b'), dictionary.removeByKey('b'), dictionary.length]).toEqual(['n', undefined, 3]);
  dictionary.push('b', 0);
  expect([dictionary.getOrDefault('b', 5), dictionary.getByKey('b'), dictionary.getByKey('toString')]).toEqual([
    5,
    5,
    undefined,
  ]);
});

test('an item that is added again moves to the end', () => {
  const list = new UniqueList([1, 2, 3]);
  list.add(1);
  expect([list.copy(), list.last, list.pop(), list.contains(1)]).toEqual([[2, 3], 1, 1, false]);
});

test('records are copied, merged, compared and walked', () => {
  class Shared {}
  const source = { list: [{ a: 1 }], shared: new Shared() };
  const copy = ObjectUtil.deepCopyObject(source);
  expect(copy).toEqual(source);
  expect([copy.list[0] === source.list[0], copy.shared === source.shared]).toEqual([false, true]);
  const target: Record<string, unknown> = { a: 1 };
  ObjectUtil.mergeObj(target, { a: 2, b: 3 });
  expect(target).toEqual({ a: 3, b: 3 });
  expect(ObjectUtil.compareObject({}, null)).toBe(true);
  expect(ObjectUtil.compareObject({ a: 1 }, { b: 1 })).toBe(false);
  const visited: unknown[] = [];
  ObjectUtil.walkObject([{ x: 1 }, { y: { z: 0 } }], (key) => visited.push(key));
  expect(visited).toEqual(['x', 0, 'z', 'y', 1]);
});

test('flags are cleared only when all of them are set', () => {
  const flags = new BitOper(5);
  expect([flags.subState(3).state, flags.subState(1).state]).toEqual([5, 4]);
  expect([flags.check(new BitOper(6)), new BitOper(6).check(flags)]).toEqual([true, false]);
  const sum = flags.plus(new BitOper(1));
  expect([sum.state, flags.reduce(new BitOper(4)) === sum, sum.state, flags.state]).toEqual([5, true, 0, 4]);
  const seen: number[] = [];
  new BitOper(6).forEach((bit, _isSet, index) => {
    seen.push(bit, index);
  });
  expect(seen).toEqual([2, 1, 4, 2]);
});

test('a view is told when everything that it waits for has happened', () => {
  const told: boolean[] = [];
  const ready = new BoolValue((value) => told.push(value), ['onLoad', 'onEnable']);
  expect([ready.RemoveFalse('showPanel'), ready.RemoveFalse('onLoad'), ready.RemoveFalse('onEnable')]).toEqual([
    false,
    true,
    true,
  ]);
  expect(told).toEqual([false, true]);
});
