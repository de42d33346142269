import { strToU8, unzipSync, zipSync } from 'fflate';
import { afterEach, expect, test, vi } from 'vitest';
import { hostConsole } from '#framework/core/hostConsole';
import { useTables } from '#test/useTables';
import { BaseLO } from './BaseLO';
import { fieldClass } from './FieldClasses';
import { formula } from './FormulaMap';
import { LOMgr } from './LOMgr';
import { rowClass, rowOf } from './RowClasses';
import { packTables, rows, values } from './TableWriter';
import {
  Bool,
  Cost,
  constants,
  dict,
  Float,
  Formula,
  Int,
  Lang,
  list,
  Rewards,
  struct,
  Text,
  table,
  UInt8,
  wrapped,
} from './table';

const TestHeroLO = table('TestHeroLO', {
  id: Int,
  name: Lang,
  type: Int,
  star: UInt8,
  camp: Text,
  isOpen: Bool,
  tags: list(Text),
  attrs: list(struct('TestAttr', { type: Text, value: Float })),
  levels: dict(Int),
  price: Cost,
  gifts: Rewards,
  jump: wrapped('TestJump', Text),
  power: Formula,
});
const TestHeroValueLO = constants('TestHeroValueLO', { LIMIT: Int, TITLE: Lang, COLORS: list(Text) });

@rowClass('TestHeroLO')
class TestHero extends rowOf(TestHeroLO) {
  get fullName(): string {
    return `${this.camp}${this.name}`;
  }
}

declare module './RowClasses' {
  interface RowClasses {
    TestHeroLO: TestHero;
  }
}

@fieldClass('TestJump')
class TestJump {
  constructor(readonly target: string) {}
}

declare module './FieldClasses' {
  interface FieldClasses {
    TestJump: TestJump;
  }
}

formula('TEST:POWER', ['HP', 'ATTACK'], ({ HP, ATTACK }) => HP + 2 * ATTACK);

afterEach(() => vi.restoreAllMocks());

test('every kind of column comes back as it was written, and what is empty is absent', () => {
  useTables(
    rows(TestHeroLO, [
      { id: 1 },
      {
        id: 2,
        name: '沈孤鸿',
        type: -3,
        star: 255,
        camp: '少林',
        isOpen: true,
        tags: ['dao', '', 'dao'],
        attrs: [{ type: 'HP', value: 0.25 }, {}],
        levels: { b: 2, a: 1, get: 9 },
        price: '1_1001_4000000000',
        gifts: '0_2_1,1_0_1',
        jump: 'BAG',
        power: 'TEST:POWER',
      },
    ]),
  );
  const [empty, hero] = TestHeroLO.getAll();
  expect({ ...empty }).toEqual({
    modcltsname: 'TestHeroLO',
    id: 1,
    name: '',
    type: 0,
    star: 0,
    camp: '',
    isOpen: false,
  });
  expect(hero).toMatchObject({
    name: '沈孤鸿',
    type: -3,
    star: 255,
    isOpen: true,
    tags: ['dao', '', 'dao'],
    attrs: [
      { type: 'HP', value: 0.25 },
      { type: '', value: 0 },
    ],
    // Plain records, or of the classes that stand above this folder when another test has loaded them.
    price: { code: 1001, amount: 4000000000 },
    gifts: { 0: { code: 2 }, 1: { code: 0 } },
    jump: { target: 'BAG' },
  });
  const levels: string[] = [];
  const untilTwo = (key: string, value: number) => levels.push(`${key}${value}`) === 2;
  hero?.levels?.forEach(untilTwo);
  expect(levels).toEqual(['b2', 'a1']);
  expect(hero?.levels?.get('get')).toBe(9);
  expect(Object.keys(hero?.levels ?? {})).toEqual(['b', 'a']);
  expect(hero?.power?.calcVal({ HP: 10, ATTACK: 3 })).toBe(16);
  expect(hero?.power?.getFormulaKeys()).toEqual(['HP', 'ATTACK']);
});

test('look-ups take a number or its text, keep the order of the table and answer a miss', () => {
  useTables(
    rows(TestHeroLO, [
      { id: 1, type: 3, star: 1, camp: '1' },
      { id: 2, type: 3, star: 2, camp: '01' },
      { id: 3, type: 0, star: 1, camp: '12' },
    ]),
    // A second sheet of the same table.
    rows(TestHeroLO, [{ id: 2, type: 3, star: 1, camp: '2' }]),
  );
  const ids = (found: readonly { id: number }[]) => found.map(({ id }) => id);
  expect(TestHeroLO.get('2')).toBe(TestHeroLO.getLast());
  expect(ids(TestHeroLO.getAll())).toEqual([1, 2, 3, 2]);
  expect(TestHeroLO.has(4)).toBe(false);
  expect(ids(TestHeroLO.getMulti(['type'], ['3']))).toEqual([1, 2, 2]);
  expect(ids(TestHeroLO.getMulti(['type', 'star'], [3, 1]))).toEqual([1, 2]);
  expect(ids(TestHeroLO.getMulti(['star', 'type'], [1, 3]))).toEqual([1, 2]);
  // Names and values that read the same when joined are different questions.
  expect(ids(TestHeroLO.getMulti(['camp', 'star'], ['1', 21]))).toEqual([]);
  expect(ids(TestHeroLO.getMulti(['camp'], [1]))).toEqual([1]);
  expect(ids(TestHeroLO.getMulti(['type'], ['']))).toEqual([]);
  expect(TestHeroLO.getMultiOne(['type'], [7])).toBeUndefined();
  expect(TestHeroLO.getMulti(['type'], [3])).toBe(TestHeroLO.getMulti(['type'], [3]));
  expect(TestHeroLO.getMulti(['type'], [3], false)).not.toBe(TestHeroLO.getMulti(['type'], [3]));
});

