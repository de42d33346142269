import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { TimerMgr } from '#framework/time/TimerMgr';
import { LoginHooks } from '#login/LoginHooks';
import { LoginModel } from '#login/servers/LoginModel';
import { NetMgr } from '#net/NetMgr';
import { LOMgr } from '#tables/core/LOMgr';
import { takeReportedErrors } from '../failures';
import { resetGame } from '../resetGame';
import { game } from './GameDriver';

test("a player enters the game without a screen, in the game's own time", async () => {
  await game.login();
  expect(game.player.name).toBe('沈孤鸿');
  // The last answers set the client's clock right.
  await game.untilAnswered();
  const loginTime = TimerMgr.time;
  game.ms(60_000);
  expect(TimerMgr.time - loginTime).toBeCloseTo(60_000, -2);
});

test('a tap goes to what lies on top', async () => {
  game.resetWorld();
  await game.launch();
  await game.untilSeen('UpdateNoticeWin/closeBtn');
  game.tap('ChooseServerScene/enterBtn');
  expect(game.sees('ChooseServerScene/waitTF')).toBe(false);
  // That tap lay beside the notice and sent it away; the next one waits until it has gone.
  game.tap('ChooseServerScene/enterBtn');
  expect(game.sees('ChooseServerScene/waitTF')).toBe(true);
});

test('what goes wrong after the login fails the test', async () => {
  await game.login();
  vi.spyOn(App.log, 'error').mockImplementation(() => {});
  App.timer.once(1, null, () => {
    throw new Error('planted');
  });
  NetMgr.ins.send(127, 120);
  await game.until(() => vi.mocked(App.log.error).mock.calls.length > 0, 'the error');
  expect(takeReportedErrors().map(String).sort()).toEqual([
    'Error: Sandbox: nobody answers module 127, command 120',
    'Error: planted',
  ]);
});

test('without its tables the game is not entered, and the player is offered a retry', async () => {
  await game.login();
  resetGame(); // a new role would see its story first
  await game.launch();
  vi.spyOn(LOMgr.ins, 'isInit', 'get').mockReturnValue(false);
  LoginModel.ins.enterGame();
  await game.untilSeen('游戏数据没能载入，请检查网络后重试');
});

test('a player whose network loses the code behind the login is offered a retry', async () => {
  game.resetWorld();
  await game.launch();
  LoginHooks.loadGame = async () => false;
  LoginModel.ins.enterGame();
  await game.untilSeen('游戏内容没能载入，请检查网络后重试');
});
