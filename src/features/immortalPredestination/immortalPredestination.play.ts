import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { stopActivity } from '#sandbox/features/activity';
import { IMMORTAL_GIFTS, IMMORTAL_SIGN } from '#sandbox/tables/chargeActivities/activities';
import { game } from '#test/driver/GameDriver';
import { pay } from '#test/driver/pay';
import { heldSign } from './predestination';

const SIGN = 'ImmortalPredestinationSignView';

test('the sign pack opens the paid days, and the window goes with the activity that it shows', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.IMMORTAL_PREDESTINATION);
  game.tap('ImmortalPredestinationWin/签到');
  await game.untilSeen(`${SIGN}/FundLevelRewardItem`);
  game.tap(`${SIGN}/￥30`);
  await pay();
  await game.untilSeen(`${SIGN}/已购买`);
  for (const side of ['freeList', 'chargeList']) {
    game.tap(`${SIGN}/FundLevelRewardItem#2/${side}/ClaimableCell`);
    await game.closeRewards();
  }
  expect([heldSign()?.content.frees?.length, heldSign()?.content.charges?.length]).toEqual([3, 1]);

  stopActivity(game.player, IMMORTAL_GIFTS);
  await game.untilGone('ImmortalPredestinationWin/礼包');
  expect(game.sees(SIGN)).toBe(true);
  stopActivity(game.player, IMMORTAL_SIGN);
  await game.untilGone('ImmortalPredestinationWin');
});
