import { BattleUnitType } from '../../data/BattleUnitType';
import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/** Selects all living enemies except companions, or those of the given list. */
export class SHAllEnemySelector extends SHSelector {
  override exec(units: readonly SHUnit[] | null): readonly SHUnit[] {
    const list = units && units.length > 0 ? units : this.owner.getEnemies();
    return list.filter((unit) => !unit.isDie() && unit.data.type !== BattleUnitType.PARTNER);
  }
}
