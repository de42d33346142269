import { expect, test } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { TaskModule } from '#main/tasks/TaskModule';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';
import { resetGame } from '#test/resetGame';
import { DebugCommands } from './DebugCommands';

const TASK = 12;
const REALM = 4;

test('the local world sends a letter, finds an opponent, and leads on from a later task and realm', async () => {
  await game.login();
  const { toasts } = recordTips();
  DebugCommands.contentFun('接剑_赠剑');
  await game.pass(300);
  await game.open('EMAIL');
  await game.untilSeen('赠剑');

  DebugCommands.debug_pve('123456789');
  await game.pass(300);
  expect([toasts.length, BattleRoomMgr.ins.isFighting]).toEqual([1, false]);
  for (const fight of [() => DebugCommands.debug_pve('1'), () => DebugCommands.debug_eve('1,2')]) {
    fight();
    await game.until(() => BattleRoomMgr.ins.isFighting, 'the battle');
    DebugCommands.clearPool();
    await game.until(() => !BattleRoomMgr.ins.isFighting, 'its end');
  }

  DebugCommands.changeBoundaryLevel(`${REALM}`);
  DebugCommands.debug_SkipMainTask(`${TASK}`);
  await game.pass(300);
  resetGame();
  await game.enter();
  expect([TaskModule.ins.lastFinishTaskInfo?.taskId, BoundaryModule.ins.current]).toEqual([TASK, REALM]);
});
