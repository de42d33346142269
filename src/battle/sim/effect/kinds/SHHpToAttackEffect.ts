import { groupsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { Coefficients } from '../../unit/SHFormulaComp';
import type { SHUnit } from '../../unit/SHUnit';
import { payWithHp } from '../payWithHp';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** "coefficients;share;factor": the caster pays with HP and has more attack for this cast. */
export class SHHpToAttackEffect extends SHPlainDamageEffect {
  private share = 0;
  private factor = 0;
  private attack = 0;

  override onInit(content: string): void {
    const [coefficients = '', share = '', factor = ''] = groupsOf(content);
    super.onInit(coefficients);
    this.share = Number.parseFloat(share);
    this.factor = Number.parseFloat(factor);
  }

  override getDamageConffiect(
    owner: SHUnit,
    target: SHUnit,
    _chain: SHEffectChain,
    context: SHBattleContext,
  ): Coefficients {
    const paid = payWithHp(owner, target, context, this.share);
    if (paid !== null) this.attack = paid * this.factor;
    context.mergeEffectAttr(owner, 'ATTACK', this.attack);
    return this.coefficients;
  }
}
