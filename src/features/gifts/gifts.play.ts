import { expect, test, vi } from 'vitest';
import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { ActivityModule } from '#features/activity/ActivityModule';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { App } from '#framework/App';
import { MINUTE_MS } from '#framework/core/durations';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { SystemModule } from '#model/system/SystemModule';
import { MysticGiftModuleIdx } from '#net/protocol/MysticGiftModuleIdx';
import customGift from '#sandbox/activities/customGift';
import { activityOf, startActivity, startRewardPhase, stopActivity } from '#sandbox/features/activity';
import { DAY_MS, nextHour } from '#sandbox/game/WorldClock';
import {
  COMPANION_SALE,
  CUSTOM_GIFT,
  FIRST_CHARGE,
  GROWTH_GIFTS,
  JADE_PACKAGES,
  NEW_SERVER_GIFTS,
  PEARL_PACKAGES,
} from '#sandbox/tables/gifts/activities';
import { MysticGiftConfigLO } from '#tables/gifts/MysticGiftConfigLO';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { reachLevel } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { pay } from '#test/driver/pay';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { FirstGiftEnterWin } from './chargeDay/view/FirstGiftEnterWin';
import { LimitPackageParser } from './limit/LimitPackageParser';
import { MysticGiftModule } from './mystic/MysticGiftModule';
import { MysticGiftNetCmd } from './mystic/MysticGiftNetCmd';

async function take(path: string): Promise<void> {
  await game.tapWhenSeen(path);
  await game.closeRewards();
}

/** Buys a gift, and waits until the next order may be placed. */
async function buy(path: string): Promise<void> {
  await game.tapWhenSeen(path);
  await pay();
  await game.closeRewards();
  await game.pass(2000);
}

test('daily gifts are had in all four ways, lead to the next of their chain, and are back after midnight', async () => {
  await openAsVeteran(UiId.PERIOD_GIFT);
  await take('GiftRow#1/免费');
  await game.untilSeen('GiftRow#1/午后小酌');
  expect(isLit(UiId.PERIOD_GIFT_DAILY)).toBe(false);
  await take('GiftRow#2/观看广告');
  await take('GiftRow#3/buyBtn');
  expect([game.text('GiftRow#2/limitTF'), game.text('GiftRow#3/limitTF')]).toEqual(['限购1/2', '限购1/2']);
  await buy('GiftRow#1/￥6');
  await game.untilSeen('GiftRow#1/听书赏钱');
  const toast = vi.spyOn(App.tips, 'toast');
  AdvertisementModule.ins.onInit({ viewTimes: { COMMON_GIFT: 15 } });
  game.tap('GiftRow#1/观看广告');
  expect(toast).toHaveBeenLastCalledWith('今日已无次数');

  await game.skip(DAY_MS);
  await game.untilSeen('GiftRow#1/免费');
  expect(isLit(UiId.PERIOD_GIFT_DAILY)).toBe(true);
  await game.tapWhenSeen('PeriodGiftWin/每周');
  await take('PeriodGiftWeekView/GiftRow#1/免费');
  expect(isLit(RedPointId.PERIOD_GIFT_WEEK_RED)).toBe(false);
});

test('the window of the groups opens on its group, stays there, and follows the activities', async () => {
  await openAsVeteran('GROWTH_GIFT');
  await take('GiftRow#1/免费');
  await game.untilSeen('GiftRow#1/打木桩');
  for (const id of GROWTH_GIFTS) stopActivity(game.player, id);
  await game.untilGone('GiftRow');
  startActivity(game.player, GROWTH_GIFTS[0]);
  await game.until(() => game.sees('GiftRow#1/扎马步') && isLit('GROWTH_GIFT'), 'the new run');
});

