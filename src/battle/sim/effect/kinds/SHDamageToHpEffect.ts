import { groupsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import type { BattleRecord, UnitAttrChange } from '../../data/BattleRecords';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import type { SHUnit } from '../../unit/SHUnit';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** "coefficients;share": heals the caster by a share of the damage. The record shows no other changes of the caster. */
export class SHDamageToHpEffect extends SHPlainDamageEffect {
  private share = 0;

  override onInit(content: string): void {
    const [coefficients = '', share = ''] = groupsOf(content);
    super.onInit(coefficients);
    this.share = Number.parseFloat(share);
  }

  override damageAfter(
    caster: SHUnit,
    _target: SHUnit,
    _chain: SHEffectChain,
    context: SHBattleContext,
    pending: number,
    changes: UnitAttrChange,
    reports: BattleRecord[],
  ): void {
    if (pending === 0) return;
    const change = caster.attrs.modify(caster, 'HP', Math.abs(pending) * this.share, context, reports);
    if (change) changes[caster.id] = change;
  }
}
