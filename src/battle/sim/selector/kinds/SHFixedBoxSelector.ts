import { numbersOf } from '../../core/content';
import type { SHUnit } from '../../unit/SHUnit';
import { ReachSelector } from './ReachSelector';

/** "width,height[,count]": units within a box around the owner, in every kind of battle. */
export class SHFixedBoxSelector extends ReachSelector {
  protected width = 300;
  protected height = 260;

  override onInit(content: string): void {
    const numbers = numbersOf(content);
    if (numbers.length !== 2 && numbers.length !== 3) return;
    [this.width, this.height, this.count] = [numbers[0] as number, numbers[1] as number, numbers[2] ?? 0];
  }

  protected override reaches({ position }: SHUnit): boolean {
    const { x, y } = this.owner.position;
    return Math.abs(position.x - x) <= this.width && Math.abs(position.y - y) <= this.height;
  }
}
