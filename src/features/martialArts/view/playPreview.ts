import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';

/** Plays the stored battle that shows a camp or a skin at work; false, with a word to the player, without one. */
export function playPreview(reportId: string | undefined, missingText = '战报不存在'): boolean {
  if (reportId) void BattleRoomMgr.ins.playByLocalUrl(reportId);
  else App.tips.toast(missingText);
  return !!reportId;
}
