import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { WindowUtil } from '#ui/layers/WindowUtil';

/** In a series of battles the next one has begun by then. */
const NEXT_BATTLE_MS = 1000;

/** Tells a story on the main scene. After a battle it waits for a moment, as another one may follow at once. */
export function tellAfterBattles(tell: () => void): void {
  const { isFighting } = BattleRoomMgr.ins;
  WindowUtil.ins.addDelayWindow(() => {
    if (isFighting) App.timer.once(NEXT_BATTLE_MS, null, () => tellAfterBattles(tell));
    else tell();
  });
}
