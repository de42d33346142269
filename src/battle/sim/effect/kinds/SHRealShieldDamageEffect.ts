import type { SHBattleContext } from '../../core/SHBattleContext';
import type { SHUnit } from '../../unit/SHUnit';
import { SHRealDamageEffect } from './SHRealDamageEffect';

/** Shields can absorb this damage. As on the server, the caster takes it and not the target. */
export class SHRealShieldDamageEffect extends SHRealDamageEffect {
  protected override stageLoss(caster: SHUnit, _target: SHUnit, context: SHBattleContext, loss: number): void {
    context.addValue(caster, 'HP', -loss);
  }
}
