import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { groupsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { SHUnit } from '../../unit/SHUnit';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** "coefficients;buff": a critical roll adds a buff, even after a miss. */
export class SHXiangLongEffect extends SHPlainDamageEffect {
  private buffId = '';

  override onInit(content: string): void {
    const [coefficients = '', buffId = ''] = groupsOf(content);
    super.onInit(coefficients);
    this.buffId = buffId;
  }

  override damageAfter(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): void {
    if (!context.getTempInfo(this.owner, SHTempInfoKey.BE_CRITICAL)) return;
    SHBuffMgr.addBuffByPro(caster, target, this.buffId, context, 1, chain);
  }
}
