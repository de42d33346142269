import { redKeyOf } from '#ui/frames/functionRed';
import type { RedPoint } from '#ui/frames/RedPoint';
import type { UiSetting } from './UiSettings';

/** Binds a dot to the red point of a function; without one it stays dark. */
export function showRedPointOf(dot: RedPoint, row: UiSetting | undefined): void {
  dot.redId = row ? redKeyOf(row) : '';
  dot.updateShow();
}
