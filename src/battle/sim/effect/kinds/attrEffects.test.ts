import { expect, test } from 'vitest';
import { complaints } from '#test/battle/complaints';
import { SkillStage } from '#test/battle/SkillStage';
import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { UnitState } from '../../data/UnitState';

const BUFF = { effectType: 'DECAY', buffType: 'ONCE', layer: 9 };
const buffs = [
  { ...BUFF, id: 'X', group: 'X', tags: ['T'], dispelType: 'USEFUL', buffType: 'TIME', time: 1000 },
  { ...BUFF, id: 'Y', group: 'Y' },
];

function stageOf(type: string, content: string): SkillStage {
  return new SkillStage(
    { type, content },
    {
      buffs,
      formulas: { 'BATTLE:BASE_HEAL': ({ ATTACK = 0, SKILL_EFFECT = 0 }) => ATTACK * SKILL_EFFECT },
      attacker: { values: { HP: 500, HP_MAX: 1000, MP: 1000 } },
      defender: { values: { ATTACK: 70, DEFEND: 50 } },
    },
  );
}

function carried({ defender }: SkillStage): string[] {
  return [...defender.buffs.buffStateMap.values()].map(({ configLO }) => configLO.id);
}

test('heals and gains go to the caster whatever the target, in full in each section', () => {
  const heal = stageOf('HEAL', '0.8,0');
  heal.skill.intensity = 2;
  heal.cast.per = 0.1;
  expect(heal.hit()).toMatchObject({ type: 'EFFECT', effectId: 'E', id2AttrChange: { A1: { HP: 160 } } });
  const gain = stageOf('ADD_ATTRS', 'ATTACK:1,MP:-30,DEFEND:0.5');
  expect(gain.hit()).toMatchObject({ id2AttrChange: { A1: { ATTACK: 70, MP: -30, DEFEND: 0 } } });
});

test('each buff has its own roll, and without any the skill’s effects on the target end', () => {
  const cast = (type: string, content: string) => {
    const stage = stageOf(type, content);
    const { state } = stage.scene.random;
    const [chain] = stage.skill.multistageEffector;
    const result = chain?.exec(stage.attacker, stage.defender, stage.context);
    return [result?.hit, carried(stage), state !== stage.scene.random.state];
  };
  expect(cast('CAST_BUFF', '1,X,Y')).toEqual([true, ['X', 'Y'], true]);
  expect(cast('CAST_BUFF', '0,X,Y')).toEqual([false, [], true]);
  expect(cast('RANDOM_CASTER_BUFF', '1,X,X')).toEqual([true, ['X'], true]);
  const said = complaints();
  expect(cast('CAST_BUFF', 'X')).toEqual([false, [], false]);
  expect(said).toEqual(['效果类型:CAST_BUFF,配置错误']);
});

test('buffs of the target are removed or extended', () => {
  const clear = stageOf('CLEAR_USEFUL_BUFF', '');
  for (const id of ['X', 'Y']) SHBuffMgr.addBuff(clear.defender, clear.defender, id, clear.context);
  clear.hit();
  expect(carried(clear)).toEqual(['Y']);

  const delay = stageOf('DELAY_BUFF_TAG_TIMES', 'T,500');
  const state = SHBuffMgr.addBuff(delay.defender, delay.defender, 'X', delay.context);
  delay.hit();
  expect(state?.endTime).toBe(1500);
});

test('a frightened unit stops its cast and can’t act for a while', () => {
  const stage = stageOf('DETER', '1,1000');
  const { defender } = stage;
  defender.changeActionState('SING');
  stage.hit();
  stage.run(900);
  expect([defender.actionState, defender.canActon()]).toEqual(['IDLE', false]);
  stage.run(200);
  expect(defender.canActon()).toBe(true);
  defender.addUnitState(UnitState.IMMUNE_CONTROL);
  stage.hit();
  expect(defender.canActon()).toBe(true);
});

test('the following effects ignore a part of the defence', () => {
  const stage = stageOf('IGNORE_DEFEND', '0.6');
  stage.hit();
  expect(stage.context.getEffectValue(stage.defender, 'DEFEND')).toBe(-30);
});
