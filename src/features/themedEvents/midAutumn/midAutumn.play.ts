import { expect, test } from 'vitest';
import { placeOrder, settleOrder } from '#sandbox/features/order';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { goodsOfPrice } from '#sandbox/tables/shop/prices';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';

test('a wish is made on the day before, drawn on its day, and once more after a charge', async () => {
  await openAsVeteran('MID_AUTUMN_BOX');
  const { toasts } = recordTips();
  for (const item of ['item1', 'item2', 'item5']) game.tap(item);
  expect(toasts).toEqual(['已领取', '奖励已过期', '没有到达时间']);

  game.tap('item4/addImg');
  await game.tapWhenSeen('MidAutumnSelectWin/确定');
  expect(toasts.slice(3)).toEqual(['请选择奖励']);
  game.tap('MidAutumnSelectWin/GrandChoiceItem#4');
  game.tap('MidAutumnSelectWin/确定');
  await game.untilGone('MidAutumnSelectWin');
  await game.until(() => game.sees('item4/timeTF'), 'the countdown');

  game.tap('item3');
  await game.closeRewards();
  expect([isLit('MID_AUTUMN_WISH'), game.sees('item3/drawImg')]).toEqual([false, true]);
  settleOrder(game.player, placeOrder(game.player, goodsOfPrice(6), () => {}).serial);
  await game.until(() => isLit('MID_AUTUMN_WISH'), 'the second draw');
  game.tap('item3');
  await game.closeRewards();
  expect(isLit('MID_AUTUMN_WISH')).toBe(false);

  await game.skip(DAY_MS);
  await game.until(() => isLit('MID_AUTUMN_WISH'), 'the next day');
  game.tap('item4');
  await game.closeRewards();
  game.tap('item4');
  expect(toasts.at(-1)).toBe('已领取');

  game.tap('item5/addImg');
  await game.untilSeen('MidAutumnSelectWin');
  await game.skip(DAY_MS);
  await game.untilGone('MidAutumnSelectWin');
});
