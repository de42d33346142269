import { expect, test } from 'vitest';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { BagModule } from '#model/bag/BagModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { startActivity, stopActivity } from '#sandbox/features/activity';
import { jumpToRealm } from '#sandbox/features/boundary';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { ACTIVITY_STAR } from '#sandbox/tables/activity/starTasks';
import { MID_AUTUMN } from '#sandbox/tables/midAutumn/activities';
import { TOKEN } from '#sandbox/tables/universePlate/activities';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { reachLevel } from '#test/driver/onServer';
import { isLit } from '#test/isLit';
import { ActivityModule } from './ActivityModule';
import { ActivityNetCmd } from './ActivityNetCmd';

test('star tasks are claimed one by one, and count again in the next run', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.ACTIVITY_STAR);
  for (const _task of [1, 2, 3]) {
    expect(isLit(UiId.ACTIVITY_STAR)).toBe(true);
    game.tap('ActivityStarWin/TaskRow#1/领取');
    await game.closeRewards();
  }
  expect(isLit(UiId.ACTIVITY_STAR)).toBe(false);

  stopActivity(game.player, ACTIVITY_STAR);
  await game.untilGone('TaskRow');
  startActivity(game.player, ACTIVITY_STAR);
  await game.until(() => ActivityModule.ins.checkActivityOpen(UiId.ACTIVITY_STAR), 'the next run');
  game.player.tell('OPEN_BOX', 3);
  await game.until(() => isLit(UiId.ACTIVITY_STAR) && game.sees('TaskRow#1/领取'), 'a finished task');

  game.tap('TaskRow#2/前往');
  await game.untilGone('ActivityStarWin');
});

test('a draw that is refused, or asked for twice, settles with nothing', async () => {
  await game.login();
  const draws = [1, 2].map(() => ActivityNetCmd.ins.asyncLottery(ACTIVITY_STAR));
  await game.pass(500);
  expect(await Promise.all(draws)).toEqual([null, null]);
});

test('a box closes with its last tab', async () => {
  await game.login({ stages: ['veteran'] });
  StorageBoxMgr.openBox(UiId.SUMMER, UiId.SUMMER_GIFT);
  await game.untilSeen('LimitPackageGiftView');
  const tabs = StorageBoxMgr.ins.getOpenBox(UiId.SUMMER);
  for (const { activityId } of tabs.flatMap(({ uiid }) => ActivityModule.ins.getActivitiesByClientType(uiid))) {
    await game.pass(500);
    expect(game.sees('StorageBoxWin')).toBe(true);
    stopActivity(game.player, activityId);
  }
  await game.untilGone('StorageBoxWin');
});

test('a tap meant for an activity that has just ended presses nothing in the next tab', async () => {
  await game.login({ stages: ['veteran'] });
  const tokens = () => BagModule.ins.getItemByBaseID(TOKEN)?.amount;
  const before = tokens();
  await game.open(UiId.UNIVERSE_PLATE_FUND);
  await game.untilSeen('StorageBoxWin/一键领取');
  const claim = middleOnScreen(game.node('StorageBoxWin/一键领取'));
  const { activityId = 0 } = ActivityModule.ins.getActivityByUiId(UiId.UNIVERSE_PLATE_FUND) ?? {};
  stopActivity(game.player, activityId);
  await game.untilSeen('StorageBoxWin/转动一次');
  game.tapAt(claim);
  await game.pass(1000);
  expect(tokens()).toBe(before);
});

test('closed activities light no drawer’s red point, and a new level lights those it opens at once', async () => {
  await game.login();
  await game.skip(DAY_MS);
  expect([RedPointId.MAIN_SIDE_LEFT, RedPointId.MAIN_SIDE_RIGHT].filter(isLit)).toEqual([]);
  const waiting = [UiId.DAY_SIGN_2, UiId.SUPER_VALUE, UiId.PERIOD_GIFT_DAILY, 'GROWTH_GIFT'];
  const lit = () => waiting.filter((key) => isLit(key));
  expect(lit()).toEqual([]);

  reachLevel(29);
  await game.pass(500);
  expect(lit()).toEqual(waiting);
});

test('a condition on the day of an activity is met when that day begins', async () => {
  await game.login({ stages: ['veteran'] });
  const today = ActivityModule.ins.getActivityVoById(ACTIVITY_STAR)?.getOpenDay() ?? 0;
  const tomorrow = { type: 'ACTIVITY_DAY', content: `${ACTIVITY_STAR},${today + 1}` };
  expect(ConditionMgr.checkOneExpressCondition(tomorrow)).toBe(false);
  await game.skip(DAY_MS);
  expect(ConditionMgr.checkOneExpressCondition(tomorrow)).toBe(true);
});

const left = () => ActivityModule.ins.getActivityVoById(MID_AUTUMN)?.reminTime ?? 0;

test('an activity that a realm opens begins with it', async () => {
  await game.login();
  await game.skip(6 * DAY_MS);
  expect(left()).toBeLessThan(DAY_MS);
  jumpToRealm(game.player, 9);
  await game.until(() => left() > 6 * DAY_MS, 'the new run');
});

test('an activity that runs again has the whole time of its new run', async () => {
  await game.login({ stages: ['veteran'] });
  expect(left()).toBeLessThan(5 * DAY_MS);
  await game.skip(5 * DAY_MS);
  await game.until(() => left() > 6 * DAY_MS, 'the next run');
});
