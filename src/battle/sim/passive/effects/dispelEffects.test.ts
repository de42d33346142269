import { expect, test } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { SHPassiveType } from '../SHPassiveType';

/** Ids of the buffs on both fighters, who each had a useful and a harmful one. */
const buffsOf = (stage: PassiveStage) =>
  [stage.attacker, stage.defender].map(({ buffs }) => buffs.filter(() => true).map(({ configLO }) => configLO.id));

test.each<[SHPassiveType, string, string[], string[]]>([
  ['CLEAR_ANY_DEBUFF', '', ['DEBUFF', 'BOON'], ['BOON']],
  ['PRO_CLEAR_USEFUL_BUFF', '1', ['DEBUFF', 'BOON'], ['DEBUFF']],
  ['REMOVE_ALL_DEBUFF', '', ['BOON'], ['DEBUFF', 'BOON']],
  ['PRO_REMOVE_AND_CAST', '1,DEBUFF,2', ['DEBUFF', 'BOON'], ['DEBUFF', 'DEBUFF', 'DEBUFF']],
  ['HP_UNDER_2_DEBUFF', '0.5,ENEMIES,0.2,0.1', ['BOON'], ['DEBUFF', 'BOON', 'DEBUFF']],
  ['BREAK_SHIELD_OR_CAST_BUFF', 'DEBUFF', ['DEBUFF', 'BOON'], ['DEBUFF', 'BOON', 'DEBUFF']],
])('%s %s leaves the attacker %j and the defender %j', (type, content, own, others) => {
  const stage = new PassiveStage(type, content);
  const { attacker } = stage;
  for (const unit of [attacker, stage.defender]) for (const id of ['DEBUFF', 'BOON']) stage.give(unit, id);
  attacker.attrs.setHP(500);
  expect(stage.hit()).toBe(true);
  expect(buffsOf(stage)).toEqual([own, others]);
  expect(attacker.attrs.hp).toBe(type === 'HP_UNDER_2_DEBUFF' ? 600 : 500);
});

test('one of two buffs is refreshed, or none', () => {
  const outcomes = [1, 2, 3, 4, 5, 6, 7, 8].map((seed) => {
    const stage = new PassiveStage('PRO_REFRESH_DEBUFF', '1', { seed });
    const states = ['DEBUFF', 'BOON'].map((id) => stage.give(stage.defender, id));
    for (const state of states) if (state) state.exceTimes = -1;
    const fired = stage.hit();
    const refreshed = states.findIndex((state) => state?.exceTimes === 0);
    expect(fired).toBe(refreshed >= 0);
    return refreshed;
  });
  expect(new Set(outcomes)).toEqual(new Set([-1, 0, 1]));
});

test('a new debuff goes back to the attacker', () => {
  const stage = new PassiveStage('CONVERT_DEBUFF_2_BUFFTAG_TARGET', 'GOOD', { isDefending: true });
  const { attacker, defender, context } = stage;
  stage.give(attacker, 'BOON');
  expect(stage.hit()).toBe(false);
  SHBuffMgr.addBuff(attacker, defender, 'DEBUFF', context);
  expect(context.getTempInfo(defender, SHTempInfoKey.ADD_BUFF)).toHaveLength(1);
  expect(stage.hit()).toBe(true);
  expect(buffsOf(stage)).toEqual([['BOON', 'DEBUFF'], []]);
});

test('an immune unit refuses harmful buffs only', () => {
  const stage = new PassiveStage('IMMUNO_DEBUFF', '1', { isDefending: true });
  stage.give(stage.defender, 'DEBUFF');
  stage.give(stage.defender, 'BOON');
  expect(buffsOf(stage)).toEqual([[], ['BOON']]);
});
