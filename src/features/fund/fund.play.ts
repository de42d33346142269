import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { IntegralModule } from '#model/wallet/IntegralModule';
import { stopActivity } from '#sandbox/features/activity';
import mail from '#sandbox/features/mail';
import order from '#sandbox/features/order';
import { finishTasks } from '#sandbox/features/task';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { CLIMB_FUND, GROWTH_FUND, LOULAN_FUND, MASTER_FUND, THEME_FUND } from '#sandbox/tables/fund/funds';
import { game } from '#test/driver/GameDriver';
import { pay } from '#test/driver/pay';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { fundOfActivity, openFundOf } from './heldFunds';

async function claim(path: string): Promise<void> {
  game.tap(path);
  await game.closeRewards();
}

test('a fund is bought and drawn empty, and the next of its chain takes its tab', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.FUND);
  await game.untilSeen('FundLevelRewardItem');
  await claim('FundLevelRewardItem#1/freeList/ClaimableCell');
  expect([isLit(UiId.FUND_GROWTH), game.text('FundView/buyBtn')]).toEqual([false, '￥30']);

  game.tap('FundView/buyBtn');
  await pay();
  await game.closeRewards();
  expect([isLit(UiId.FUND_GROWTH), game.sees('FundView/lockImg')]).toEqual([true, false]);
  expect(ConditionMgr.checkOneExpressCondition({ type: 'FUND_SYS', content: `${GROWTH_FUND}` })).toBe(true);

  await claim('FundView/一键领取');
  expect(openFundOf(UiId.FUND_GROWTH)?.activityId).toBe(MASTER_FUND);
  expect([isLit(UiId.FUND_GROWTH), game.text('FundView/buyBtn')]).toEqual([true, '￥68']);
});

test('in a box, a fund that is drawn empty stays until its tab is selected again', async () => {
  await game.login({ stages: ['veteran'] });
  const select = () => StorageBoxMgr.openBox(StorageBoxMgr.ins.getParent(UiId.FUND_GROWTH) ?? '', UiId.FUND_GROWTH);
  select();
  await game.untilSeen('LevelFundView/buyBtn');
  game.tap('LevelFundView/buyBtn');
  await pay();
  await game.closeRewards();
  const hasNothingToDraw = () => game.node('LevelFundView/drawBtn').gray;
  expect(hasNothingToDraw()).toBe(false);
  await claim('LevelFundView/一键领取');
  expect(hasNothingToDraw()).toBe(true);
  expect([openFundOf(UiId.FUND_GROWTH)?.activityId, game.sees('LevelFundView/buyBtn')]).toEqual([MASTER_FUND, false]);
  StorageBoxMgr.closeBox();
  select();
  await game.untilSeen('LevelFundView/buyBtn');
});

test('the points of tasks reach a level, also after the content of a new day', async () => {
  await game.login({ stages: ['veteran'] });
  await game.skip(DAY_MS);
  await game.open(UiId.LOULAN_FUND);
  await game.untilSeen('FundLevelRewardItem');
  await claim('LoulanFundView/dailyReward');
  await claim('LoulanFundView/一键领取');
  game.player.tell('OPEN_BOX', 3);
  game.tap('LoulanFundView/任务');
  await game.untilSeen('FundTaskWin/TaskRow#1/领取');
  await claim('FundTaskWin/TaskRow#1/领取');
  expect(game.sees('FundTaskWin/领取')).toBe(false);
  expect(fundOfActivity(LOULAN_FUND)?.checkIsGetRewardList()).toBe(true);

  stopActivity(game.player, LOULAN_FUND);
  await game.untilGone('FundTaskWin');
});

test('points that nobody has taken count when the fund ends', async () => {
  await game.login({ stages: ['veteran'] });
  await game.skip(11 * DAY_MS);
  finishTasks(game.player, 'FUND');
  await game.skip(DAY_MS);
  const letter = game.player.stateOf(mail).receives.find(({ title }) => title === '楼兰战令奖励');
  const codes = letter?.attachment?.map(({ code }) => code);
  // The gift for 300 points: the veteran has taken 150. The points themselves would be of no use.
  expect([codes?.includes(1301), codes?.includes(LOULAN_FUND)]).toEqual([true, false]);
});

test('the ladder closes with its activity', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.FUND_CLIMB);
  stopActivity(game.player, CLIMB_FUND);
  await game.untilGone('FundClimbWin');
});

test('nobody pays for a fund that has ended since it was ordered', async () => {
  await game.login({ stages: ['veteran'] });
  const tips = recordTips();
  const { totalChargeMoney } = game.player.stateOf(order);
  await game.open(UiId.LOULAN_FUND);
  await game.untilSeen('FundLevelRewardItem');
  game.tap('LoulanFundView/buyBtn');
  await game.untilSeen('TestPayWin');
  stopActivity(game.player, LOULAN_FUND);
  await pay();
  await game.untilAnswered();
  expect(tips.toasts.join()).toContain('活动已结束');
  expect(game.player.stateOf(order).totalChargeMoney).toBe(totalChargeMoney);
});

test('a task that the server pays by itself adds its points', async () => {
  await game.login({ stages: ['veteran'] });
  const before = IntegralModule.ins.getAmount(THEME_FUND);
  game.player.tell('CHARGE', 600);
  await game.until(() => IntegralModule.ins.getAmount(THEME_FUND) === before + 100, 'the points');
  await game.pass(100);
  expect(fundOfActivity(THEME_FUND)?.taskRed()).toBe(false);
});

test('the list leads to the fund that it shows', async () => {
  await game.login({ stages: ['veteran'] });
  StorageBoxMgr.openBox('WELFARE_BOX', UiId.FUND_LIST);
  await game.untilSeen('FundListItem#2');
  game.tap('FundListItem#2/查看');
  await game.untilSeen('LevelFundView/一路斩将');
});
