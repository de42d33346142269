import { expect, test } from 'vitest';
import { BattleStage } from '#test/battle/BattleStage';
import { SHBattleContext } from '../core/SHBattleContext';
import { SHEventType } from '../core/SHEventType';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import { UnitState } from '../data/UnitState';

test.each([
  ['haste has a floor', { HASTE: 0 }, {}, (f) => f.HASTE(-0.8), 0.5],
  ['anger has one too', { ANGER_BONUS: -2 }, {}, (f) => f.ANGER_HEAL(10), 0],
  [
    'damage over time is resisted',
    { DOT: 0.1 },
    { UN_DOT: 0.4 },
    (f, d) => f.calDotDmage(100, d, new SHBattleContext()),
    70,
  ],
  ['but never raised', { DOT: 0.3 }, { UN_DOT: 0.1 }, (f, d) => f.calDotDmage(100, d, new SHBattleContext()), 100],
  ['without suppression both sides are equal', {}, {}, (f, d) => f.STIFLE(d), 1],
] satisfies [
  string,
  Record<string, number>,
  Record<string, number>,
  (formula: BattleStage['attacker']['formula'], defender: BattleStage['attacker']) => number,
  number,
][])('%s', (_name, own, other, calculate, expected) => {
  const { attacker, defender } = new BattleStage({ attacker: { values: own }, defender: { values: other } });
  expect(calculate(attacker.formula, defender)).toBeCloseTo(expected, 9);
});

test('weak attackers deal no damage, and nothing is reported', () => {
  const { attacker, defender, scene } = new BattleStage({ formulas: { 'BATTLE:EXTRA_DAMAGE': 9 } });
  const context = new SHBattleContext();
  const heard: unknown[] = [];
  scene.on(SHEventType.EXTRA_DAMAGE, {}, () => heard.push(1));
  expect(attacker.formula.BASE_DAMAGE([1, 0], defender, false, false, false, context)).toBe(100);
  expect(attacker.formula.EXTRA_DAMAGE(defender, 1, context)).toBe(9);
  attacker.addUnitState(UnitState.WEAK);
  expect(attacker.formula.BASE_DAMAGE([1, 0], defender, false, false, false, context)).toBe(0);
  expect(attacker.formula.EXTRA_DAMAGE(defender, 1, context)).toBe(0);
  expect(heard).toHaveLength(1);
});

test('passives can forbid block and dodge, and then no random number is drawn', () => {
  const { attacker, defender, scene } = new BattleStage({
    formulas: { 'WHETHER:BLOCK_CHANCE': 1, 'WHETHER:HIT_CHANCE': 0 },
  });
  const context = new SHBattleContext();
  expect([attacker.formula.BLOCK(defender, context), attacker.formula.HIT_RATE(defender, 1, context)]).toEqual([
    true,
    false,
  ]);
  context.mergeEffectAttr(attacker, `${SHTempInfoKey.IGNORE_BLOCK}`, 1);
  context.mergeEffectAttr(attacker, `${SHTempInfoKey.IGNORE_DODGE}`, 1);
  const { state } = scene.random;
  expect([attacker.formula.BLOCK(defender, context), attacker.formula.HIT_RATE(defender, 1, context)]).toEqual([
    false,
    true,
  ]);
  expect(scene.random.state).toBe(state);
});
