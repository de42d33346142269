import { groupsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { SHUnit } from '../../unit/SHUnit';
import { payWithHp } from '../payWithHp';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** "coefficients;share": the caster pays with HP, which adds damage to every hit of the cast. */
export class SHQiShangQuanEffect extends SHPlainDamageEffect {
  private share = 0;
  private paid = 0;

  override onInit(content: string): void {
    const [coefficients = '', share = ''] = groupsOf(content);
    super.onInit(coefficients);
    this.share = Number.parseFloat(share);
  }

  override getDamage(
    caster: SHUnit,
    target: SHUnit,
    _chain: SHEffectChain,
    context: SHBattleContext,
    damage: number,
  ): number {
    this.paid = payWithHp(caster, target, context, this.share) ?? this.paid;
    return damage + this.paid;
  }
}