test('constants are members; the last sheet wins', () => {
  expect(TestHeroValueLO.LIMIT).toBeUndefined();
  useTables(values(TestHeroValueLO, { LIMIT: 5, TITLE: '侠客' }), values(TestHeroValueLO, { LIMIT: 6, TITLE: '' }));
  expect(TestHeroValueLO.LIMIT).toBe(6);
  expect(TestHeroValueLO.get('LIMIT')).toBe(6);
  expect(TestHeroValueLO.has('TITLE')).toBe(false);
  expect(LOMgr.ins.getAll(TestHeroValueLO)).toBeUndefined();
});

test('a row class answers for its table before anything touched the table', () => {
  expect(TestHero.get(1)).toBeUndefined();
  useTables(rows(TestHeroLO, [{ id: 1, camp: '武当', name: '张三丰' }]));
  expect(TestHero.get(1)?.fullName).toBe('武当张三丰');
  expect(TestHeroLO.getMultiOne(['camp'], ['武当'])?.fullName).toBe('武当张三丰');
});

test('an unreadable archive is logged once and leaves the tables empty, and another one may follow', () => {
  const error = vi.spyOn(hostConsole, 'error').mockReturnValue();
  const good = packTables([rows(TestHeroLO, [{ id: 1 }])]);
  for (const bad of [new Uint8Array(0), strToU8('<html>502</html>'), good.slice(0, 90), zipSync({})]) {
    error.mockClear();
    expect(LOMgr.ins.init(bad)).toBe(false);
    expect(error).toHaveBeenCalledOnce();
    expect(TestHeroLO.getAll()).toEqual([]);
  }
  expect(LOMgr.ins.init(good)).toBe(true);
  expect(TestHeroLO.has(1)).toBe(true);
});

test('a table whose rows are damaged is empty, the others are read', () => {
  const error = vi.spyOn(hostConsole, 'error').mockReturnValue();
  const entries = unzipSync(packTables([rows(TestHeroLO, [{ id: 1 }]), values(TestHeroValueLO, { LIMIT: 5 })]));
  LOMgr.ins.init(zipSync({ ...entries, TestHeroLO: new Uint8Array([9, 0, 1]) }));
  expect(TestHeroLO.get(1)).toBeUndefined();
  expect(TestHeroLO.getAll()).toEqual([]);
  expect(error).toHaveBeenCalledOnce();
  expect(TestHeroValueLO.LIMIT).toBe(5);
});

test('columns that the published table lacks are named once', () => {
  const warn = vi.spyOn(hostConsole, 'warn').mockReturnValue();
  const { LIMIT, ...others } = TestHeroValueLO.columns;
  const older = Object.assign(Object.create(TestHeroValueLO), { columns: { ...others, TITLE: LIMIT } });
  useTables(values(older, { TITLE: 3 }));
  expect([TestHeroValueLO.LIMIT, TestHeroValueLO.TITLE]).toEqual([undefined, '3']);
  expect(warn.mock.calls).toEqual([[expect.stringContaining('without LIMIT, TITLE')]]);
});

test('the code gets what it declares, though the table has a text for a number and one price for several', () => {
  vi.spyOn(hostConsole, 'warn').mockReturnValue();
  const columns = {
    id: Int,
    type: Text,
    star: Bool,
    camp: Int,
    isOpen: UInt8,
    tags: list(Int),
    price: Rewards,
    gifts: Cost,
  };
  const published = Object.assign(Object.create(TestHeroLO), { columns });
  const full = { type: '3', star: true, camp: 4, isOpen: 1, tags: [7, 8], price: '1_7_5,1_8_6', gifts: '0_2_1' };
  useTables(rows(published, [{ id: 1, ...full }, { id: 2 }]));
  const [hero, empty] = TestHeroLO.getAll();
  expect([hero?.type, hero?.camp, hero?.price?.code, hero?.price?.amount]).toEqual([3, '4', 7, 5]);
  expect([hero?.gifts?.length, hero?.gifts?.[0]?.code, hero?.tags]).toEqual([1, 2, ['7', '8']]);
  expect([hero?.star, hero?.isOpen, empty?.star, empty?.isOpen]).toEqual([1, true, 0, false]);
  expect([empty?.type, empty?.camp, empty?.tags, empty?.price, empty?.gifts]).toEqual([0, '', ...Array(3)]);
});

test('a sample that its column cannot hold is refused by name', () => {
  expect(() => packTables([rows(TestHeroLO, [{ id: 7, type: 0.5 }])])).toThrow('TestHeroLO 7 type: 0.5');
  expect(() => packTables([rows(TestHeroLO, [{ id: 7, power: 'NONE' }])])).toThrow('TestHeroLO 7 power');
  // @ts-expect-error the declaration has no such column
  rows(TestHeroLO, [{ id: 7, nmae: '' }]);
  // @ts-expect-error nor can it be asked for
  TestHeroLO.getMulti(['nmae'], ['']);
});

test('a table whose declaration is loaded after the archive finds its rows', () => {
  const columns = { id: Int };
  const archive = packTables([rows(table('TestLateLO', columns), [{ id: 7 }])]);
  BaseLO.handles.delete('TestLateLO');
  LOMgr.ins.init(archive);
  expect(table('TestLateLO', columns).get(7)?.id).toBe(7);
  expect(() => table('TestLateLO', columns)).toThrow('TestLateLO is declared twice');
});
