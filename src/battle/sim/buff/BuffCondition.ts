import type { SHBattleContext } from '../core/SHBattleContext';
import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';

/** A buff handler that can refuse further buffs for the unit that has it. */
export interface BuffCondition {
  /** `key`: uuid of the buff that checks. Returns false to refuse the new buff. */
  verifyAddBuff(
    key: string,
    caster: SHUnit,
    target: SHUnit,
    context: SHBattleContext,
    row: BuffRow,
    reserved: 0,
  ): boolean;
}
