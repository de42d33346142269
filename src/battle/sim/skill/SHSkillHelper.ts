import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import type { Id } from '../core/sameId';
import { simLog } from '../core/simLog';
import type { BattleMAInfoVo } from '../data/BattleInitInfo';
import { BattleType } from '../data/BattleType';
import type { SHUnit } from '../unit/SHUnit';
import { SHDefaultSkill } from './SHDefaultSkill';
import type { SHSkill } from './SHSkill';
import { SHSmallFishSkill } from './SHSmallFishSkill';

const PVP_TYPES: ReadonlySet<string> = new Set(
  [BattleType.ABATTOIR, BattleType.CORPS_MATCH, BattleType.CROSS_ARENA, BattleType.CORPS_MELEE].map(({ name }) => name),
);

/** Creates skills for units, and knows the kind of their battle. */
export class SHSkillHelper {
  static isPvp(unit: SHUnit): boolean {
    return PVP_TYPES.has(unit.battleScene.type);
  }

  /** Creates a skill for passives and effects. Null if the tables don't have it. */
  static initSkill(unit: SHUnit, skillId: Id, maSkillInfo: BattleMAInfoVo | null = null): SHDefaultSkill | null {
    return isKnown(skillId) ? SHSkillHelper.make(SHDefaultSkill, unit, skillId, maSkillInfo) : null;
  }

  static initSmallFishSkill(
    unit: SHUnit,
    skillId: Id,
    maSkillInfo: BattleMAInfoVo | null = null,
  ): SHSmallFishSkill | null {
    return isKnown(skillId) ? SHSkillHelper.make(SHSmallFishSkill, unit, skillId, maSkillInfo) : null;
  }

  /** Creates any kind of skill from the scene's pool. Null if it has no row. */
  static make<T extends SHSkill>(
    cls: new () => T,
    unit: SHUnit,
    skillId: Id,
    maSkillInfo: BattleMAInfoVo | null = null,
  ): T | null {
    if (HSkillConfigLO.has(skillId)) return unit.battleScene.pool.get(cls, skillId, unit, maSkillInfo);
    simLog.error('技能表找不到', skillId);
    return null;
  }
}

function isKnown(skillId: Id): boolean {
  const hasRow = HSkillConfigLO.has(skillId);
  if (!hasRow) simLog.error('技能配置找不到：', skillId);
  return hasRow;
}
