import type { SHBattleContext } from '../core/SHBattleContext';
import type { SHSkillContext } from '../core/SHSkillContext';
import type { SHEffectChain } from '../skill/SHEffectChain';
import type { Coefficients } from '../unit/SHFormulaComp';
import type { SHUnit } from '../unit/SHUnit';
import { SHDamageEffect } from './SHDamageEffect';
import type { HitResult } from './SHSkillEffect';

/**
 * Each section of the skill has coefficients of its own. Sections beyond those of the skill's timing strike together
 * with the hit that counts as the one after the last.
 */
export abstract class SHSectionDamageEffect extends SHDamageEffect {
  protected sections: readonly Coefficients[] = [];
  /** By the layers that the caster has of a buff. */
  protected factors: readonly number[] = [];

  override exec(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): HitResult {
    const cast = context.skillContext;
    const timed = cast?.skill.skillCfg.multiDamage?.length || 1;
    if (cast?.section === timed) {
      for (let section = timed; section < this.sections.length; section++) {
        const extra = this.extraContext(cast, section, target, chain);
        const { hit, valueReport } = this.exe0(caster, target, chain, extra);
        if (hit && valueReport) this.battleScene.addReport(valueReport);
      }
    }
    return this.exe0(caster, target, chain, context);
  }

  /** The calculation of a section that the skill's timing does not know. */
  protected abstract extraContext(
    cast: SHSkillContext,
    section: number,
    target: SHUnit,
    chain: SHEffectChain,
  ): SHBattleContext;

  /** The tag of the buffs that make the hits harder. */
  protected abstract get tag(): string | undefined;

  override getDamage(
    caster: SHUnit,
    _target: SHUnit,
    _chain: SHEffectChain,
    _context: SHBattleContext,
    damage: number,
  ): number {
    const layers = this.tag ? caster.buffs.getBuffLayerByTag(this.tag) : 0;
    return layers < 1 ? damage : damage * (entryAt(this.factors, layers - 1) ?? 1);
  }

  protected coefficientsAt(section: number): Coefficients {
    return entryAt(this.sections, section) ?? [];
  }
}

/** The last entry stands for all places after it. */
function entryAt<T>(list: readonly T[], index: number): T | undefined {
  return list[Math.min(Math.max(index, 0), list.length - 1)];
}
