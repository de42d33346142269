import { expect, test } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { stopActivity } from '#sandbox/features/activity';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { LUCKY_WHEEL, SUPER_WHEEL } from '#sandbox/tables/smallEvents/activities';
import { game } from '#test/driver/GameDriver';
import { UIHooks } from '#ui/UIHooks';
import { LuckLotteryParser } from './LuckLotteryParser';
import { LuckyWheelParser } from './LuckyWheelParser';
import { withinTurn } from './view/ring';
import { SuperWheelWin } from './view/SuperWheelWin';

const superWheel = () => ActivityModule.ins.getActivityVoById(SUPER_WHEEL, LuckLotteryParser);
const luckyWheel = () => ActivityModule.ins.getActivityVoById(LUCKY_WHEEL, LuckyWheelParser);

test('the super wheel draws once for two taps, shows a draw whose window closes, and skips when asked to', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('SUPER_WHEEL');
  game.tap('oneLotteryBox');
  game.tap('tenLotteryBox');
  await game.pass(5500);
  expect([game.sees('hitImg'), game.sees('RewardListScene'), UIHooks.isInSuspense()]).toEqual([true, false, true]);
  await game.closeRewards();
  expect(UIHooks.isInSuspense()).toBe(false);
  expect([game.text('accTF'), game.text('curNumTF'), game.sees('freeTF')]).toEqual(['累计次数：8', '260', false]);

  game.tap('tenLotteryBox');
  await game.pass(1000);
  SuperWheelWin.closeUI();
  await game.closeRewards();

  await game.open('SUPER_WHEEL');
  game.tap('accBar/MilestoneMarker#1/prizeCell');
  await game.closeRewards();
  expect(superWheel()?.content.drawSet).toHaveLength(2);

  game.tap('skipBox/selectBtn');
  game.tap('oneLotteryBox');
  await game.pass(1000);
  expect(game.sees('RewardListScene')).toBe(true);
  expect([game.text('curNumTF'), game.text('dayRemainTF')]).toEqual(['150', '今日剩余488次']);

  await game.closeRewards();
  await game.skip(DAY_MS);
  await game.until(() => game.text('dayRemainTF') === '今日剩余499次', 'the draws of the next day');
});

test('a draw whose activity goes before the reply is shown all the same', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('SUPER_WHEEL');
  game.tap('tenLotteryBox');
  ActivityModule.ins.removeActivity(superWheel());
  await game.pass(1000);
  expect([game.sees('SuperWheelWin'), game.sees('RewardListScene')]).toEqual([false, true]);
});

test('the lucky wheel collects a charge, and rests with the result under both pointers', async () => {
  await game.login({ stages: ['veteran'] });
  game.player.name = 'W'.repeat(14);
  game.player.tell('CHARGE', 2410);
  await game.pass(100);
  await game.open('LUCKY_WHEEL');
  await game.closeRewards();
  expect(game.text('LuckyWheelWin/今日再充值37.9元可获得1次转动机会')).toBeTruthy();
  expect(game.sees('challegeBtn')).toBe(false);
  game.player.tell('CHARGE', 3790);
  await game.closeRewards();
  expect(luckyWheel()?.canAutoDrawTask()).toBe(false);
  game.player.tell('CHARGE', 26_000);
  await game.closeRewards();
  expect(game.sees('LuckyWheelWin/今日转动机会已全部获得')).toBe(true);

  game.tap('watchBtn');
  await game.until(() => !!luckyWheel()?.draw.isPlaying, 'the spin');
  await game.pass(7080);
  const result = luckyWheel()?.records.at(-1);
  const topSlotOf = (name: string, count: number) =>
    Math.round((withinTurn(game.node(name).angle) * count) / 360) % count;
  expect(luckyWheel()?.multiList[topSlotOf('innerBox', 6)]?.id).toBe(result?.multiId);
  expect(luckyWheel()?.rewardList[topSlotOf('outerBox', 8)]?.id).toBe(result?.rewardId);
  expect(game.sees(`list/${game.player.name}`)).toBe(false);
  await game.closeRewards();
  expect(game.sees(`list/${game.player.name}`)).toBe(true);
  expect(game.node(`list/${game.player.name}`).parent?.w).toBeLessThanOrEqual(game.node('list').w);

  await game.skip(DAY_MS);
  await game.pass(200);
  expect([luckyWheel()?.money, luckyWheel()?.records.length]).toEqual([0, 7]);
  stopActivity(game.player, LUCKY_WHEEL);
  await game.untilGone('LuckyWheelWin');
});
