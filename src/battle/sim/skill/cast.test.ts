import { expect, test } from 'vitest';
import { BattleStage, type StageSetup } from '#test/battle/BattleStage';
import { SHActionState } from '../core/SHActionState';
import { SkillEditorConfig, SkillPosType } from '../data/SkillEditorConfig';
import type { SHSkill } from './SHSkill';
import { SHSkillHelper } from './SHSkillHelper';

const ROW = { selectChainId: 'ENEMIES', effectChainIds: ['HIT'] };

/** Creates a stage whose attacker has the skill "S" with this row and timing. */
function withSkill(row: object, timing: object = {}, setup: StageSetup = {}): { stage: BattleStage; skill: SHSkill } {
  const stage = new BattleStage({ ...setup, skills: [{ id: 'S', ...ROW, skillEffect: 's', ...row }] });
  Object.assign(SkillEditorConfig.ins.getSkillCfg('s'), timing);
  const skill = SHSkillHelper.initSkill(stage.attacker, 'S');
  if (!skill) throw new Error('no skill');
  stage.run(33);
  return { stage, skill };
}

const hitsOf = (stage: BattleStage) =>
  stage.told('Damage').map(({ time, id2AttrChange }) => [time, id2AttrChange?.['D1']?.['HP']]);

test('a cast costs a share of the maximum MP or all that is left, and the amount decides its strength', () => {
  const { stage, skill } = withSkill(
    { costMp: 0.3, standardMp: 100 },
    {},
    { formulas: { 'BATTLE:MP_UN_LINEAR': (inputs) => (inputs['COST_MP'] ?? 0) / 100 } },
  );
  stage.attacker.attrs.setMP(120);
  expect(skill.costMp).toBe(300);
  skill.play();
  expect(stage.attacker.attrs.mp).toBe(0);
  expect(skill.intensity).toBe(1.2);
  expect(hitsOf(stage)).toEqual([[33, -120]]);
});

test.each([
  { rates: [0.5, 0.5, 0.5], damage: [-50, -50, -0] },
  { rates: [0.2, 0.3], damage: [-20, -30] },
])('sections of $rates hit at their times', ({ rates, damage }) => {
  const multiDamage = rates.map((rate, index) => ({ rate, playTime: index * 200 }));
  const { stage, skill } = withSkill({}, { multiDamage });
  skill.play();
  stage.run(700);
  expect(hitsOf(stage)).toEqual(damage.map((hp, index) => [33 + index * 200, hp || 0]));
  expect(stage.records.map(({ type }) => type).slice(0, 4)).toEqual([
    'SKILL_SING',
    'SKILL_RELEASE',
    'SKILL_EFFECT',
    'Damage',
  ]);
});

test('haste makes sections earlier, and the caster is free after its recovery time', () => {
  const { stage, skill } = withSkill(
    {},
    { multiDamage: [{ rate: 1, playTime: 800 }] },
    { attacker: { values: { HASTE: 0.25 } } },
  );
  skill.play();
  stage.run(396);
  expect(stage.attacker.actionState).toBe(SHActionState.RELEASE);
  stage.run(300);
  // The recovery time of 500 ms is over before the section.
  expect(stage.attacker.actionState).toBe(SHActionState.IDLE);
  expect(hitsOf(stage)).toEqual([]);
});

test('after a dodge, the target gets the rest of the skill at once and isn’t hit again', () => {
  const multiDamage = [0.5, 0.3, 0.2].map((rate, index) => ({ rate, playTime: index * 100 }));
  const { stage, skill } = withSkill({}, { multiDamage });
  skill.play();
  stage.defender.changeActionState(SHActionState.DODGE);
  stage.run(400);
  expect(hitsOf(stage)).toEqual([
    [33, -50],
    [33, -50],
  ]);
});

test('an effect runs as often in a cast as its row allows, however often the skill lists it', () => {
  const effects = [{ id: 'ONCE', type: 'DAMAGE', content: '1,0', effectTimes: 1 }];
  const multiDamage = [0.5, 0.5].map((rate, index) => ({ rate, playTime: index * 100 }));
  const { stage, skill } = withSkill({ effectChainIds: ['ONCE', 'ONCE'] }, { multiDamage }, { effects });
  skill.play();
  stage.run(400);
  expect(hitsOf(stage)).toEqual([[33, -50]]);
});

