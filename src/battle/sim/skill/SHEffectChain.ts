import { HSkillEffectConfigLO } from '#tables/battle/HSkillEffectConfigLO';
import type { SHBattleContext } from '../core/SHBattleContext';
import type { Id } from '../core/sameId';
import { simLog } from '../core/simLog';
import type { BattleMAInfoVo } from '../data/BattleInitInfo';
import type { SkillEffectRecord, SkillEffectTarget } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import type { SkillEffectRow } from '../data/rows';
import { type HitResult, MISS, type SHSkillEffect, skillEffects } from '../effect/SHSkillEffect';
import type { SHUnit } from '../unit/SHUnit';
import { SHSelectChain } from './SHSelectChain';
import type { SHSkillBase } from './SHSkillBase';

/** One effect of a skill. It has its own targets if its row names a selector chain. */
export class SHEffectChain {
  config: SkillEffectRow | undefined;
  selectChain: SHSelectChain | null = null;
  effector: SHSkillEffect | null = null;

  /** `range`: the reach for its own targets if their chain has none. */
  init(effectId: Id, range: number, owner: SHUnit, maSkillInfo: BattleMAInfoVo | null): void {
    this.config = HSkillEffectConfigLO.get(effectId);
    if (!this.config) {
      simLog.error('SH:挂机战斗找不到技能效果器：', effectId);
      return;
    }
    const Effect = skillEffects.get(this.config.type);
    if (Effect) {
      this.effector = new Effect();
      this.effector.init(owner, this.config, maSkillInfo);
    } else simLog.error('SH:挂机战斗技能效果器找不到类型：', this.config.type);
    if (!this.config.selectChainId) return;
    this.selectChain = new SHSelectChain();
    this.selectChain.init(owner, this.config.selectChainId, range);
  }

  exec(caster: SHUnit, target: SHUnit, context: SHBattleContext): HitResult {
    context.shEffector = this.effector;
    return this.effector?.exec(caster, target, this, context) ?? MISS;
  }

  getEffectReport(skill: SHSkillBase, targets: SkillEffectTarget[]): SkillEffectRecord {
    const { owner } = skill;
    return {
      type: BattleReportType.SKILL_EFFECT,
      skillId: skill.skillId,
      targets,
      mp: owner.attrs.mp,
      owner: owner.id,
      time: owner.battleScene.execTime,
    };
  }
}
