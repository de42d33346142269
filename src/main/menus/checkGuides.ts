import { lateModel } from '#model/lateModel';

interface Guides {
  upDis(): void;
}

/** A menu has folded or unfolded: the hand looks again for what it points at. */
export function checkGuides(): void {
  lateModel<Guides>('GuideMgr')?.upDis();
  lateModel<Guides>('GuideTriggerMgr')?.upDis();
}
