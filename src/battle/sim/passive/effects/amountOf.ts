import { BattleAttrName } from '../../data/BattleAttrName';
import type { SHUnit } from '../../unit/SHUnit';

/** Changes of core attributes are a share of the unit's present value, and all others are amounts. */
export function amountOf(unit: SHUnit, name: string, number: number): number {
  return BattleAttrName.isShare(name) ? unit.getAttr(name) * number : number;
}
