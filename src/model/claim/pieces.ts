import type { Piece, Place } from '#ui/layout/Piece';
import { view } from '#ui/layout/pieces';
import { MilestoneBar } from './MilestoneBar';

export interface MilestoneBarOptions
  extends Place,
    Partial<Pick<MilestoneBar, 'isUpright' | 'isRising' | 'pitch' | 'fillRule'>> {}

/** A lying bar is as wide as the column around it. Code calls `show(value, milestones)`. */
export function milestoneBar(options: MilestoneBarOptions = {}): Piece<MilestoneBar> {
  const { isUpright = false, isRising = false, pitch, fillRule, ...place } = options;
  const size = isUpright ? { w: 208, h: 0 } : { w: 560, h: 152, fill: true };
  return view(
    () => MilestoneBar,
    { ...size, ...place },
    { isUpright, isRising, ...(pitch && { pitch }), ...(fillRule && { fillRule }) },
  );
}
