import { UnitState } from '../../data/UnitState';
import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/**
 * The living enemies that a skill can really strike. Before a selector that takes only some: it could otherwise
 * take a companion, whom no skill strikes, and the skill would find nobody.
 */
export class SHSelectableSelector extends SHSelector {
  override exec(units: readonly SHUnit[] | null): readonly SHUnit[] {
    return (units ?? this.owner.getEnemies()).filter(
      (unit) => !unit.isDie() && !unit.hasUnitState(UnitState.UN_SELECT),
    );
  }
}
