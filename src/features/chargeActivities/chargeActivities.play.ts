import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { BagModule } from '#model/bag/BagModule';
import { placeOrder, settleOrder } from '#sandbox/features/order';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { goodsOfPrice } from '#sandbox/tables/shop/prices';
import { game } from '#test/driver/GameDriver';
import { isLit } from '#test/isLit';

const charge = (yuan: 6 | 30) => settleOrder(game.player, placeOrder(game.player, goodsOfPrice(yuan), () => {}).serial);

async function claim(path: string): Promise<void> {
  await game.tapWhenSeen(path);
  await game.closeRewards();
}

test('two charges in one frame both count for today, and open the reward of their amount', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.MONTH_ACITIVITYS);
  game.tap('MonthCardActivityWin/连充');
  charge(6);
  charge(30);
  await game.untilSeen('今日充值：42元');
  await claim('ContinuousChargeDayItem#2/rewardsTwo/ClaimableCell');

  await game.skip(DAY_MS);
  await game.untilSeen('今日充值：0元');
});

test('one button claims every reached tier, and the daily reward is back after midnight', async () => {
  await game.login({ stages: ['veteran'] });
  StorageBoxMgr.openBox('THEME_BOX', UiId.ACCUMULATE_CHARGE_TEMPLATE);
  await claim('chargedBar/dailyReward');
  charge(30);
  await game.untilSeen('chargedBar/72元');
  await claim('AccumulateChargeTemItem#1/领取');
  expect(isLit(UiId.ACCUMULATE_CHARGE_TEMPLATE)).toBe(false);
  expect(game.text('AccumulateChargeTemItem#1/taskTF')).toBe('再充值96元可领取');

  await game.skip(DAY_MS);
  await game.until(() => isLit(UiId.ACCUMULATE_CHARGE_TEMPLATE), 'the daily reward');
  game.tap('AccumulateChargeTemItem#1/前往充值');
  await game.untilSeen('PeriodGiftWin');
});

test('a welfare tier pays for the days since it was drawn', async () => {
  await game.login({ stages: ['veteran'] });
  StorageBoxMgr.openBox('WELFARE_BOX', UiId.WELFARE);
  await game.pass(500);
  expect(game.text('WelfareItem#2/daysTF')).toBe('已累计5天');
  const notes = BagModule.ins.getItemNumByBaseID(1102);
  await claim('WelfareItem#2/领取');
  expect([BagModule.ins.getItemNumByBaseID(1102) - notes, isLit(UiId.WELFARE)]).toEqual([50, false]);

  await game.skip(DAY_MS);
  await game.until(() => isLit(UiId.WELFARE) && game.sees('WelfareItem#2/已累计1天'), 'the next day');
});
