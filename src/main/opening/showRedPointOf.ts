import { redKeyOf } from '#ui/frames/functionRed';
import type { RedPoint } from '#ui/frames/RedPoint';
import type { UiSetting } from './UiSettings';

/** Connects a view's red point with that of a function. Without a function it stays dark. */
export function showRedPointOf(dot: RedPoint, row: UiSetting | undefined): void {
  dot.redId = row ? redKeyOf(row) : '';
  dot.updateShow();
}