test('the tab of the new server lists a gift when its hour comes, and makes way when it is empty', async () => {
  await game.login();
  const now = game.player.world.now();
  SystemModule.ins.onInit({ systemTime: now, systemOpen: now });
  reachLevel(21);
  await game.pass(500);
  StorageBoxMgr.openBox('WELFARE_BOX', UiId.LIMIT_GIFT);
  await game.untilSeen('NewServiceGiftView/开山贺礼');
  for (const id of NEW_SERVER_GIFTS.slice(1, -1)) stopActivity(game.player, id);
  await game.untilGone('NewServiceGiftView/名动一方');
  expect(game.sees('NewServiceGiftView/开宗立派')).toBe(false);
  await game.skip(2 * DAY_MS);
  await game.untilSeen('NewServiceGiftView/开宗立派');

  for (const id of NEW_SERVER_GIFTS) stopActivity(game.player, id);
  await game.until(() => game.sees('SignView') && !game.sees('tabBar/新服'), 'the next tab');
});

test('pearls buy three of a goods; their packages earn an achievement, and their tab goes with them', async () => {
  await openAsVeteran(UiId.ONE_TIME_ONLY_MALL);
  await game.tapWhenSeen('OneTimeOnlyMallGoodsItem#4/okBtn');
  for (const _more of [2, 3]) await game.tapWhenSeen('CommonBuyWin/plusBtn');
  await take('CommonBuyWin/buyBtn');
  expect(game.text('OneTimeOnlyMallGoodsItem#4/limitTF')).toBe('今日限购：7');

  await game.tapWhenSeen('OneTimeMallWin/前往购买');
  await buy('ChargeItem#2/￥30');
  expect(game.sees('ChargeItem#2/bonusTF')).toBe(false);
  await game.open(UiId.CHARGE_ACH);
  for (const _earned of [600, 3000]) await take('OneTimeOnlyMallAchItem#1/领取');
  expect(isLit(RedPointId.LIMIT_PACKAGE)).toBe(false);
  expect(ActivityModule.ins.getActivityVoById(PEARL_PACKAGES, LimitPackageParser)?.chargeNum).toBe(3600);

  stopActivity(game.player, PEARL_PACKAGES);
  await game.untilGone('OneTimeOnlyMallAchWin');
  // A tap that was still meant for the pearls buys no gold.
  game.tapAt(middleOnScreen(game.node('ChargeItem#2/￥30')));
  await game.pass(500);
  expect(game.sees('TestPayWin')).toBe(false);
  await game.tapWhenSeen('ChargeItem#1/￥6');
  await pay();
  await game.pass(500);
  expect(game.text('ChargeItem#4/amountTF')).toBe('12800');
  expect([game.sees('ChargeItem#1/首充双倍'), game.sees('ChargeItem#2/首充双倍')]).toEqual([false, true]);

  await game.tapWhenSeen('ChargeTabBtn/金券');
  stopActivity(game.player, JADE_PACKAGES);
  await game.untilGone('ChargeTabBtn/翡翠');
  expect(game.sees('ChargeWin/通宝金券')).toBe(true);
});

test('one daily value gift rules out the bundle until midnight; the bundle covers them all', async () => {
  await openAsVeteran(UiId.SUPER_VALUE);
  await take('DailyChargeWin/dailyReward');
  expect(isLit(UiId.SUPER_VALUE)).toBe(false);
  await buy('DailyChargeWin/￥1');
  await game.untilSeen('specialBox/已购买');
  await game.skip(DAY_MS);
  await buy('specialBox/￥8');
  expect([game.sees('GiftRow/buyBtn'), isLit(UiId.SUPER_VALUE)]).toEqual([false, true]);
});

test('picks count once they are saved; a pack without picks keeps to its limit', async () => {
  await openAsVeteran(UiId.CUSTOM_GIFT);
  const toast = vi.spyOn(App.tips, 'toast');
  for (const leave of ['closeBtn', '确定']) {
    await game.tapWhenSeen('CustomGiftWin/buyBtn');
    expect(toast).toHaveBeenLastCalledWith('请选择奖励');
    await game.tapWhenSeen('CustomGiftWin/CustomGiftChoiceSlot#1');
    await game.tapWhenSeen('rewardList/CustomGiftChoiceSlot#2');
    await game.tapWhenSeen(`CustomGiftChoiceWin/${leave}`);
    await game.untilGone('CustomGiftChoiceWin');
    expect(isLit(UiId.CUSTOM_GIFT)).toBe(leave === '确定');
  }
  await take('CustomGiftWin/buyBtn');
  await game.tapWhenSeen('tabs/￥128');
  await buy('CustomGiftWin/buyBtn');
  await game.skip(DAY_MS);
  await game.untilSeen('CustomGiftWin/已售罄');
  await game.tapWhenSeen('tabs/免费');
  expect(game.sees('CustomGiftChoiceSlot#1/addImg')).toBe(true);
});

