import type { SHBattleContext } from '../../core/SHBattleContext';
import type { Coefficients, SHFormulaComp } from '../../unit/SHFormulaComp';
import type { SHUnit } from '../../unit/SHUnit';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** Uses the target's attack instead of the caster's. */
export class SHTargetAttackDamageEffect extends SHPlainDamageEffect {
  override damageFormula(
    formula: SHFormulaComp,
    coefficients: Coefficients,
    target: SHUnit,
    isPvp: boolean,
    context: SHBattleContext,
    isCritical: boolean,
  ): number {
    const isPhysical = context.skillContext?.skill.isPhsy ?? false;
    const attack = target.getAttr('ATTACK');
    return formula.BASE_DAMAGE_BY_ATTACK(coefficients, target, isPvp, isPhysical, isCritical, context, attack);
  }
}
