import { expect, test } from 'vitest';
import { BattleStage, type StageSetup } from '#test/battle/BattleStage';
import { SHActionState } from '../core/SHActionState';
import { SkillEditorConfig } from '../data/SkillEditorConfig';

/** An attacker during his own cast, and the skill that a passive casts for him. */
function fakeSkill(timing: object = {}, setup: StageSetup = {}) {
  const row = {
    id: 'FAKE',
    skillEffect: 'f',
    costMp: 300,
    cd: 9000,
    selectChainId: 'ENEMIES',
    effectChainIds: ['HIT'],
  };
  const stage = new BattleStage({ ...setup, skills: [row] });
  Object.assign(SkillEditorConfig.ins.getSkillCfg('f'), timing);
  stage.run(33);
  stage.attacker.changeActionState(SHActionState.RELEASE);
  const skill = stage.attacker.skills.getFakeSkill('FAKE');
  if (!skill) throw new Error('no skill');
  return { stage, skill, unit: stage.attacker };
}

const typesOf = (stage: BattleStage) => stage.records.map(({ type }) => type);

test('it hits during the cast of its owner, which costs nothing more and goes on', () => {
  const { stage, skill, unit } = fakeSkill();
  const { mp } = unit.attrs;
  expect([skill.play(), skill.play()]).toEqual([true, true]);
  expect(typesOf(stage)).toEqual(Array(2).fill(['SKILL_SING', 'SKILL_RELEASE', 'Damage', 'SKILL_EFFECT']).flat());
  stage.run(1000);
  expect([unit.attrs.mp, unit.actionState]).toEqual([mp, 'RELEASE']);
});

test('its sections share the damage, at times that don’t depend on haste', () => {
  const multiDamage = [0, 200, 400].map((playTime) => ({ rate: 0.4, playTime }));
  const { stage, skill } = fakeSkill({ multiDamage }, { attacker: { values: { HASTE: 1 } } });
  skill.play();
  stage.run(500);
  expect(stage.told('Damage').map(({ time, id2AttrChange }) => [time, id2AttrChange?.['D1']?.['HP']])).toEqual([
    [33, -40],
    [233, -40],
    [433, -20],
  ]);
});

test('deaths by this skill are reported at its end, and it doesn’t start without a target', () => {
  const { stage, skill } = fakeSkill({}, { attacker: { values: { ATTACK: 5000 } } });
  skill.play();
  expect(typesOf(stage)).not.toContain('DEATH');
  stage.run(600);
  expect(typesOf(stage).slice(-2)).toEqual(['DEATH', 'END']);
  expect(skill.play()).toBe(false);
});
