import type { SHBattleContext } from '../../core/SHBattleContext';
import { SHTempInfoKey } from '../../core/SHTempInfoKey';
import type { BattleRecord } from '../../data/BattleRecords';
import { DamageState } from '../../data/DamageState';
import type { SHEffectChain } from '../../skill/SHEffectChain';
import { SHAttrCalc } from '../../unit/SHAttrCalc';
import type { SHUnit } from '../../unit/SHUnit';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';
import { type HitResult, MISS } from '../SHSkillEffect';

/** "rate": deals this share of the owner's attack in every section, whatever the target's defence. */
export class SHRealDamageEffect extends SHPlainDamageEffect {
  override exe0(caster: SHUnit, target: SHUnit, chain: SHEffectChain, context: SHBattleContext): HitResult {
    if (!this.canHit(caster, target, chain, context)) return MISS;
    const [rate = 0] = this.coefficients;
    this.stageLoss(caster, target, context, this.owner.getAttr('ATTACK') * rate);
    const reports: BattleRecord[] = [];
    const changes = SHAttrCalc.modifyAttr(caster, context, reports);
    this.elementDamage(context, caster.formula, target, context.skillContext?.per);
    return { hit: true, valueReport: this.hitReport(caster, target, chain, DamageState.HIT, changes, reports) };
  }

  protected stageLoss(_caster: SHUnit, target: SHUnit, context: SHBattleContext, loss: number): void {
    context.addValue(target, 'HP', -loss);
    context.addTempInfo(target, SHTempInfoKey.INGORE_SHIELD, true);
  }
}
