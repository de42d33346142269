import { expect, test } from 'vitest';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { startRewardPhase } from '#sandbox/features/activity';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { ZERO_BUY } from '#sandbox/tables/smallEvents/activities';
import { game } from '#test/driver/GameDriver';
import { pay } from '#test/driver/pay';
import { recordTips } from '#test/recordTips';
import { ZeroBuyWin } from './view/ZeroBuyWin';
import { ZeroBuyParser } from './ZeroBuyParser';

test('a buyer claims day by day, also after the sale and after the own countdown', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('ZERO_BUY');
  game.tap('ZeroBuyWin/buyBtn');
  await pay();
  await game.untilSeen('buyImg');
  game.tap('第二天');
  await game.untilSeen('未到领取时间');
  game.tap('ZeroBuyItem#1/rewardBox');
  await game.closeRewards();

  await game.skip(DAY_MS);
  await game.pass(200);
  game.tap('第二天');
  await game.closeRewards();

  ZeroBuyWin.closeUI();
  await game.skip(7 * DAY_MS);
  await game.pass(1000);
  await game.open('ZERO_BUY');
  await game.pass(2000);
  game.tap('第七天');
  await game.closeRewards();
  expect(ZeroBuyParser.current()?.content.drawIds).toHaveLength(3);
});

test('a player who has not bought the offer loses it with the sale', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('ZERO_BUY');
  startRewardPhase(game.player, ZERO_BUY);
  await game.until(() => !ZeroBuyParser.current(), 'the offer to go');
  await game.untilGone('ZeroBuyWin');
  const { toasts } = recordTips();
  ActivityNetCmd.ins.order(ZERO_BUY, 1, 1, 0);
  await game.until(() => toasts.some((toast) => toast.startsWith('活动已结束')), 'the refusal');
});
