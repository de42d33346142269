import { BattleUnitType } from '../../data/BattleUnitType';
import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/** Every living enemy but companions, or those of the list that it gets. */
export class SHAllEnemySelector extends SHSelector {
  override exec(units: readonly SHUnit[] | null): readonly SHUnit[] {
    const list = units && units.length > 0 ? units : this.owner.getEnemies();
    return list.filter((unit) => !unit.isDie() && unit.data.type !== BattleUnitType.PARTNER);
  }
}
