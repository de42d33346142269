import { expect, test } from 'vitest';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { OrderModule } from '#features/payment/OrderModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import daySign from '#sandbox/activities/daySign';
import { activityOf, startActivity, stopActivity } from '#sandbox/features/activity';
import loopSign from '#sandbox/features/loopSign';
import calendar from '#sandbox/features/sign';
import { DAY_MS, nextHour } from '#sandbox/game/WorldClock';
import { SEVEN_DAY } from '#sandbox/tables/sevenDay/sevenDays';
import { EIGHT_DAYS, SELECT_SIGN } from '#sandbox/tables/sign/daySigns';
import { game } from '#test/driver/GameDriver';
import { pay } from '#test/driver/pay';
import { isLit } from '#test/isLit';
import { resetGame } from '#test/resetGame';
import { openDaySign } from './days/daySigns';
import { LoopSignModule } from './loop/LoopSignModule';
import { SignModule } from './monthly/SignModule';
import { SignNetCmd } from './monthly/SignNetCmd';

test('the calendar: today, a missed day, a chest, again after a charge, and into the next month', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open('WELFARE_BOX');
  const sign = SignModule.ins;
  await game.until(() => sign.currentDay > 0, 'the calendar');
  await game.skip((33 - sign.currentDay + 3) * DAY_MS);
  await game.untilSeen('SignView/第1天');
  await game.until(() => sign.signTimes === 0, 'the next month');
  await game.untilSeen('SeekwayTipView');
  game.tap('SeekwayTipView/closeBtn');
  const today = sign.currentDay;

  game.tap(`SignView/第${today}天`);
  await game.closeRewards();
  expect(isLit(RedPointId.SIGN_RED)).toBe(false);
  for (const [day, price] of [
    [1, 20],
    [2, 40],
  ]) {
    expect(sign.getCounterSignCost()?.item1st?.amount).toBe(price);
    game.tap(`SignView/第${day}天`);
    await game.untilSeen('NoRemindConfirmWin');
    game.tap('NoRemindConfirmWin/sureBtn');
    await game.closeRewards();
  }
  expect(isLit(RedPointId.SIGN_RED)).toBe(true);
  game.tap('SignView/MilestoneMarker#1/prizeCell');
  await game.closeRewards();
  expect(isLit(RedPointId.SIGN_RED)).toBe(false);

  OrderModule.ins.createOrder(1, 1);
  await pay();
  await game.until(() => isLit(RedPointId.SIGN_RED), 'the second sign');
  game.tap(`SignView/第${today}天`);
  await game.closeRewards();
  expect(isLit(RedPointId.SIGN_RED)).toBe(false);

  await game.skip(DAY_MS);
  await game.until(() => isLit(RedPointId.SIGN_RED), 'the next day');
  expect(sign.currentDay).toBe(today + 1);

  sign.onSignInfo({ nowMonth: 2, nowDay: 28, signTimes: 0 });
  expect(sign.getMonthList().length).toBe(28); // 2026 is no leap year
});

test('each greeting has its turn; at the next login of the day only the daily gifts come back', async () => {
  await game.login({ stages: ['veteran', 'morning'] });
  const dismiss = async (greeting: string) => {
    await game.untilSeen(greeting);
    game.tap(`${greeting}/closeBtn`);
  };
  // The queue shows the newest greeting first.
  await game.tapWhenSeen('GuardActivityStateWin/jumpItem');
  await dismiss('GuardActivityStateWin');
  await dismiss('FirstGiftEnterWin');
  for (const hunt of ['MartialArtsGoodOrEvilToFaceWin', 'LotteryGrandToFaceWin']) {
    await game.tapWhenSeen(`${hunt}/silenceCheck`);
    await dismiss(hunt);
  }
  await game.untilSeen('LoopSignWin');
  expect(isLit(UiId.LOOP_SIGN)).toBe(true);
  await dismiss('LoopSignWin');
  await game.closeRewards();
  expect([LoopSignModule.ins.drawTimes, LoopSignModule.ins.checkLoginOpen()]).toEqual([4, false]);
  await game.tapWhenSeen('OneTimeOnlyMallPopWin/silenceCheck');
  await dismiss('OneTimeOnlyMallPopWin');

  await game.untilSeen('SevenGiftTips');
  game.tap('SevenGiftTips/第二天');
  await game.closeRewards();
  expect(isLit(UiId.DAY_SIGN_2)).toBe(false);
  await dismiss('SevenGiftTips');
  await dismiss('DailyChargeWin');

  await game.open(UiId.DAY_SIGN_2);
  await game.untilSeen('SevenGiftTips');

  resetGame();
  await game.enter();
  await dismiss('DailyChargeWin');
  await game.pass(1000);
  const greetings = ['FirstGiftEnterWin', 'LoopSignWin', 'OneTimeOnlyMallPopWin', 'SevenGiftTips', 'DailyChargeWin'];
  expect(greetings.filter((greeting) => game.sees(greeting))).toEqual([]);
});

