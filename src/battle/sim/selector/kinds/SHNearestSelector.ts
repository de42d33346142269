import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/** Selects the one living unit that is nearest to the owner. */
export class SHNearestSelector extends SHSelector {
  override exec(units: readonly SHUnit[] | null): readonly SHUnit[] {
    let nearest: SHUnit | null = null;
    let least = Number.POSITIVE_INFINITY;
    for (const unit of units && units.length > 0 ? units : this.owner.getEnemies()) {
      const distance = unit.isDie() ? Number.POSITIVE_INFINITY : unit.position.distance(this.owner.position);
      if (distance >= least) continue;
      least = distance;
      nearest = unit;
    }
    return nearest ? [nearest] : [];
  }
}
