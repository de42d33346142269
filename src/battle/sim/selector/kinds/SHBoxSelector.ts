import type { SHUnit } from '../../unit/SHUnit';
import { SHFixedBoxSelector } from './SHFixedBoxSelector';

/** As the fixed box, but without limits where units stand in place. */
export class SHBoxSelector extends SHFixedBoxSelector {
  protected override reaches(unit: SHUnit): boolean {
    return !this.battleScene.battleMode.canMove || super.reaches(unit);
  }
}