test('what is picked outlasts a reconnection, and another save that is on its way', async () => {
  await openAsVeteran(UiId.CUSTOM_GIFT);
  await tapAndWait('CustomGiftWin/CustomGiftChoiceSlot#1', 'rewardList/CustomGiftChoiceSlot#2');
  const { loginCount } = ModuleMgr.ins;
  game.player.line?.cut();
  await game.until(() => ModuleMgr.ins.loginCount > loginCount, 'the new line');
  await game.pass(500);
  game.tap('CustomGiftChoiceWin/确定');
  game.tap('rewardList/CustomGiftChoiceSlot#3');
  const saved = () => activityOf(game.player, customGift, CUSTOM_GIFT).content.giftInfos[`${CUSTOM_GIFT}01`];
  await game.until(() => saved()?.choiceRewardIds?.[0] === 102, 'the first pick');
  await game.pass(1000);
  await tapAndWait('CustomGiftChoiceWin/确定');
  await game.untilGone('CustomGiftChoiceWin');
  expect(saved()?.choiceRewardIds).toEqual([103]);
});

test('the first charge pays day 1 at once and day 2 after midnight, and may hold its window for a moment', async () => {
  await openAsVeteran(UiId.CHARGE_DAY_GIFT);
  const isPaid = () => ConditionMgr.checkOneExpressCondition({ type: 'FIRST_CHARGE', content: `${FIRST_CHARGE}` });
  expect(isPaid()).toBe(false);
  await buy('FirstGiftEnterWin/buyBtn');
  expect(isPaid()).toBe(true);
  await game.untilSeen('FirstGiftEnterWin/已领取');
  await game.skip(DAY_MS);
  await game.until(() => isLit(RedPointId.CHARGE_DAY_GIFT), 'the second day');
  await game.untilAnswered();
  // Claimed just before midnight: the answer comes on the third day.
  const { world } = game.player;
  await game.skip(nextHour(world.now(), 0) - world.now() - 6 * game.frameMs);
  TimerMgr.upTime(world.now());
  game.tap('FirstGiftEnterWin/领取');
  await game.closeRewards();
  expect(isLit(RedPointId.CHARGE_DAY_GIFT)).toBe(true);
  await take('FirstGiftEnterWin/领取');
  expect(isLit(RedPointId.CHARGE_DAY_GIFT)).toBe(false);
  await game.tapWhenSeen('FirstGiftEnterWin/closeBtn');
  await game.pass(500);

  FirstGiftEnterWin.openUI(null, true);
  const toast = vi.spyOn(App.tips, 'toast');
  await game.pass(1200);
  game.tap('FirstGiftEnterWin/closeBtn');
  expect(toast).toHaveBeenCalledWith('2秒后可关闭');
});

test('after its time a sale sells nothing more, but pays the days of what was bought', async () => {
  await openAsVeteran(UiId.LIMITTIME_GIFT);
  await game.tapWhenSeen('LimittimeGiftWin/rightBtn');
  await game.tapWhenSeen('LimittimeGiftWin/rightBtn');
  await buy('LimittimeGiftWin/￥30');
  startRewardPhase(game.player, COMPANION_SALE);
  expect(isLit(UiId.LIMITTIME_GIFT)).toBe(false);
  await game.skip(DAY_MS);
  expect(isLit(UiId.LIMITTIME_GIFT)).toBe(true);
  await take('LimittimeGiftWin/领取');
  expect(isLit(UiId.LIMITTIME_GIFT)).toBe(false);
  const parser = ActivityModule.ins.getActivityVoById(COMPANION_SALE);
  if (parser) parser.Vo.rewardTime = game.player.world.now() - 1000;
  const toast = vi.spyOn(App.tips, 'toast');
  await game.tapWhenSeen('LimittimeGiftWin/leftBtn');
  await game.tapWhenSeen('LimittimeGiftWin/￥98');
  expect(toast).toHaveBeenCalledWith('活动已结束');
});

