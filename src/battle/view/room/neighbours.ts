import { lateModel } from '#model/lateModel';
import { HangBattleMgr } from '../../modes/hang/HangBattleMgr';
import { BattleUnitHelper } from '../actors/BattleUnitHelper';
import { BattleRoomMgr } from './BattleRoomMgr';

/**
 * Hides or shows everything that a battle covers: the layers of scenes and windows, and maps that features draw
 * themselves. False if they can't be shown because of another battle.
 */
export function showOtherScreens(isShown: boolean): boolean {
  if (isShown && BattleRoomMgr.ins.isFighting) return false;
  BattleUnitHelper.showOtherLayerUI(isShown);
  HangBattleMgr.ins.setActive(isShown);
  BattleRoomMgr.ins.showMaps(isShown);
  return true;
}

/** Updates the guide after its target has appeared or disappeared. */
export function refreshGuide(): void {
  lateModel('GuideMgr')?.upDis();
}

/** Updates the guide a little later, when the screen no longer changes. */
export function refreshGuideSoon(): void {
  lateModel('GuideMgr')?.delayUpDis();
}
