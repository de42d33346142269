import { fieldsOf } from '../../core/content';
import type { SHBattleContext } from '../../core/SHBattleContext';
import type { BattleRecord, UnitAttrChange } from '../../data/BattleRecords';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import { SHSelectChain } from '../../skill/SHSelectChain';
import { SHAttrCalc } from '../../unit/SHAttrCalc';
import type { SHUnit } from '../../unit/SHUnit';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** "share,selector chain,coefficients": a share of the damage also hits units that the chain finds from the target. */
export class SHSplashDamageEffect extends SHPlainDamageEffect {
  private share = 0;
  private chainId = '';

  override onInit(content: string): void {
    const [share = '', chainId = '', ...coefficients] = fieldsOf(content);
    super.onInit(coefficients.join());
    this.share = Number.parseFloat(share);
    this.chainId = chainId;
  }

  override damageAfter(
    caster: SHUnit,
    target: SHUnit,
    _chain: SHEffectChain,
    context: SHBattleContext,
    pending: number,
    changes: UnitAttrChange,
    reports: BattleRecord[],
  ): void {
    const splash = Math.ceil(pending * this.share);
    if (!(splash < 0)) return;
    const chain = new SHSelectChain();
    chain.init(target, this.chainId, 0);
    for (const unit of chain.exec()) {
      const change = unit.attrs.modify(caster, 'HP', splash, context, reports);
      if (change) changes[unit.id] = SHAttrCalc.mergeRecord(changes[unit.id], change);
    }
  }
}
