import type { SHBattleContext } from '../../core/SHBattleContext';
import type { SHUnit } from '../../unit/SHUnit';
import { SHRealDamageEffect } from './SHRealDamageEffect';

/** Shields hold it. It is the caster who takes the loss, and the server reckons so too. */
export class SHRealShieldDamageEffect extends SHRealDamageEffect {
  protected override stageLoss(caster: SHUnit, _target: SHUnit, context: SHBattleContext, loss: number): void {
    context.addValue(caster, 'HP', -loss);
  }
}
