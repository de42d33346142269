import { expect, test, vi } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { TaskModule } from '#main/tasks/TaskModule';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';
import { resetGame } from '#test/resetGame';
import { DebugCommands } from './DebugCommands';

const TASK = 12;
const REALM = 4;

test('client and local world count the same attributes', async () => {
  await game.login({ stages: ['veteran'] });
  await game.untilAnswered();
  const log = vi.spyOn(App.log, 'log');
  DebugCommands.debugAttr1();
  await game.until(() => log.mock.calls.length > 6, 'the report');
  expect(log.mock.calls.map(([text]) => text)).toEqual(
    expect.arrayContaining(['----计算前的----\n', '| 主角 属性计算前对比-----对不上的 \n', '----计算后的----\n']),
  );
});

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
