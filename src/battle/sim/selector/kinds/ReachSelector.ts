import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/** Selects the living units within reach, and at most `count` of them if it is given. */
export abstract class ReachSelector extends SHSelector {
  protected count = 0;
  private readonly found: SHUnit[] = [];

  protected abstract reaches(unit: SHUnit): boolean;

  override exec(units: readonly SHUnit[] | null): readonly SHUnit[] {
    const { found } = this;
    found.length = 0;
    for (const unit of units ?? this.owner.getEnemies()) {
      if (unit.isDie() || !this.reaches(unit)) continue;
      found.push(unit);
      if (found.length === this.count) break;
    }
    return found;
  }
}
