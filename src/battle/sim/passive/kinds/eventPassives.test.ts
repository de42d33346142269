import { expect, test, vi } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { SHBattleContext } from '../../core/SHBattleContext';
import { UnitState } from '../../data/UnitState';
import type { SHPassiveType } from '../SHPassiveType';

const SHIELD = { id: 'SHIELD', effectType: 'HP_PER_SHILED', content: '0.3', buffType: 'ONCE', layer: 1 };
const STUN = { id: 'STUN', effectType: 'STUN', dispelType: 'HARMFUL', layer: 1, time: 100 };
const setup = { buffs: [SHIELD, STUN] };

type Happening = (stage: PassiveStage) => void;
const refuse: Happening = ({ scene, attacker, defender }) => scene.event('IMMUNO_DEBUFF', attacker, defender);
const wakeUp: Happening = (stage) => {
  SHBuffMgr.addBuff(stage.defender, stage.attacker, 'STUN', new SHBattleContext());
  stage.run(200);
};
const loseShield: Happening = (stage) => {
  const shield = stage.give(stage.attacker, 'SHIELD');
  if (shield) SHBuffMgr.removeBuff(stage.attacker, shield, new SHBattleContext(), null);
};

/** Ids of the buffs on both fighters. */
const buffsOf = (stage: PassiveStage) =>
  [stage.attacker, stage.defender].map(({ buffs }) => buffs.filter(() => true).map(({ configLO }) => configLO.id));

test.each<[SHPassiveType, string, string[], string[], Happening]>([
  ['DODGE_BADY_CASTER_BUFF', '1,false,DEBUFF', [], ['DEBUFF'], (s) => s.scene.event('DODGE_BODY', s.owner, s.defender)],
  ['THORNS_DAMAGE_CASTER_BUFF', '1,true,BOON', ['BOON'], [], (s) => s.defender.formula.THORNS_DAMAGE(9, s.owner)],
  ['CONTRLO_BUFF_END_CASTER_BUFF', '1,false,DEBUFF', [], ['DEBUFF'], wakeUp],
  ['HAS_BTAG_IMM_CONT_OR_REDEB_CBUFF', 'GOOD,DEBUFF,ENEMIES', [], [], refuse],
  ['SHIELD_DISAPPEAR_CASTER_BUFF', '1,true,BOON', ['BOON'], [], loseShield],
  ['IMMUNO_BUFF_HAS_SHIELD_CAST_BUFF', 'DEBUFF,ENEMIES', [], [], refuse],
])('%s %s gives the owner %j and the other %j', (type, content, own, others, happen) => {
  const stage = new PassiveStage(type, content, setup);
  happen(stage);
  expect(buffsOf(stage)).toEqual([own, others]);
});

test('a refused or removed debuff triggers the passive of a unit with the right buff', () => {
  const stage = new PassiveStage('HAS_BTAG_IMM_CONT_OR_REDEB_CBUFF', 'GOOD,DEBUFF,ENEMIES', setup);
  stage.give(stage.attacker, 'BOON');
  refuse(stage);
  wakeUp(stage);
  expect(buffsOf(stage)).toEqual([['BOON'], ['DEBUFF', 'DEBUFF']]);
});

test('two fighters who answer each refusal with another refused buff don’t go on for ever', () => {
  const immunity = [{ id: 'IMMUNE', type: 'IMMUNO_DEBUFF', content: '1', times: 999999 }];
  const stage = new PassiveStage('HAS_TAG_IMMUNO_DEBUFF_CAST_BUFF', 'GOOD,false,DEBUFF', { passives: immunity });
  const { attacker, defender } = stage;
  defender.passives.addPassive('P');
  for (const unit of [attacker, defender]) {
    stage.give(unit, 'BOON');
    unit.passives.addPassive('IMMUNE');
  }
  stage.give(defender, 'DEBUFF');
  expect(buffsOf(stage)).toEqual([['BOON'], ['BOON']]);
});

