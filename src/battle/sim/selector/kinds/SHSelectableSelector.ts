import { UnitState } from '../../data/UnitState';
import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/**
 * Selects the living enemies that skills can hit. Used before selectors that take only some units: they could otherwise
 * select a companion, which can't be hit, and the skill would find no target.
 */
export class SHSelectableSelector extends SHSelector {
  override exec(units: readonly SHUnit[] | null): readonly SHUnit[] {
    return (units ?? this.owner.getEnemies()).filter(
      (unit) => !unit.isDie() && !unit.hasUnitState(UnitState.UN_SELECT),
    );
  }
}
