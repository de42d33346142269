import { groupsOf, numbersOf } from '../../core/content';
import { SHActionState } from '../../core/SHActionState';
import type { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { BattleRecord } from '../../data/BattleRecords';
import { SHPassiveMgr } from '../../passive/SHPassiveMgr';
import { SHPassivePhase } from '../../passive/SHPassivePhase';
import { SHPassiveType } from '../../passive/SHPassiveType';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { Coefficients } from '../../unit/SHFormulaComp';
import type { SHUnit } from '../../unit/SHUnit';
import { SHDamageEffect } from '../SHDamageEffect';
import { type HitResult, MISS } from '../SHSkillEffect';

/** "element;coefficients": a hidden weapon with element damage, which is lower for a dodging target. */
export class SHElementDamageEffect extends SHDamageEffect {
  private element = '';
  private coefficients: Coefficients = [];

  override onInit(content: string): void {
    const [element = '', coefficients] = groupsOf(content);
    this.element = element;
    this.coefficients = numbersOf(coefficients);
  }

  override getDamageConffiect(): Coefficients {
    return this.coefficients;
  }

  override exe0(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): HitResult {
    const cast = context.skillContext;
    if (!this.canHit(caster, target, chain, context) || !cast) return MISS;
    const { skill, per } = cast;
    const { formula } = caster;
    this.startPassives(caster, target, context);
    const whole = formula.ELEMENT_DAMAGE(target, this.elementCoefficient, this.element, context) * skill.intensity;
    const dodged = dodgedPart(target, whole);
    const base = whole - dodged;
    if (!this.rollHit(caster, target, context)) {
      context.addTempInfo(target, SHTempInfoKey.DODGE, true);
      context.addTempInfo(target, SHTempInfoKey.BASE_DAMAGE, -base * per);
      this.passivesOfMiss(caster, target, chain, context);
      return { hit: false, valueReport: this.missReport(caster, target, chain, dodged) };
    }
    const isCritical = formula.CRITICAL(target, context);
    const isBlocked = formula.BLOCK(target, context);
    const damage = formula.DARTS_DAMAGE(isCritical, isBlocked, target, base, context);
    const state = this.markHit(caster, target, context, isCritical, isBlocked);
    const thorns = skill.isPhsy ? this.thorns(caster, target, damage) : 0;
    this.stage(caster, target, context, damage * per, thorns * per, base * per);
    const wasDead = target.isDie();
    const reports: BattleRecord[] = [];
    this.extraDamage(caster, target, context, base * per);
    const changes = this.execPassive(caster, target, chain, context, reports, wasDead);
    return { hit: true, valueReport: this.hitReport(caster, target, chain, state, changes, reports, dodged) };
  }

  protected get elementCoefficient(): number {
    return 0;
  }

  protected startPassives(caster: SHUnit, target: SHUnit, context: SHBattleContext): void {
    SHPassiveMgr.execSkillPassive(caster, caster, target, context, SHPassivePhase.EFFECT_START);
  }

  protected rollHit(caster: SHUnit, target: SHUnit, context: SHBattleContext): boolean {
    return caster.formula.HIT_RATE(target, context.skillContext?.skill.intensity ?? 1, context);
  }
}

/** The damage that a leaping target avoids: a share that its second dodge passive keeps, if it has one. */
function dodgedPart(target: SHUnit, damage: number): number {
  if (target.actionState !== SHActionState.DODGE) return 0;
  const [passive] = target.passives.getPassiveStateByType(SHPassiveType.DODGE);
  return Math.floor(damage * (Number(passive?.runObj) || 0));
}
