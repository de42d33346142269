import { StoryComicScene } from '#login/role/view/StoryComicScene';
import { UIHooks } from '#ui/UIHooks';
import { BattleRoomMgr } from './BattleRoomMgr';
import { FirstBattle } from './FirstBattle';
import { RoundBattleScene } from './RoundBattleScene';

/** True while a battle is shown. One in the background doesn't count. */
const isWatched = () => BattleRoomMgr.ins.isFighting;

export function register(): void {
  BattleRoomMgr.ins.registerRoom(BattleRoomMgr.ANY_OTHER, RoundBattleScene);
  UIHooks.suspenses.add(isWatched);
  const firstBattle = new FirstBattle();
  StoryComicScene.loadBattle = () => void firstBattle.load();
  StoryComicScene.playBattle = (onEnd) => firstBattle.play(onEnd);
}
