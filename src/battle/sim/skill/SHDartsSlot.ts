import { SkillConditionConfigLO } from '#tables/SkillConditionConfigLO';
import type { Id } from '../core/sameId';
import type { SHUnit } from '../unit/SHUnit';
import type { SHDefaultSkill } from './SHDefaultSkill';

/** One hidden weapon of a unit. */
export class SHDartsSlot {
  constructor(
    readonly slot: number,
    readonly dartsId: Id,
    readonly skill: SHDefaultSkill,
    readonly pro: number,
    readonly skillConditionId: string,
  ) {}

  /** Rolls only when the weapon is ready. */
  canUse(owner: SHUnit, _target: SHUnit | null): boolean {
    if (this.skill.isOnCd()) return false;
    return owner.battleScene.isHit(this.pro * (SkillConditionConfigLO.get(this.skillConditionId)?.pro ?? 1));
  }
}
