import { SkillConditionConfigLO } from '#tables/battle/SkillConditionConfigLO';
import type { Id } from '../core/sameId';
import type { SHUnit } from '../unit/SHUnit';
import type { SHDefaultSkill } from './SHDefaultSkill';
import { isMomentFor } from './SHSelectCondition';

/** One hidden weapon of a unit. */
export class SHDartsSlot {
  constructor(
    readonly slot: number,
    readonly dartsId: Id,
    readonly skill: SHDefaultSkill,
    readonly pro: number,
    readonly skillConditionId: string,
  ) {}

  /** Draws a random number only if the weapon is ready and its condition is met. */
  canUse(owner: SHUnit, target: SHUnit | null): boolean {
    if (this.skill.isOnCd() || !isMomentFor(this.skillConditionId, owner, target)) return false;
    return owner.battleScene.isHit(this.pro * (SkillConditionConfigLO.get(this.skillConditionId)?.pro ?? 1));
  }
}
