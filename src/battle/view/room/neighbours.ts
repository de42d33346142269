import { App } from '#framework/App';
import { lateModel } from '#model/lateModel';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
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

/** Whether the player would see another place if it opened now. During a battle that covers it, they are told why not. */
export function canGoElsewhere(): boolean {
  const battle = BattleRoomMgr.ins.getCurrentScene();
  // The world boss is fought below a scene, whose windows are seen.
  if (!battle || battle.isEnd || WindowMgr.frontLayer === LayerType.UI) return true;
  App.tips.toast('战斗中无法前往');
  return false;
}

/** Updates the guide after its target has appeared or disappeared. */
export function refreshGuide(): void {
  lateModel('GuideMgr')?.upDis();
}

/** Updates the guide a little later, when the screen no longer changes. */
export function refreshGuideSoon(): void {
  lateModel('GuideMgr')?.delayUpDis();
}
