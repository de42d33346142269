import { GuideMgr } from '../guides/GuideMgr';
import { GuideTriggerMgr } from '../guides/GuideTriggerMgr';

/** Tells the guides that a menu has folded or unfolded, so that the hand finds its target again. */
export function checkGuides(): void {
  GuideMgr.ins.upDis();
  GuideTriggerMgr.ins.upDis();
}
