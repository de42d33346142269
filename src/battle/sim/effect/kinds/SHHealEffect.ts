import { numbersOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { Coefficients } from '../../unit/SHFormulaComp';
import type { SHUnit } from '../../unit/SHUnit';
import { intensityOf } from '../SHAttrEffect';
import { SHStagedEffect } from '../SHStagedEffect';

/** "coefficients": always heals the caster, even if the target is another unit. */
export class SHHealEffect extends SHStagedEffect {
  private coefficients: Coefficients = [];

  override onInit(content: string): void {
    this.coefficients = numbersOf(content);
  }

  protected override exeBeforePassive(
    caster: SHUnit,
    target: SHUnit,
    _chain: SHEffectChain,
    context: SHBattleContext,
  ): boolean {
    const heal = caster.formula.SKILL_HEAL(this.coefficients, target, context);
    context.addValue(caster, 'HP', heal * intensityOf(context));
    return true;
  }
}
