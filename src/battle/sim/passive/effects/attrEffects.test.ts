import { expect, test } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import { SHPassiveMgr } from '../SHPassiveMgr';

test('core attributes rise by a share, and the others by an amount', () => {
  const stage = new PassiveStage('SKILL_PRO_ADD_ATTRS', '1;ATTACK:0.1,CRITICAL:0.05,HP:0.2', {
    attacker: { values: { ATTACK: 2000 } },
  });
  const { attacker } = stage;
  attacker.attrs.setHP(500);
  stage.hit();
  expect([attacker.getAttr('ATTACK'), attacker.getAttr('CRITICAL'), attacker.attrs.hp]).toEqual([2200, 0.05, 600]);
  expect(stage.told('PASSIVE')).toMatchObject([{ id2AttrChange: { A1: { ATTACK: 200, CRITICAL: 0.05, HP: 100 } } }]);
});

test('each step of lost HP counts, also a part of one, up to the limit', () => {
  const stage = new PassiveStage('HP_DOWN_ADD_ATTRS', '0.1,3;CRITICAL:1', { isDefending: true });
  const { defender, state } = stage;
  const hit = (damage: number): number => {
    stage.context = new SHBattleContext();
    stage.hit(damage);
    defender.attrs.changeHP(-damage);
    return defender.getAttr('CRITICAL');
  };
  expect(hit(250)).toBe(3);
  expect(state.runObj).toEqual({ preHp: 750, times: 2.5 });
  expect([hit(100), hit(100)]).toEqual([4, 4]);
});

test('lost MP counts when the unit begins its next cast', () => {
  const stage = new PassiveStage('MP_DOWN_ADD_ATTRS', '0.5,9;CRITICAL:1');
  const { attacker } = stage;
  stage.run(33);
  stage.skill('ART').play();
  expect(attacker.getAttr('CRITICAL')).toBe(0);
  stage.run(2000);
  stage.skill('ART').play();
  expect(attacker.getAttr('CRITICAL')).toBe(1);
});

test('temporary attributes are added once, and end with the passive', () => {
  const stage = new PassiveStage('DODGE_ADD_TEMP_ATTRS', 'ATTACK:0.5', { isDefending: true });
  const { defender, state, context } = stage;
  expect(stage.hit()).toBe(false);
  context.addTempInfo(defender, SHTempInfoKey.DODGE, true);
  expect([stage.hit(), stage.hit(), defender.getAttr('ATTACK')]).toEqual([true, false, 150]);
  SHPassiveMgr.removePassive(defender, defender, context, state);
  expect(defender.getAttr('ATTACK')).toBe(100);
});

test('a skilful defender weakens the attacker for one hit', () => {
  const stage = new PassiveStage('DECREASE_CASTER_EFFECT_ATTR', 'ATTACK,0.3;BAD,WORSE', { isDefending: true });
  const { attacker, defender } = stage;
  expect(stage.hit()).toBe(false);
  stage.give(defender, 'DEBUFF');
  expect(stage.hit()).toBe(true);
  expect([stage.context.getEffectValue(attacker, 'ATTACK'), attacker.getAttr('ATTACK')]).toEqual([-30, 100]);
});
