import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { game } from './GameDriver';
import { tapAndWait } from './tapAndWait';

/** Watches a battle to its end, and taps its result away. */
export async function finishBattle(result = 'FigureResultWin'): Promise<void> {
  const goOn = `${result}/点击任意处继续`;
  await game.untilSeen(goOn);
  await tapAndWait(goOn);
  await game.until(() => !BattleRoomMgr.ins.isFighting, 'the end of the battle');
  await game.pass(600);
}
