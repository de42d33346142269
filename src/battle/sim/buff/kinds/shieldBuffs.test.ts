import { expect, test } from 'vitest';
import { BuffStage } from '#test/battle/BuffStage';
import { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';

const defender = { values: { HP: 12345, SHIELD_ADDITION: 1 } };

function strike(stage: BuffStage, damage: number) {
  return stage.defender.attrs.modify(stage.attacker, 'HP', -damage, new SHBattleContext(), []);
}

test.each([
  ['HP_PER_SHILED', '0.1', 2 * 1235],
  ['ATTACK_PER_SHILED', '0.555', 2 * 56],
  ['ATTACK_SHIELD_AND_BOOM', '0.5,0.1', 2 * 50],
  // The cast has cost a quarter of the caster's MP.
  ['PER_SHIELD_IMPROVE', '0.1', 2 * 1235 * 1.25],
  ['HP_PER_SHILED', 'x', 0],
] satisfies [string, string, number][])('%s %s shields from %d', (effectType, content, amount) => {
  const stage = new BuffStage({ effectType, content }, { defender });
  stage.context.addTempInfo(stage.attacker, SHTempInfoKey.COST_MP, 250);
  const state = stage.add();
  expect(strike(stage, 50)).toEqual(amount > 0 ? { SHIELD: -50, HP: 0 } : { HP: -50 });
  stage.remove(state);
  expect(stage.changes).toEqual([
    ['ADD', { SHIELD: amount }],
    ['REMOVE', { SHIELD: amount > 0 ? 50 - amount : 0 }],
  ]);
  expect(stage.defender.buffs.buff2MaxShield.size).toBe(0);
});

test('a unit that breaks the weakening shield loses attack, but not if the shield ends by itself', () => {
  const row = { effectType: 'ATTACK_SHIELD_AND_BOOM', content: '0.5,0.1' };
  const stage = new BuffStage(row);
  stage.remove(stage.add());
  expect(stage.attacker.getAttr('ATTACK')).toBe(100);
  stage.add();
  strike(stage, 60);
  expect(stage.attacker.getAttr('ATTACK')).toBe(95);
  expect(stage.told('BUFF').at(-1)).toMatchObject({
    attrChange: { SHIELD: 0 },
    valueReports: [{ type: 'VALUE_REPORT', owner: 'D1', attrChange: { ATTACK: -5 } }],
  });
});

test('a holy shield absorbs one whole hit', () => {
  const stage = new BuffStage({ effectType: 'HOLY_SHIELD' });
  stage.add();
  stage.remove(stage.add());
  strike(stage, 99999);
  strike(stage, 100);
  expect(stage.defender.attrs.hp).toBe(900);
  expect(stage.defender.buffs.holyShield).toEqual([]);
});
