import { afterEach, expect, test, vi } from 'vitest';
import { ClassUtils } from './ClassUtils';
import { Enum } from './Enum';
import { hostConsole } from './hostConsole';
import { Pool } from './Pool';

afterEach(() => vi.restoreAllMocks());

class Value {
  log: unknown[] = [];
  init(...args: unknown[]): void {
    this.log.push(args);
  }
  disposeObj(): void {
    this.log = [];
  }
}
class SubValue extends Value {}

test('a pooled object comes back once, reset, and only for its own class', () => {
  const warn = vi.spyOn(hostConsole, 'warn').mockReturnValue();
  const pool = new Pool();
  const value = pool.get(Value, 1, 2);
  expect(value.log).toEqual([[1, 2]]);
  pool.recover(value);
  pool.recover(value);
  pool.recover({});
  expect([warn.mock.calls.length, pool.size(Value), pool.size(SubValue)]).toEqual([2, 1, 0]);
  expect(pool.get(SubValue)).not.toBe(value);
  expect(pool.get(Value)).toBe(value);
  expect(value.log).toEqual([[]]);
  pool.clearAll();
  expect(pool.get(Value)).toBeInstanceOf(Value);
});

test('members of an enum are found by name, ordinal or the ordinal as text', () => {
  class Kind extends Enum {
    static readonly ONE = new Kind('ONE', 1);
    static readonly count = 2;
    static readonly TWO = new Kind('TWO', 2);
  }
  expect(Kind.getAllEnum().map(String)).toEqual(['ONE', 'TWO']);
  expect([Kind.getType('TWO'), Kind.getType(2), Kind.getTypeFromOrdinal('2')]).toEqual([Kind.TWO, Kind.TWO, Kind.TWO]);
  expect([Kind.getType('count'), Kind.getType('constructor'), Kind.getType(7)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  const table = { A: 'a', EMPTY: '' };
  expect(['A', 'a', 'EMPTY', 'toString'].map((value) => ClassUtils.hasEnum(table, value))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});
