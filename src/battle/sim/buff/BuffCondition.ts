import type { SHBattleContext } from '../core/SHBattleContext';
import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';

/** A buff handler that decides whether its carrier takes further buffs. */
export interface BuffCondition {
  /** `key`: uuid of the buff that asks. False refuses the new buff. */
  verifyAddBuff(
    key: string,
    caster: SHUnit,
    target: SHUnit,
    context: SHBattleContext,
    row: BuffRow,
    reserved: 0,
  ): boolean;
}
