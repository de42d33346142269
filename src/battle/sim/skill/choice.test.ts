import { expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { BattleStage, type StageSetup } from '#test/battle/BattleStage';
import { complaints } from '#test/battle/complaints';
import { UnitState } from '../data/UnitState';
import type { SHUnit } from '../unit/SHUnit';

const ROW = { selectChainId: 'ENEMIES', effectChainIds: ['HIT'], cd: 5000 };

/** A fighter with the normal attack and three martial arts of one skill each, in unsorted slots. */
function fighter(setup: StageSetup = {}): SHUnit {
  const arts = [3, 1, 2].map((slotId) => ({ slotId, baseId: slotId, skillIds: [`M${slotId}`] }));
  const stage = new BattleStage({
    ...setup,
    skills: arts.map(({ skillIds: [id = ''] }) => ({ ...ROW, id, weight: 1 })),
    more: [rows(MartialArtsConfigLO, [{ id: 1 }, { id: 2 }, { id: 3, battleType: 'QING_GONG' }])],
    attacker: { skillIds: ['DAO_NORMAL'], battleMAInfoVos: arts, ...setup.attacker },
  });
  stage.attacker.ai?.pause();
  return stage.attacker;
}

/** The ids of the skills that the unit chooses one after the other. */
function choose(unit: SHUnit, count: number): (string | undefined)[] {
  return Array.from({ length: count }, () => unit.skills.takeupSkill(null)?.skillId);
}

test('martial arts are used in the order of their slots, and light-foot arts never automatically', () => {
  expect(choose(fighter(), 6)).toEqual(['M1', 'M2', 'M1', 'M2', 'M1', 'M2']);
});

test('if all martial arts are cooling down, another skill is picked by weight, and the order starts again', () => {
  const { skills } = fighter();
  for (const skill of skills.getSkills()) if (!skill.isNormal) skill.playTime = 1000;
  expect(choose(skills.owner, 2)).toEqual(['DAO_NORMAL', 'DAO_NORMAL']);
  skills.resetSkillCd();
  expect(choose(skills.owner, 2)).toEqual(['M1', 'M2']);
});

test('a silenced unit only uses its normal attack, and an interrupted skill is used again despite its cooldown', () => {
  const unit = fighter();
  unit.addUnitState(UnitState.SILENCE);
  expect(choose(unit, 2)).toEqual(['DAO_NORMAL', 'DAO_NORMAL']);
  const skill = unit.skills.getSkills()[1] ?? null;
  skill?.reduceCd(-9000);
  unit.skills.updateSkill(skill);
  unit.skills.beBreak();
  unit.skills.clearPlaySkill();
  expect(choose(unit, 1)).toEqual([skill?.skillId]);
});

test('skills that aren’t in the tables are left out', () => {
  const said = complaints();
  const unit = fighter({ attacker: { skillIds: ['NONE', 'DAO_NORMAL'], battleMAInfoVos: [], angerSkillId: 'NONE' } });
  expect(unit.skills.getSkills().map(({ skillId }) => skillId)).toEqual(['DAO_NORMAL']);
  expect(unit.skills.angerSkill).toBeNull();
  // Logged once, however often the data contain it.
  expect(said).toEqual(['技能表找不到 NONE']);
});

test('a hidden weapon is used by chance, which is only drawn when it is ready', () => {
  const dartsInfos = [{ slot: 1, baseId: 1, skillId: 'M1', pro: 1 }];
  const unit = fighter({ attacker: { dartsInfos, skillIds: ['DAO_NORMAL'] } });
  const { random } = unit.battleScene;
  expect(choose(unit, 1)).toEqual(['M1']);
  const [slot] = unit.skills.dartsInfos;
  slot?.skill.reduceCd(-99000);
  const { state } = random;
  expect(slot?.canUse(unit, null)).toBe(false);
  expect(random.state).toBe(state);
});