test('the kite comes when an online gift is ready, and the next one counts the minutes in the game from the claim on', async () => {
  await game.login({ stages: ['veteran'] });
  await game.tapWhenSeen('dailyBtn');
  await take('DayGiftView/drawBtn');
  await game.skip(9 * MINUTE_MS);
  game.player.line?.cut();
  await game.skip(30 * MINUTE_MS);
  await game.pass(3000);
  expect(game.sees('dailyBtn')).toBe(false);
  await game.skip(MINUTE_MS);
  await game.tapWhenSeen('dailyBtn');
  await game.untilSeen('DayGiftView');
  expect(game.text('DayGiftView/numTF')).toBe('剩余次数:2/3');
});

test('a chain of mystic gifts is sold link by link; what expires goes, and what was paid late is shown', async () => {
  await openAsVeteran('MYSTIC_GIFT');
  await buy('giftView/￥12');
  await buy('giftView/￥45');
  await game.tapWhenSeen('tabs/￥6');
  await buy('giftView/buyBtn');
  expect([game.sees('tabs/￥6'), game.sees('buyBtn/￥98')]).toEqual([false, true]);

  await game.skip(121 * MINUTE_MS);
  await game.untilGone('MysticStyleOneGroupWin');
  expect(MysticGiftModule.ins.checkShow('MYSTIC_GIFT')).toBe(false);
  const complaint = vi.spyOn(App.log, 'error').mockImplementation(() => {});
  const { MODULE, PUSH_FINISH_GIFT } = MysticGiftModuleIdx;
  game.player.push(MODULE, PUSH_FINISH_GIFT, { id: 2, rewardResults: game.player.give('0_1_300') });
  await game.closeRewards();
  expect(complaint).toHaveBeenCalledWith('推送了不存在的礼包: 2');

  // The offer waits for the new chapter, also while the line breaks.
  HangBattleMgr.ins.isChangingChapter = true;
  MysticGiftNetCmd.ins.triggerClientGift('WANDERER');
  await game.until(() => MysticGiftModule.ins.checkShow('MYSTIC_GIFT'), 'the offer');
  game.player.world.cutLines();
  await game.pass(3000);
  HangBattleMgr.ins.isChangingChapter = false;
  await game.untilSeen('buyBtn/￥98');
});

test('mystic gifts that are triggered together share a window, or come one window after the other', async () => {
  const { MODULE, PUSH_TRIGGER_GIFT } = MysticGiftModuleIdx;
  const trigger = () => {
    const endTime = game.player.world.now() + MINUTE_MS;
    const infos = [1, 4].map((configId) => ({ id: 100 + configId, configId, endTime }));
    game.player.push(MODULE, PUSH_TRIGGER_GIFT, infos);
  };
  await game.login({ stages: ['veteran'] });
  await game.skip(DAY_MS);
  await game.until(() => !MysticGiftModule.ins.checkShow('MYSTIC_GIFT'), "yesterday's to go");
  HangBattleMgr.ins.isChangingChapter = true;
  trigger();
  await game.pass(1000);
  expect(game.sees('MysticStyleOneGroupWin')).toBe(false);
  HangBattleMgr.ins.isChangingChapter = false;
  await game.tapWhenSeen('MysticStyleOneGroupWin/rightBtn');
  await game.untilSeen('buyBtn/￥12');
  await tapAndWait('MysticStyleOneGroupWin/closeBtn');
  expect(game.sees('MysticStyleOneGroupWin')).toBe(false);

  const rowOf = MysticGiftConfigLO.get.bind(MysticGiftConfigLO);
  vi.spyOn(MysticGiftConfigLO, 'get').mockImplementation((id) => ({ ...rowOf(id), uiGroup: Number(id) }) as never);
  trigger();
  for (const price of ['￥6', '￥12']) {
    await game.untilSeen(`buyBtn/${price}`);
    await tapAndWait('MysticStyleOneGroupWin/closeBtn');
  }
});
