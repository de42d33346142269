import { expect, test } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ChargeLotteryParser } from '#features/chargeActivities/ChargeLotteryParser';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { FAN_LOTTERY } from '#sandbox/tables/chargeActivities/activities';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';

const fan = () => ActivityModule.ins.getActivityVoById(FAN_LOTTERY, ChargeLotteryParser) as ChargeLotteryParser;

/** The angles of the seven prizes in their order; to the left is positive. */
const ANGLES = [0, 114, 76, 38, -38, -76, -114];
const angleOfPrize = () =>
  ANGLES[
    fan()
      .getShowRewardLos()
      .findIndex(({ id }) => id === fan().lastPrize?.id)
  ];
const needle = () => Math.round(game.node('stateBox').angle);

async function openFan(): Promise<void> {
  await game.open(UiId.RICH_MAN_ACCUMULATE);
  await game.until(() => game.sees('lotteryRemainTF') && game.text('lotteryRemainTF') !== '', 'the fan');
}

test('each draw stops on its prize, one that is left is shown at once, and the last keeps the needle', async () => {
  await game.login({ stages: ['veteran'] });
  await openFan();
  game.tap('lotteryBtnBox');
  game.tap('lotteryBtnBox');
  await game.untilSeen('RewardListScene');
  expect(needle()).toBe(angleOfPrize());
  await game.closeRewards();
  expect(game.text('lotteryRemainTF')).toBe('1');

  game.tap('lotteryBtnBox');
  await game.pass(800);
  expect(game.sees('RewardListScene')).toBe(false);
  StorageBoxMgr.closeBox();
  await game.closeRewards();
  expect(fan().lotterySet).toHaveLength(2);

  game.player.tell('CHARGE', 100_000);
  await game.until(() => fan().times > 1, 'the draws');
  await openFan();
  for (let draws = fan().times; draws > 0; draws--) {
    game.tap('lotteryBtnBox');
    await game.closeRewards();
  }
  await game.pass(2000);
  expect([fan().isDrawedAllReward(), needle()]).toEqual([true, angleOfPrize()]);
});

test('a dish takes its ingredients, and asks for those that are missing', async () => {
  await game.login({ stages: ['veteran'] });
  const { toasts } = recordTips();
  await game.open(UiId.RICHMAN_COOK);
  await game.untilSeen('太湖醉鱼');
  await game.pass(300);
  game.tap('太湖醉鱼');
  expect(game.text('proTF')).toBe('3/3');
  game.tap('cookBtn');
  await game.closeRewards();
  expect([game.text('proTF'), game.text('limitTF')]).toEqual(['1/3', '出锅可得（还可烹饪2次）']);
  game.tap('cookBtn');
  expect(toasts).toContain('缺少食材~');
});
