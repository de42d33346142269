import { StoryComicScene } from '#login/view/StoryComicScene';
import { BattleRoomMgr } from './BattleRoomMgr';
import { FirstBattle } from './FirstBattle';
import { RoundBattleScene } from './RoundBattleScene';

export function register(): void {
  BattleRoomMgr.ins.registerRoom(BattleRoomMgr.ANY_OTHER, RoundBattleScene);
  const firstBattle = new FirstBattle();
  StoryComicScene.loadBattle = () => void firstBattle.load();
  StoryComicScene.playBattle = (onEnd) => firstBattle.play(onEnd);
}
