import type { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { BattleRecord } from '../../data/BattleRecords';
import { DamageState } from '../../data/DamageState';
import { SHPassiveMgr } from '../../passive/SHPassiveMgr';
import { SHPassivePhase } from '../../passive/SHPassivePhase';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import { SHSkillHelper } from '../../skill/SHSkillHelper';
import type { SHUnit } from '../../unit/SHUnit';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';
import { type HitResult, MISS } from '../SHSkillEffect';

/** Deals physical and magic damage together. Decides first whether it hits. */
export class SHMagicPhysicalEffect extends SHPlainDamageEffect {
  override exe0(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): HitResult {
    const cast = context.skillContext;
    if (!this.canHit(caster, target, chain, context) || !cast) return MISS;
    const { skill, per } = cast;
    const { formula } = caster;
    if (!formula.HIT_RATE(target, skill.intensity, context)) {
      context.addTempInfo(target, SHTempInfoKey.DODGE, true);
      this.passivesOfMiss(caster, target, chain, context);
      return { hit: false, valueReport: this.missReport(caster, target, chain) };
    }
    SHPassiveMgr.execPassive(caster, caster, target, context, SHPassivePhase.EFFECT_START);
    const isCritical = formula.CRITICAL(target, context);
    const base = this.bothDamages(caster, target, context, isCritical) * skill.intensity;
    const isBlocked = formula.BLOCK(target, context);
    const damage = formula.SKILL_DAMAGE(isCritical, isBlocked, target, base, context);
    if (isCritical) context.addTempInfo(target, SHTempInfoKey.BE_CRITICAL, true);
    const state = (isCritical ? DamageState.CRITICAL : DamageState.HIT) | (isBlocked ? DamageState.BLOCK : 0);
    const thorns = skill.isPhsy ? this.thorns(caster, target, damage) : 0;
    context.addTempInfo(target, SHTempInfoKey.BASE_DAMAGE, -base * per);
    context.addValue(caster, 'HP', formula.HIT_RECOVER(target, damage * per));
    context.addValue(target, 'HP', -damage * per);
    context.addValue(caster, 'HP', -thorns * per);
    const wasDead = target.isDie();
    const reports: BattleRecord[] = [];
    this.extraDamage(caster, target, context, base * per);
    const changes = this.execPassive(caster, target, chain, context, reports, wasDead);
    this.elementDamage(context, formula, target, per);
    return { hit: true, valueReport: this.hitReport(this.owner, target, chain, state, changes, reports) };
  }

  private bothDamages(caster: SHUnit, target: SHUnit, context: SHBattleContext, isCritical: boolean): number {
    const isPvp = SHSkillHelper.isPvp(this.owner);
    const damage = (isPhysical: boolean): number =>
      caster.formula.BASE_DAMAGE(this.coefficients, target, isPvp, isPhysical, isCritical, context);
    return damage(true) + damage(false);
  }
}