test('the loop begins again only on the day after all seven were drawn', async () => {
  await game.login({ stages: ['veteran'] });
  const loop = LoopSignModule.ins;
  await game.skip(4 * DAY_MS);
  await game.open(UiId.LOOP_SIGN);
  game.tap('LoopSignWin/第七天');
  await game.closeRewards();
  expect(loop.info).toMatchObject({ signTimes: 8, drawTimes: 8, period: 3 });
  await game.skip(DAY_MS);
  await game.until(() => isLit(UiId.LOOP_SIGN), 'the first day');
  expect(loop.info).toMatchObject({ signTimes: 1, drawTimes: 0, period: 4 });
});

test.each([
  ['before', -30],
  ['after', 20],
])(
  'what is claimed milliseconds %s midnight was that of the day on which the server gave it',
  async (_, sinceMidnight) => {
    await game.login({ stages: ['veteran'] });
    const { player } = game;
    const now = () => player.world.now();
    await game.skip(nextHour(now(), 0) - now() + sinceMidnight - 2 * game.frameMs);
    // On a slow line the client's clock is as wrong as this.
    TimerMgr.upTime(now());
    SignModule.ins.getDayData(SignModule.ins.currentDay)?.sign();
    LoopSignModule.ins.drawReward();
    ActivityNetCmd.ins.drawItemReward(EIGHT_DAYS);
    await game.pass(2000);
    expect(SignModule.ins.info?.signDays).toEqual(player.stateOf(calendar).signDays);
    expect(LoopSignModule.ins.drawTimes).toBe(player.stateOf(loopSign).drawTimes);
    expect(openDaySign(UiId.DAY_SIGN_2)?.draws).toEqual(activityOf(player, daySign, EIGHT_DAYS).content.draws);
  },
);

test('a calendar that was asked for at midnight knows the new day before it is told', async () => {
  await game.login({ stages: ['veteran'] });
  await game.skip(DAY_MS);
  SignNetCmd.ins.getInfo();
  await game.untilAnswered();
  game.player.push(SystemModuleIdx.MODULE, SystemModuleIdx.PUSH_ZERO_HOUR, game.player.world.now());
  await game.untilAnswered();
  expect(SignModule.ins.currentDay).toBe(game.player.stateOf(calendar).nowDay);
});

test('the tabs of a box follow its activities, and a box opened from another leads back', async () => {
  await game.login({ stages: ['veteran'] });
  StorageBoxMgr.openBox('WELFARE_BOX', UiId.SELECT_SIGN);
  await game.untilSeen('SelectSignView');
  stopActivity(game.player, SELECT_SIGN);
  await game.until(() => game.sees('SignView') && !game.sees('tabBar/赠礼'), 'the tab to go');
  startActivity(game.player, SELECT_SIGN);
  await game.tapWhenSeen('tabBar/赠礼');
  await game.untilSeen('SelectSignView');

  StorageBoxMgr.openBox(UiId.SEVEN_DAY, UiId.SEVEN_DAY);
  await game.untilSeen('SevenDaysScene');
  game.tap('tabBar/closeBtn');
  await game.untilSeen('SelectSignView');
  stopActivity(game.player, SEVEN_DAY);
  game.tap('tabBar/closeBtn');
  await game.untilGone('StorageBoxWin');
});
