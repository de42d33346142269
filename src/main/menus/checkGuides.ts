import { GuideMgr } from '../guides/GuideMgr';
import { GuideTriggerMgr } from '../guides/GuideTriggerMgr';

/** A menu has folded or unfolded: the hand looks again for what it points at. */
export function checkGuides(): void {
  GuideMgr.ins.upDis();
  GuideTriggerMgr.ins.upDis();
}
