import type { SHBattleContext } from '../core/SHBattleContext';
import { SHPassiveMgr } from '../passive/SHPassiveMgr';
import { SHPassivePhase } from '../passive/SHPassivePhase';
import type { SHEffectChain } from '../skill/SHEffectChain';
import type { SHUnit } from '../unit/SHUnit';
import { type HitResult, MISS, SHSkillEffect } from './SHSkillEffect';

/** A skill effect that changes attributes or brings buffs. Passives may add to it as to a hit. */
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

  /** The effect itself. False when it did not take hold: then the skill's further effects on this target end. */
  protected abstract exeBeforePassive(
    caster: SHUnit,
    target: SHUnit,
    chain: SHEffectChain,
    context: SHBattleContext,
  ): boolean;

  /** What is left to do after the passives; by default nothing, since buffs report themselves. */
  protected execBattleContext(
    _caster: SHUnit,
    _target: SHUnit,
    _chain: SHEffectChain,
    _context: SHBattleContext,
  ): HitResult {
    return { hit: true, valueReport: null };
  }
}

/** How strong the cast is that the calculation belongs to. */
export function intensityOf(context: SHBattleContext): number {
  return context.skillContext?.skill.intensity ?? 1;
}
