import type { SHBattleContext } from '../core/SHBattleContext';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHPassivePhase } from '../passive/SHPassivePhase';
import type { SHEffectChain } from '../skill/SHEffectChain';
import type { SHUnit } from '../unit/SHUnit';
import { type HitResult, MISS, SHSkillEffect } from './SHSkillEffect';

/** A skill effect that changes attributes or adds buffs. Passives can change it like a hit. */
export abstract class SHAttrEffect extends SHSkillEffect {
  override exec(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): HitResult {
    SHPassiveMgr.execPassive(caster, caster, target, context, SHPassivePhase.EFFECT_START);
    if (!this.exeBeforePassive(caster, target, chain, context)) return MISS;
    SHPassiveMgr.execSkillPassive(caster, caster, target, context, SHPassivePhase.EFFECT_ADJUST);
    if (caster.isAttack !== target.isAttack) {
      SHPassiveMgr.execSkillPassive(caster, caster, target, context, SHPassivePhase.EFFECT_ADJUST_ENEMY);
    }
    SHPassiveMgr.execPassive(target, caster, target, context, SHPassivePhase.EFFECT_DEFENCE);
    const result = this.execBattleContext(caster, target, chain, context);
    SHPassiveMgr.execSkillPassive(caster, caster, target, context, SHPassivePhase.EFFECT_END);
    return result;
  }

  /** Runs the effect. False if it failed, and then the skill's further effects on this target are skipped. */
  protected abstract exeBeforePassive(
    caster: SHUnit,
    target: SHUnit,
    chain: SHEffectChain,
    context: SHBattleContext,
  ): boolean;

  /** Runs after the passives. Does nothing by default, since buffs report themselves. */
  protected execBattleContext(
    _caster: SHUnit,
    _target: SHUnit,
    _chain: SHEffectChain,
    _context: SHBattleContext,
  ): HitResult {
    return { hit: true, valueReport: null };
  }
}

/** The strength of the cast to which the calculation belongs. */
export function intensityOf(context: SHBattleContext): number {
  return context.skillContext?.skill.intensity ?? 1;
}
