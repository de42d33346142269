import type { SHUnit } from '../../unit/SHUnit';
import { SHFixedBoxSelector } from './SHFixedBoxSelector';

/** Like the fixed box, but its size doesn't matter in battles where units stay in place. */
export class SHBoxSelector extends SHFixedBoxSelector {
  protected override reaches(unit: SHUnit): boolean {
    return !this.battleScene.battleMode.canMove || super.reaches(unit);
  }
}
