import { SHActionState } from '../core/SHActionState';
import type { SHBattleContext } from '../core/SHBattleContext';
import { SHTempInfoKey } from '../core/SHTempInfoKey';
import {
  BLOCK_RATE_Data,
  CRITICAL_Data,
  EXTRA_CHANCE_Data,
  evaluate,
  HIT_RATE_Data,
  SKILL_EFFECT_HIT_Data,
  STIFLE_Data,
} from './formulaInputs';
import type { SHUnit } from './SHUnit';
import { SHUnitComp } from './SHUnitComp';

/** The names by which passives forbid block and dodge of the target for one calculation. */
const NO_BLOCK = `${SHTempInfoKey.IGNORE_BLOCK}`;
const NO_DODGE = `${SHTempInfoKey.IGNORE_DODGE}`;

/** The owner's chances against a target: to hit, to hit critically, to be blocked, and to deal extra damage. */
export abstract class SHChanceFormulas extends SHUnitComp {
  /** Decides by chance whether a hit succeeds. */
  HIT_RATE(target: SHUnit, intensity: number, context: SHBattleContext): boolean {
    if (context.getEffectValue(this.owner, NO_DODGE) !== 0) return true;
    if (target.actionState === SHActionState.DODGE_ATTACK) return false;
    if (context.skillContext?.getTempInfo(target, SHTempInfoKey.DODGE)) return false;
    HIT_RATE_Data.HIT_RATE = this.withBonus('HIT', context) * intensity;
    HIT_RATE_Data.D_DODGE = ofTarget('DODGE', target, context);
    return this.pity('HIT', evaluate('WHETHER:HIT_CHANCE', HIT_RATE_Data));
  }

  /** Decides by chance whether a hit is critical. */
  CRITICAL(target: SHUnit, context: SHBattleContext): boolean {
    CRITICAL_Data.CRITICAL = this.withBonus('CRITICAL', context);
    CRITICAL_Data.D_UN_CRITICA = target.getAttr('UN_CRITICAL');
    CRITICAL_Data.EFFECT$STIFLE = this.STIFLE(target);
    return this.pity('CRITICAL', evaluate('WHETHER:CRIT_CHANCE', CRITICAL_Data));
  }

  /** Decides by chance whether the target blocks. */
  BLOCK(target: SHUnit, context: SHBattleContext): boolean {
    if (context.getEffectValue(this.owner, NO_BLOCK) !== 0) return false;
    BLOCK_RATE_Data.D_BLOCK_RATE = target.getAttr('BLOCK_RATE');
    BLOCK_RATE_Data.ACCURACY = this.withBonus('ACCURACY', context);
    const isBlocked = this.pity('BLOCK_RATE', evaluate('WHETHER:BLOCK_CHANCE', BLOCK_RATE_Data));
    context.addTempInfo(target, SHTempInfoKey.BLOCK, isBlocked);
    return isBlocked;
  }

  /** Decides by chance on extra damage. */
  EXTRA(context: SHBattleContext): boolean {
    EXTRA_CHANCE_Data.EXTRA_CHANCE = this.withBonus('EXTRA_CHANCE', context);
    const isExtra = this.battleScene.isHit(evaluate('WHETHER:EXTRA_CHANCE', EXTRA_CHANCE_Data));
    context.addTempInfo(this.owner, SHTempInfoKey.EXTRA, isExtra);
    return isExtra;
  }

  /** The chance of a buff against an enemy. */
  SKILL_EFFECT_HIT(target: SHUnit, chance: number): number {
    SKILL_EFFECT_HIT_Data.SKILL_EFFECT_HIT = chance;
    SKILL_EFFECT_HIT_Data.A_EFFECT_HIT = this.attr('EFFECT_HIT');
    SKILL_EFFECT_HIT_Data.D_UN_EFFECT_HIT = target.getAttr('UN_EFFECT_HIT');
    SKILL_EFFECT_HIT_Data.EFFECT$STIFLE = this.STIFLE(target);
    return evaluate('WHETHER:SKILL_EFFECT_HIT', SKILL_EFFECT_HIT_Data);
  }

  /** The influence of the fight scores of both sides. */
  STIFLE(target: SHUnit): number {
    if (this.battleScene.battleMode.closePowerSuppression) return 1;
    STIFLE_Data.A_FIGHT = this.owner.data.fight;
    STIFLE_Data.D_FIGHT = target.data.fight;
    return evaluate('EFFECT:STIFLE', STIFLE_Data);
  }

  protected attr(name: string): number {
    return this.owner.data.attr[name] ?? 0;
  }

  protected withBonus(name: string, context: SHBattleContext): number {
    return this.attr(name) + context.getEffectValue(this.owner, name);
  }

  private pity(name: string, chance: number): boolean {
    return this.battleScene.pitySystemHit(`${this.owner.id}_${name}`, chance);
  }
}

/** The target's attribute, including the bonuses of this calculation. */
export function ofTarget(name: string, target: SHUnit, context: SHBattleContext): number {
  return target.getAttr(name) + context.getEffectValue(target, name);
}
