import type { SHBattleContext } from '../../core/SHBattleContext';
import { SHPassiveMgr } from '../../passive/SHPassiveMgr';
import { SHPassivePhase } from '../../passive/SHPassivePhase';
import type { SHUnit } from '../../unit/SHUnit';
import { SHElementDamageEffect } from './SHElementDamageEffect';

/** A hidden weapon that never misses. Its first coefficient raises the element. */
export class SHDartsMustDamageEffect extends SHElementDamageEffect {
  protected override get elementCoefficient(): number {
    return this.getDamageConffiect()[0] ?? 0;
  }

  protected override startPassives(caster: SHUnit, target: SHUnit, context: SHBattleContext): void {
    super.startPassives(caster, target, context);
    if (caster.isAttack === target.isAttack) return;
    SHPassiveMgr.execSkillPassive(target, caster, target, context, SHPassivePhase.EFFECT_START_DEFENCE);
  }

  /** Without a roll. */
  protected override rollHit(): boolean {
    return true;
  }
}
