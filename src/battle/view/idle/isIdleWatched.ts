import { MainUIMgr } from '#framework/MainUIMgr';

/** Nothing lies over the main scene, so the player sees the idle battle. */
export function isIdleWatched(): boolean {
  return MainUIMgr.ins.isInMain() && !MainUIMgr.isPopUpClear();
}
