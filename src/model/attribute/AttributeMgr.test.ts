import { expect, test, vi } from 'vitest';
import { FormulaLO } from '#tables/attribute/FormulaLO';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { FormulaField } from '#tables/core/FormulaField';
import { FormulaMap } from '#tables/core/FormulaMap';
import { rows } from '#tables/core/TableWriter';
import { useTables } from '#test/useTables';
import { AttrFightFormulaConfig } from './AttrFightFormulaConfig';
import { AttributeMgr } from './AttributeMgr';
import { AttrSourceType } from './AttrSourceType';
import { CalculateUtils } from './CalculateUtils';

test('an attribute is scored by the formula for the range of its value', () => {
  const group = {
    type: 'HP',
    fightKey: 'HP_SCORE',
    rows: [0, 1000, 5000].map((threshold) => ({ threshold, formula: threshold })),
  };
  const chosen = [999, 1000, 4999, 5000].map((value) => AttrFightFormulaConfig.getFormulaData(value, group as never));
  expect(chosen).toEqual([0, 1000, 1000, 5000]);
});

test('derived inputs are calculated first and only once, even if formulas refer to each other', () => {
  const calculated: string[] = [];
  const define = (id: string, calculate: (inputs: Readonly<Record<string, number>>) => number) =>
    FormulaMap.set(id, (inputs) => {
      calculated.push(id);
      return calculate(inputs);
    });
  define('test:a', ({ B }) => (B ?? 0) + 1);
  define('test:b', () => 10);
  const formulas: Record<string, FormulaField> = {
    A: new FormulaField('test:a', ['B']),
    B: new FormulaField('test:b', ['A']),
  };
  vi.spyOn(FormulaLO, 'get').mockImplementation((id) => formulas[id] && ({ id, content: formulas[id] } as never));
  const attrs = {};
  CalculateUtils.calculateValue(attrs, new FormulaField('test:b', ['A', 'B']));
  expect([attrs, calculated]).toEqual([{ A: 11, B: 10 }, ['test:b', 'test:a', 'test:b']]);
  vi.restoreAllMocks();
  FormulaMap.delete('test:a');
  FormulaMap.delete('test:b');
});

test('only the changed source is read again, and one without a provider changes nothing', () => {
  const ofPlayer = vi.fn(() => [{ type: 'ATTACK', value: 100 }]);
  const ofWings = vi.fn(() => [{ type: 'ATTACK', value: 10 }]);
  const manager = AttributeMgr.ins;
  manager.register(AttrSourceType.PLAYER, ofPlayer);
  manager.register(AttrSourceType.WING, ofWings);
  expect(() => manager.register(AttrSourceType.WING, ofWings)).toThrow('WING');
  manager.registerEvent();
  manager.check(AttrSourceType.WING);
  expect([manager.attack, ofPlayer.mock.calls.length, ofWings.mock.calls.length]).toEqual([110, 1, 2]);
  manager.check(AttrSourceType.GEMSTONE);
  expect(manager.attack).toBe(110);
});

test('values as players read them', () => {
  useTables(rows(PlayValuesLO, [{ id: 'CRIT', proName: '暴击', isRate: 1 }]));
  const crit = { type: 'CRIT', value: 0.123456 };
  expect(AttributeMgr.getAlterTrans(crit).slice(0, 2)).toEqual(['暴击', '12.346%']);
  expect(AttributeMgr.getAlterTrans(crit, false, false, 1)[1]).toBe('12.3%');
  expect(AttributeMgr.getAlterTrans({ type: 'ODD', value: 5.9 })).toEqual(['未知', '5']);
});
