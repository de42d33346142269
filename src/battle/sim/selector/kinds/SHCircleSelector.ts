import { fieldsOf } from '../../core/content';
import type { SHUnit } from '../../unit/SHUnit';
import { ReachSelector } from './ReachSelector';

const DEFAULT_RANGE = 300;

/** "range[,count]": units around the owner. The range doesn't matter in battles where units stay in place. */
export class SHCircleSelector extends ReachSelector {
  private range = DEFAULT_RANGE;

  override onInit(content: string): void {
    const fields = fieldsOf(content);
    this.range = Number.parseFloat(content) || DEFAULT_RANGE;
    this.count = fields.length === 2 ? Number.parseInt(fields[1] as string, 10) || 0 : 0;
  }

  protected override reaches(unit: SHUnit): boolean {
    return !this.battleScene.battleMode.canMove || unit.position.distance(this.owner.position) <= this.range;
  }
}
