import type { SHUnit } from '../../unit/SHUnit';
import { SHFixedBoxSelector } from './SHFixedBoxSelector';

/** Like the fixed box, but without limits in battles where units stay in place. */
export class SHBoxSelector extends SHFixedBoxSelector {
  protected override reaches(unit: SHUnit): boolean {
    return !this.battleScene.battleMode.canMove || super.reaches(unit);
  }
}
