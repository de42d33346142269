import { expect, test } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHBattleContext } from '../../core/SHBattleContext';
import { UnitState } from '../../data/UnitState';
import type { SHPassiveType } from '../SHPassiveType';

test.each<[SHPassiveType, string, number]>([
  ['SUCK', '0.5', 450],
  ['BE_HIT_RECOVER_HP', '0.1', 500],
  ['SKILL_PRO_RECOVER_LOST_HP_PER', '1,0.1', 460],
  ['NORMAL_RECOVER_MP_OR_HIT_RECOVER', '0.4,0.1', 420],
])('%s %s heals a fighter of 1000 HP from 400 to %d', (type, content, hp) => {
  const isDefending = type === 'BE_HIT_RECOVER_HP';
  const stage = new PassiveStage(type, content, {
    isDefending,
    hasRealFormulas: true,
    attacker: { values: { LIFE_HIT: 0.2 } },
  });
  stage.owner.attrs.setHP(400);
  stage.cast('DAO_NORMAL');
  expect(stage.hit()).toBe(true);
  expect(stage.owner.attrs.hp).toBe(hp);
});

test.each([
  { hp: 500, damage: 499, left: 1 },
  { hp: 500, damage: 500, left: 200 },
  { hp: 1000, damage: 9000, left: 200 },
])('a deadly hit of $damage on $hp HP leaves $left', ({ hp, damage, left }) => {
  const stage = new PassiveStage('DEFUSE_DEADLY_DAMAGE', '0.2', { isDefending: true });
  const { attacker, defender, context } = stage;
  defender.attrs.setHP(hp);
  stage.hit(damage);
  defender.attrs.modify(attacker, 'HP', stage.staged(defender), context, []);
  expect([defender.attrs.hp, defender.isDie()]).toEqual([left, false]);
});

/** Lets the defender die by a cast or otherwise. */
function kill(stage: PassiveStage, isCast: boolean): void {
  stage.run(33);
  if (isCast) stage.skill('DAO_NORMAL').play();
  else stage.defender.attrs.modify(stage.attacker, 'HP', -5000, new SHBattleContext(), []);
  stage.run(900);
}

const fateOf = (stage: PassiveStage) =>
  stage.records.map(({ type }) => type).filter((type) => type === 'DEATH' || type === 'REVIVE');

test.each<[SHPassiveType, string, number, boolean]>([
  ['REVIVE', '0.3', 301, true],
  ['REVIVE', '0.3', 301, false],
  ['IMMUN_DEATH_CAST_BUFF', 'BOON,ENEMIES,DEBUFF', 2, true],
  ['IMMUN_DEATH_CAST_BUFF', 'BOON,ENEMIES,DEBUFF', 2, false],
  ['TIAN_CAN', '0.3', 300, true],
  ['TIAN_CAN', '0.3', 300, false],
])('%s %s: the death is reported before the revival with %d HP (killed by a cast: %s)', (type, content, hp, isCast) => {
  const stage = new PassiveStage(type, content, { isDefending: true, attacker: { values: { ATTACK: 5000 } } });
  const { defender } = stage;
  kill(stage, isCast);
  expect([defender.attrs.hp, defender.isDie(), defender.canActon(), stage.scene.isEnd()]).toEqual([
    hp,
    false,
    true,
    false,
  ]);
  expect(fateOf(stage)).toEqual(['DEATH', 'REVIVE']);
});

test('a revived unit stays on the field where dead ones leave it', () => {
  const stage = new PassiveStage('REVIVE', '0.3', { isDefending: true, defender: { type: 'MONSTER' } });
  stage.scene.battleMode.canMove = true;
  kill(stage, false);
  expect([stage.unit('D1').attrs.hp, fateOf(stage)]).toEqual([301, ['REVIVE']]);
});

test.each([
  ['by a cast', true, ['REMOVE', 'DEATH', 'REVIVE']],
  ['otherwise', false, ['DEATH', 'REMOVE', 'REVIVE']],
])('the fire on a fighter that is killed %s and revived hurts him once, before the revival', (_, isCast, order) => {
  const stage = new PassiveStage('REVIVE', '0.3', {
    isDefending: true,
    attacker: { values: { ATTACK: 5000 } },
    buffs: [{ id: 'FIRE', effectType: 'BURN', layer: 1, time: 9000, content: '[0.5]' }],
  });
  stage.give(stage.defender, 'FIRE');
  kill(stage, isCast);
  const told = stage.records.flatMap((record) => ('alterType' in record ? record.alterType : record.type));
  expect(told.filter((type) => ['DEATH', 'REMOVE', 'REVIVE'].includes(type))).toEqual(order);
  expect(stage.defender.attrs.hp).toBe(301);
});

test('no unit is revived twice, or while it is poisoned', () => {
  const setup = { isDefending: true, attacker: { values: { ATTACK: 5000 } } };
  const stage = new PassiveStage('REVIVE', '0.3', setup);
  stage.give(stage.defender, 'DEBUFF');
  kill(stage, true);
  expect(stage.defender.buffs.buffStateMap.size).toBe(0);
  kill(stage, true);
  expect(fateOf(stage)).toEqual(['DEATH', 'REVIVE', 'DEATH']);

  const poisoned = new PassiveStage('REVIVE', '0.3', setup);
  poisoned.defender.addUnitState(UnitState.POISON);
  kill(poisoned, true);
  expect([fateOf(poisoned), poisoned.scene.result?.name]).toEqual([['DEATH'], 'ATTACK']);
});
