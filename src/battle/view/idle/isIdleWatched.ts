import { MainUIMgr } from '#framework/MainUIMgr';
import { lateView } from '#model/openView';

/** Nothing lies over the main scene, so the player sees the idle battle. */
export function isIdleWatched(): boolean {
  const isGearOffered = lateView('EquipWearReplaceScene')?.showing();
  return MainUIMgr.ins.isInMain() && !MainUIMgr.isPopUpClear() && !isGearOffered;
}
