import { MainUIMgr } from '#framework/MainUIMgr';

/** Whether a function is open for the player. Without a main scene nothing is locked. */
export function isFunctionOpen(uiId: string): boolean {
  return MainUIMgr.CLS ? MainUIMgr.ins.checkFun(uiId) : true;
}