test('a melee skill dashes to its target in steps and is cast there', () => {
  const { stage, skill } = withSkill({}, { skillPos: SkillPosType.near });
  skill.play();
  stage.run(400);
  const steps = stage.told('SKILL_MOVE').map(({ time, pointX, moveType }) => [time, pointX, moveType]);
  expect(steps).toEqual([
    [33, -150, 'DASH'],
    [83, -100, 'DASH'],
    [133, -50, 'DASH'],
    [183, 0, 'DASH'],
    [233, 50, 'DASH'],
  ]);
  expect(hitsOf(stage)).toEqual([[283, -100]]);
  expect(stage.told('MOVE')).toEqual([]);
});

test('full anger is enough for one anger skill, even if hits during its dash request another', () => {
  const stage = new BattleStage({
    skills: [{ id: 'BIG', ...ROW }],
    attacker: { angerSkillId: 'BIG', values: { ANGER: 1000 } },
  });
  SkillEditorConfig.ins.getSkillCfg('DAO_NORMAL').skillPos = SkillPosType.near;
  stage.scene.actionAngerSkill();
  stage.run(100);
  expect(stage.attacker.actionState).toBe(SHActionState.MOVE);
  stage.attacker.attrs.changeVal('ANGER', 10);
  stage.run(3000);
  expect(stage.told('SKILL_SING')).toHaveLength(1);
});

test('an interrupting hit ends the target’s cast, and the target then starts the same skill again', () => {
  const { stage, skill } = withSkill({ breakOther: 1 });
  const { defender } = stage;
  const other = SHSkillHelper.initSkill(defender, 'DAO_NORMAL');
  defender.skills.updateSkill(other);
  other?.play();
  skill.play();
  expect(defender.actionState).toBe(SHActionState.BE_HIT);
  expect(stage.told('BE_BREAK_SKILL')).toMatchObject([{ owner: 'D1' }]);
  expect(defender.skills.isBeBreakSkill()).toBe(true);
  stage.run(700);
  expect(defender.actionState).toBe(SHActionState.IDLE);
});

test('an interrupted cast isn’t released during the next one', () => {
  const { stage, skill } = withSkill({}, { singTime: 1000 });
  const { attacker, defender } = stage;
  const cast = () => {
    attacker.skills.updateSkill(skill);
    skill.play();
  };
  cast();
  attacker.flagHitCooldownActive(defender, 600, true);
  stage.run(660);
  cast();
  stage.run(1100);
  expect(stage.told('SKILL_RELEASE').map(({ time }) => time)).toEqual([1693]);
});

test('a skill’s cooldown is at least its own duration, and the normal skill has none', () => {
  expect(withSkill({ cd: 100 }).skill.cdTime).toBe(1450);
  expect(withSkill({ cd: 9000 }).skill.cdTime).toBe(9000);
  expect(withSkill({ cd: 9000, skillType: 'NORMAL' }).skill.cdTime).toBe(0);
});

test('the anger skill costs all anger, and for a while no new anger is gained', () => {
  const { stage } = withSkill({}, {}, { attacker: { angerSkillId: 'S', values: { ANGER: 990 } } });
  const { attacker } = stage;
  attacker.attrs.changeVal('ANGER', 10);
  stage.run(66);
  expect(stage.told('SKILL_SING')).toMatchObject([{ skillId: 'S', anger: 0 }]);
  expect(stage.scene.angerManualInfos).toMatchObject([{ manualTime: 66, unitId: 'A1' }]);
  expect(attacker.attrs.nextObtainAngerTime).toBe(5066);
});

test('a repeated skill is faster and stronger than the original', () => {
  const { stage } = withSkill(
    {},
    {
      multiDamage: [
        { rate: 0.5, playTime: 0 },
        { rate: 0.5, playTime: 300 },
      ],
    },
  );
  const { attacker } = stage;
  const skill = SHSkillHelper.initSmallFishSkill(attacker, 'S');
  Object.assign(skill ?? {}, { speed: 0.5, extraPercentDamage: 0.3 });
  skill?.play();
  expect(attacker.getAttr('HASTE')).toBe(0.5);
  stage.run(700);
  expect(attacker.getAttr('HASTE')).toBe(0);
  expect(hitsOf(stage)).toEqual([
    [33, -80],
    [233, -80],
  ]);
  expect(stage.told('VALUE_REPORT').map(({ attrChange }) => attrChange?.['HASTE'])).toEqual([0.5, -0.5]);
});
