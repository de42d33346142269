import { expect, test, vi } from 'vitest';
import { BattleStage } from '#test/battle/BattleStage';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHSkillHelper } from '../../skill/SHSkillHelper';
import { SHSmallFishSkill } from '../../skill/SHSmallFishSkill';

const ART_OWNER = {
  attacker: { skillIds: ['DAO_NORMAL'], battleMAInfoVos: [{ baseId: 1, slotId: 1, skillIds: ['ART'] }] },
};

test('the owner’s next skill is a martial art that has hit it', () => {
  const stage = new PassiveStage('COPY_MA_SKILL', '', { isDefending: true, defender: { skillIds: ['DAO_NORMAL'] } });
  const { defender } = stage;
  stage.cast('DAO_NORMAL');
  expect(stage.hit()).toBe(false);
  stage.cast('ART');
  expect(stage.hit()).toBe(true);
  const copy = defender.skills.takeupSkill();
  expect([copy?.skillId, copy?.owner, copy?.maConfigLo?.id]).toEqual(['ART', defender, 1]);
});

test('after enough casts the last is used against its caster, with that martial art’s passives and one more', () => {
  const stage = new PassiveStage('QIAN_KUI_DA_NUO_YI', '3,BOON,DEBUFF,MORE', {
    isDefending: true,
    defender: { skillIds: ['DAO_NORMAL'] },
    passives: [
      { id: 'MORE', type: 'ADD_PER_DAMAGE', content: '1', phases: ['EFFECT_ADJUST'], times: 9 },
      { id: 'ARTFUL', type: 'ADD_PER_DAMAGE', content: '1', phases: ['EFFECT_ADJUST'], times: 9 },
      { id: 'LATER', type: 'ADD_PER_DAMAGE', content: '1', phases: ['EFFECT_END'], times: 9 },
    ],
  });
  const { defender, state, scene } = stage;
  const queue = vi.spyOn(defender.skills, 'addFirstSkill');
  const info = stage.cast('ART').skill.maSkillInfo;
  if (info) info.passiveIds = ['ARTFUL', 'LATER'];
  vi.spyOn(scene, 'isHit').mockReturnValue(true);
  expect([stage.hit(), state.runObj]).toEqual([false, 2]);
  expect([stage.hit(), state.runObj]).toEqual([true, 0]);
  const [copy] = queue.mock.calls[0] ?? [];
  expect(copy?.passiveStates.map(({ configLO, owner }) => [configLO.id, owner.id])).toEqual([
    ['ARTFUL', 'D1'],
    ['MORE', 'D1'],
  ]);
  expect(defender.buffs.buffStateMap.size).toBe(2);
});

test('a pet makes its player repeat a martial art, stronger and faster, and more often with more buffs', () => {
  const stage = new PassiveStage('SMALL_FISH_BUFF', 'BOON,0.8,0.5', { ...ART_OWNER, attackers: [{ type: 'PET' }] });
  const { attacker, state } = stage;
  expect(stage.hit()).toBe(false);
  state.caster = stage.unit('A2');
  attacker.skills.takeupSkill();
  const queue = vi.spyOn(attacker.skills, 'addFirstSkill');
  stage.give(attacker, 'BOON');
  expect(stage.hit()).toBe(true);
  const fish = queue.mock.calls[0]?.[0] as SHSmallFishSkill;
  expect(fish).toBeInstanceOf(SHSmallFishSkill);
  expect([fish.skillId, fish.speed]).toEqual(['ART', 0.5]);
  expect(fish.extraPercentDamage).toBeCloseTo(0.6);
});

test('a random martial art is next, and those that never get their turn don’t pile up', () => {
  const stage = new PassiveStage('WU_ZHAO', '', ART_OWNER);
  const { skills } = stage.attacker;
  expect(stage.hit()).toBe(false);
  const art = skills.takeupSkill();
  const given = vi.spyOn(stage.scene.pool, 'recover');
  for (let i = 0; i < 90; i++) stage.hit();
  expect(given).toHaveBeenCalledTimes(40);
  const next = skills.takeupSkill();
  expect([next?.skillId, next === art]).toEqual(['ART', false]);
});

test('the first hit of a cast is repeated once', () => {
  const stage = new BattleStage({
    passives: [{ id: 'ECHO', type: 'ANGIN_SKILL_EFFECT', phases: ['EFFECT_ADJUST'], times: 9 }],
    attacker: { passiveIds: ['ECHO'] },
  });
  stage.run(33);
  SHSkillHelper.initSkill(stage.attacker, 'DAO_NORMAL')?.play();
  stage.run(400);
  expect(stage.told('Damage').map(({ time }) => time)).toEqual([33, 43]);
});
