import { BattleAttrName } from '../../data/BattleAttrName';
import type { SHUnit } from '../../unit/SHUnit';

/** Core attributes change by a share of the unit's present value, all others by the number itself. */
export function amountOf(unit: SHUnit, name: string, number: number): number {
  return BattleAttrName.isShare(name) ? unit.getAttr(name) * number : number;
}
