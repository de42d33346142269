import { lateModel } from '#model/lateModel';
import { HangBattleMgr } from '../../modes/hang/HangBattleMgr';
import { BattleUnitHelper } from '../actors/BattleUnitHelper';
import { BattleRoomMgr } from './BattleRoomMgr';

/**
 * Everything that gives way to a battle: the layers of scenes and windows, and the maps that features draw
 * themselves. False when they can't come back because another battle has the screen.
 */
export function showOtherScreens(isShown: boolean): boolean {
  if (isShown && BattleRoomMgr.ins.isFighting) return false;
  BattleUnitHelper.showOtherLayerUI(isShown);
  HangBattleMgr.ins.setActive(isShown);
  BattleRoomMgr.ins.showMaps(isShown);
  return true;
}

/** What the guide points at has come or gone. */
export function refreshGuide(): void {
  lateModel('GuideMgr')?.upDis();
}

/** The same once the screen has settled. */
export function refreshGuideSoon(): void {
  lateModel('GuideMgr')?.delayUpDis();
}
