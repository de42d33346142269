import { MainUIMgr } from '#framework/MainUIMgr';
import { lateView } from '#model/openView';

/** True if nothing covers the main scene, so that the player sees the idle battle. */
export function isIdleWatched(): boolean {
  const isGearOffered = lateView('EquipWearReplaceScene')?.showing();
  return MainUIMgr.ins.isInMain() && !MainUIMgr.isPopUpClear() && !isGearOffered;
}
