import { SHBuffMgr } from '../../buff/SHBuffMgr';
import { fieldsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { SHUnit } from '../../unit/SHUnit';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** "coefficient,share,chance,buff": adds a share of the player's maximum HP, and can add a buff even after a miss. */
export class SHHpPerBuffDamageEffect extends SHPlainDamageEffect {
  private share = 0;
  private chance = 0;
  private buffId = '';

  override onInit(content: string): void {
    const [coefficient = '', share = '', chance = '', buffId = ''] = fieldsOf(content);
    super.onInit(coefficient);
    this.share = Number.parseFloat(share);
    this.chance = Number.parseFloat(chance);
    this.buffId = buffId;
  }

  override getDamage(
    caster: SHUnit,
    _target: SHUnit,
    _chain: SHEffectChain,
    _context: SHBattleContext,
    damage: number,
  ): number {
    return damage + (caster.fighter?.playerUnit?.attrs.hpMax ?? 0) * this.share;
  }

  override damageAfter(
    caster: SHUnit,
    target: SHUnit,
    _chain: SHEffectChain,
    context: SHBattleContext,
    pending: number,
  ): void {
    if (pending <= 0) SHBuffMgr.addBuffByPro(caster, target, this.buffId, context, this.chance, this);
  }
}
