import type { SHBattleContext } from '../core/SHBattleContext';
import type { SHSkillContext } from '../core/SHSkillContext';
import type { SHEffectChain } from '../skill/SHEffectChain';
import type { Coefficients } from '../unit/SHFormulaComp';
import type { SHUnit } from '../unit/SHUnit';
import { SHDamageEffect } from './SHDamageEffect';
import type { HitResult } from './SHSkillEffect';

/**
 * Damage with separate coefficients for each section. Sections beyond those of the skill's timing are dealt together,
 * with the hit that counts as the one after the last.
 */
export abstract class SHSectionDamageEffect extends SHDamageEffect {
  protected sections: readonly Coefficients[] = [];
  /** Factors by the number of layers that the caster has of a buff. */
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

  /** Creates the calculation of a section that isn't in the skill's timing. */
  protected abstract extraContext(
    cast: SHSkillContext,
    section: number,
    target: SHUnit,
    chain: SHEffectChain,
  ): SHBattleContext;

  /** Tag of the buffs that increase the damage. */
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

/** The entry at this index. After the end, the last one is used. */
function entryAt<T>(list: readonly T[], index: number): T | undefined {
  return list[Math.min(Math.max(index, 0), list.length - 1)];
}
