import type { SHUnit } from '../../unit/SHUnit';
import { SHSelector } from '../SHSelector';

/** "distance": the first unit of the list and those of its side around it, including dead ones. */
export class SHAroundSelector extends SHSelector {
  private distance = 0;

  override onInit(content: string): void {
    this.distance = Number.parseInt(content, 10) || 0;
  }

  override exec(units: readonly SHUnit[] | null): readonly SHUnit[] {
    const first = units?.[0];
    if (!first) return [];
    return first.getFriends().filter((unit) => unit.position.distance(first.position) < this.distance);
  }
}
