import type { SHBattleContext } from '../../core/SHBattleContext';
import { SHPassiveMgr } from '../../passive/SHPassiveMgr';
import { SHPassivePhase } from '../../passive/SHPassivePhase';
import type { SHUnit } from '../../unit/SHUnit';
import { SHElementDamageEffect } from './SHElementDamageEffect';

/** A hidden weapon that always hits. Its first coefficient increases the element damage. */
export class SHDartsMustDamageEffect extends SHElementDamageEffect {
  protected override get elementCoefficient(): number {
    return this.getDamageConffiect()[0] ?? 0;
  }

  protected override startPassives(caster: SHUnit, target: SHUnit, context: SHBattleContext): void {
    super.startPassives(caster, target, context);
    if (caster.isAttack === target.isAttack) return;
    SHPassiveMgr.execSkillPassive(target, caster, target, context, SHPassivePhase.EFFECT_START_DEFENCE);
  }

  /** Always hits, without drawing a random number. */
  protected override rollHit(): boolean {
    return true;
  }
}
