import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { groupsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { SHUnit } from '../../unit/SHUnit';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** "coefficients;factor;buff": a critical hit deals more damage and adds a buff. */
export class SHCriticalDamageEffect extends SHPlainDamageEffect {
  private factor = 0;
  private buffId = '';

  override onInit(content: string): void {
    const [coefficients = '', factor = '', buffId = ''] = groupsOf(content);
    super.onInit(coefficients);
    this.factor = Number.parseFloat(factor);
    this.buffId = buffId;
  }

  override getDamage(
    caster: SHUnit,
    target: SHUnit,
    chain: SHEffectChain,
    context: SHBattleContext,
    damage: number,
  ): number {
    if (!context.getTempInfo(this.owner, SHTempInfoKey.CRITICAL)) return damage;
    SHBuffMgr.addBuffByPro(caster, target, this.buffId, context, 1, chain);
    return damage * this.factor;
  }
}
