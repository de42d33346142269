import { expect, test } from 'vitest';
import { PassiveStage } from '#test/battle/PassiveStage';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { SHPassiveType } from '../SHPassiveType';

const NORMAL_AND_ART = { attacker: { skillIds: ['DAO_NORMAL', 'ART'] } };

/** The attacker's own skill "ART", with a remaining cooldown of 8000 ms. */
function coolingArt(stage: PassiveStage) {
  const art = stage.attacker.skills.getSkills()[1];
  if (!art) throw new Error('no skill');
  art.playTime = 8000;
  return art;
}

test.each<[SHPassiveType, string, number]>([
  ['REDUCE_MA_CD', '0.25', 6000],
  ['EXTEND_MA_CD', '0.25', 10000],
  ['RESET_SKILL_CD', '', 0],
  ['HIT_REDUCE_CD', '100,500', 7500],
  ['PRO_RESET_SKILL', '1', 0],
])('%s %s moves the end of a cooldown from 8000 ms to %d', (type, content, time) => {
  const stage = new PassiveStage(type, content, NORMAL_AND_ART);
  const art = coolingArt(stage);
  const cast = stage.cast();
  cast.skill = art;
  cast.targets = [stage.defender, stage.defender, stage.defender];
  expect(stage.hit()).toBe(true);
  expect(art.playTime).toBe(time);
  expect(stage.told('SKILL_CD_REDUCE')).toMatchObject([{ skillId: 'ART', lastTime: time }]);
});

test('critical hits shorten a cooldown up to a total, and then once per cooldown', () => {
  const stage = new PassiveStage('CRIT_REDUCE_CD', '1,2');
  const cast = stage.cast();
  cast.skill.playTime = 8000;
  stage.context.addTempInfo(stage.attacker, SHTempInfoKey.CRITICAL, true);
  expect([stage.hit(), stage.hit(), stage.hit(), cast.skill.playTime]).toEqual([true, true, false, 6000]);
  stage.run(6000);
  cast.skill.playTime = 14000;
  expect([stage.hit(), stage.hit(), cast.skill.playTime]).toEqual([true, false, 13000]);
});

test('a skill that hit a single enemy can be repeated despite its cooldown', () => {
  const stage = new PassiveStage('HIT_ONCE_PRO_AGAIN_SKILL', '1', NORMAL_AND_ART);
  const art = coolingArt(stage);
  const cast = stage.cast();
  cast.skill = art;
  cast.targets = [stage.defender, stage.defender];
  expect(stage.hit()).toBe(false);
  cast.targets = [stage.defender];
  expect(stage.hit()).toBe(true);
  expect(stage.attacker.skills.takeupSkill()).toBe(art);
});

test('a defender interrupts a martial art before its hit', () => {
  const stage = new PassiveStage('PRO_CAST_BUFF_ENEMY_BREAK', '1,JIAN,900', { isDefending: true });
  const { attacker } = stage;
  stage.run(33);
  stage.skill('ART').play();
  expect([stage.defender.attrs.hp, attacker.actionState]).toEqual([900, 'RELEASE']);
});

test('a unit that blocks during a cast answers with another skill', () => {
  const stage = new PassiveStage('BLOCK_OR_DODGE_CAST_SKILL', '1,ART', { isDefending: true });
  const { attacker, defender, context } = stage;
  stage.run(33);
  context.addTempInfo(defender, SHTempInfoKey.BLOCK, true);
  expect(stage.hit()).toBe(false);
  defender.changeActionState('RELEASE');
  expect([stage.hit(), attacker.attrs.hp]).toEqual([true, 900]);
});