test('a shield deals the damage that it absorbed, and at its end the strength that was left', () => {
  const taken = new PassiveStage('SHIELD_COST_BOOM', '1,0.5,0,ENEMIES', setup);
  taken.give(taken.attacker, 'SHIELD');
  taken.attacker.attrs.modify(taken.defender, 'HP', -100, new SHBattleContext(), []);
  expect([taken.attacker.attrs.hp, taken.defender.attrs.hp]).toEqual([1000, 950]);

  const left = new PassiveStage('SHIELD_END_BOOM', '1,0.5,ENEMIES', setup);
  loseShield(left);
  expect(left.defender.attrs.hp).toBe(850);
});

test('bonuses of a unit with shields end with its last shield', () => {
  const immune = new PassiveStage('HAS_SHIELD_IMMU_CONTROL_BUFF', '');
  const isImmune = () => immune.attacker.hasUnitState(UnitState.IMMUNE_CONTROL);
  const seen = [];
  for (const uuid of [1, 2]) immune.attacker.addShield(uuid, 9);
  for (const uuid of [1, 2]) {
    seen.push(isImmune());
    immune.attacker.removeShield(uuid);
  }
  immune.attacker.addShield(3, 9);
  expect([...seen, isImmune()]).toEqual([true, true, true]);

  const strong = new PassiveStage('HAS_SHIELD_ADD_ATTRS', 'ATTACK:0.5');
  const { attacker } = strong;
  attacker.addShield(1, 9);
  expect(attacker.getAttr('ATTACK')).toBe(100);
  strong.hit();
  expect(attacker.getAttr('ATTACK')).toBe(150);
  attacker.removeShield(1);
  expect(attacker.getAttr('ATTACK')).toBe(100);
});

test('a defender weakens the extra damage before it is computed', () => {
  const stage = new PassiveStage('DECREASE_CASTER_EFFECT_ATTR_BY_EXTRA_DAMAGE', 'EXTRA_DAMAGE,0.3', {
    isDefending: true,
    attacker: { values: { EXTRA_DAMAGE: 0.5 } },
    formulas: { 'BATTLE:EXTRA_DAMAGE': (inputs) => 100 * (inputs['EXTRA_DAMAGE'] ?? 0) },
  });
  expect(stage.attacker.formula.EXTRA_DAMAGE(stage.defender, 100, stage.context)).toBeCloseTo(20);
});

test('a cast of an enemy companion is turned against its own player', () => {
  const stage = new PassiveStage('PARTNER_CONVERT_TARGET', '', {
    isDefending: true,
    attackers: [{ type: 'PARTNER', skillIds: [] }],
  });
  stage.run(33);
  stage.skill('DAO_NORMAL').play();
  stage.skill('DAO_NORMAL', stage.unit('A2')).play();
  expect(stage.told('Damage').map(({ castId, owner }) => [castId, owner])).toEqual([
    ['A1', 'D1'],
    ['A2', 'A1'],
  ]);
});

test('the cast of the owner’s own companion isn’t turned', () => {
  const stage = new PassiveStage('PARTNER_CONVERT_TARGET', '', { attackers: [{ type: 'PARTNER', skillIds: [] }] });
  stage.run(33);
  stage.skill('DAO_NORMAL', stage.unit('A2')).play();
  expect(stage.told('Damage').map(({ owner }) => owner)).toEqual(['D1']);
});

test('a burst uses the attack of the unit that gave it', () => {
  const stage = new PassiveStage('HAS_BUFF_TAG_DEATH', 'BAD,ENEMIES,2', { isDefending: true });
  const { attacker, defender } = stage;
  stage.state.caster = attacker;
  vi.spyOn(attacker, 'getAttr').mockImplementation((name) => (name === 'ATTACK' ? 30 : 0));
  stage.give(defender, 'DEBUFF');
  defender.attrs.modify(attacker, 'HP', -5000, new SHBattleContext(), []);
  expect(attacker.attrs.hp).toBe(940);
});

test('a dying fighter damages his enemies', () => {
  const stage = new PassiveStage('HAS_BUFF_TAG_DEATH', 'BAD,ENEMIES,2', { isDefending: true });
  const { attacker, defender } = stage;
  stage.give(defender, 'DEBUFF');
  defender.attrs.modify(attacker, 'HP', -5000, new SHBattleContext(), []);
  expect(attacker.attrs.hp).toBe(800);
});
