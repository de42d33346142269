import { expect, test, vi } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { UiId } from '#framework/UiId';
import themeLottery from '#sandbox/activities/themeLotteryActivity';
import themeTrial from '#sandbox/activities/themeTrial';
import { monsterFighter } from '#sandbox/battles/heroFighter';
import { activityOf, startActivity, stopActivity } from '#sandbox/features/activity';
import mail from '#sandbox/features/mail';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { withoutEmpties } from '#sandbox/game/withoutEmpties';
import { THEME_LOTTERY, THEME_TRIAL, TRIAL_BOSS } from '#sandbox/tables/lotteryEvents/activities';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { cardsStand } from '#test/driver/cardsStand';
import { finishBattle } from '#test/driver/finishBattle';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { pay } from '#test/driver/pay';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { LotteryNewThemeModule } from './LotteryNewThemeModule';
import { LotteryNewThemeParser } from './LotteryNewThemeParser';
import { ThemeTrialParser } from './trial/ThemeTrialParser';
import { damageText } from './trial/trialTexts';

const kept = () => activityOf(game.player, themeLottery, THEME_LOTTERY).content.info;
const ONE = 'HeroLotteryOneEffectScene';
const TEN = 'HeroLotteryTenEffectScene';

const draw = (times: number) => LotteryNewThemeModule.ins.lottery(UiId.THEME_LOTTERY_MAIN, times);

/** Closes the results, and the celebrations of great arts among them. */
async function closeResults(): Promise<void> {
  await game.untilSeen('RewardListScene');
  while (game.sees('RewardListScene') || game.sees('MartialArtsGetJueXueScene')) {
    await game.pass(600);
    game.tapAt({ x: 360, y: 1200 });
    await game.pass(400);
  }
}

test('draws are free, then for gold, then for items, and a second tap pays nothing', async () => {
  await openAsVeteran(UiId.THEME_LOTTERY_MAIN);
  expect(game.text('oneBtn/captionTF')).toBe('免费');
  draw(1);
  draw(1);
  await cardsStand(ONE);
  await tapAndWait(`${ONE}/backBtn`);
  expect(kept()).toMatchObject({ lotteryTimes: 35, dailyFreeTimes: 1, dailyGoldLotteryTimes: 0 });

  game.tap('tenBtn/drawBtn');
  await cardsStand(TEN);
  for (const price of ['/2000', '/10']) {
    expect(game.text(`${TEN}/lotteryBtn/totalLabel`)).toBe(price);
    await tapAndWait(`${TEN}/lotteryBtn`);
    await cardsStand(TEN);
  }
  await tapAndWait(`${TEN}/backBtn`);
  expect(kept()).toMatchObject({ lotteryTimes: 65, dailyGoldLotteryTimes: 20 });
  expect(ActivityModule.ins.getActivityVoById(THEME_LOTTERY, LotteryNewThemeParser)?.content.records).toEqual(
    withoutEmpties(activityOf(game.player, themeLottery, THEME_LOTTERY).content.records),
  );

  game.tap('achBar/prizeCell#1');
  await closeResults();
  expect(isLit(UiId.THEME_LOTTERY_MAIN)).toBe(false);
  await game.skip(DAY_MS);
  await game.until(() => game.text('oneBtn/captionTF') === '免费', 'the free draw of the next day');
});

test('another grand prize is not dropped while a draw is on its way', async () => {
  await openAsVeteran(UiId.THEME_LOTTERY_MAIN);
  const before = kept().grandId;
  await tapAndWait('chargeBtn', 'GrandChoiceItem#2');
  draw(1);
  game.tap('GrandChoiceWin/确定');
  await cardsStand(ONE);
  await tapAndWait(`${ONE}/backBtn`, 'GrandChoiceWin/确定');
  expect([game.sees('GrandChoiceWin'), kept().grandId === before]).toEqual([false, false]);
});

test('a result is shown though its theme has ended, and the next theme wants its own grand prize', async () => {
  await openAsVeteran(UiId.THEME_LOTTERY_MAIN);
  const toast = vi.spyOn(App.tips, 'toast');
  draw(1);
  ActivityModule.ins.removeActivity(ActivityModule.ins.getActivityVoById(THEME_LOTTERY));
  await cardsStand(ONE);
  expect(toast).toHaveBeenCalledWith('活动未开启');

  stopActivity(game.player, THEME_LOTTERY);
  startActivity(game.player, THEME_LOTTERY);
  await game.pass(500);
  draw(1);
  expect(toast).toHaveBeenLastCalledWith('请先选择大奖');
  await tapAndWait(`${ONE}/backBtn`, 'tabBar/参悟', 'chargeBtn');
  expect(game.sees('GrandChoiceWin')).toBe(true);
  stopActivity(game.player, THEME_LOTTERY);
  await game.untilGone('GrandChoiceWin');
});

test('a trial raises the best damage of the day, whose rewards are taken at once; the theme ends as a whole', async () => {
  await openAsVeteran(UiId.THEME_TRIAL);
  const trial = ActivityModule.ins.getActivityVoById(THEME_TRIAL, ThemeTrialParser);
  trial?.zeroUpdate();
  const judged = vi.spyOn(themeTrial.battles ?? {}, 'THEME_TRIAL');
  await tapAndWait('challengeBtn');
  await game.pass(6000);
  await tapAndWait('RoundBattleUIRoom/skipBtn');
  await tapAndWait('FigureResultWin/timeTF');
  const [boss] = judged.mock.lastCall?.[1].upload.defenderUploadVo?.unitUploadVos ?? [];
  const lostHp = Number(monsterFighter(TRIAL_BOSS).units[0].values?.HP) - Number(boss?.curHp);
  expect(trial?.dailyMaxDamage).toBeGreaterThanOrEqual(lostHp);
  expect(isLit(UiId.THEME_TRIAL)).toBe(true);
  await tapAndWait('proBar/prizeCell#1');
  await closeResults();
  expect(isLit(UiId.THEME_TRIAL)).toBe(false);

  const tips = recordTips();
  await game.skip(8 * DAY_MS);
  expect(tips.toasts).toContain('活动已结束');
  expect(game.player.stateOf(mail).receives.map(({ title }) => title)).toContain('魔头试炼放榜');
  const isOpen = (uiId: string) => ActivityModule.ins.checkActivityOpen(uiId);
  expect(UiSettingLO.get('THEME_BOX')?.storageBoxData?.filter(isOpen)).toEqual([]);
});

test('a record whose result is looked at over midnight stays one, and counts for the day before', async () => {
  await openAsVeteran(UiId.THEME_TRIAL);
  const trial = ActivityModule.ins.getActivityVoById(THEME_TRIAL, ThemeTrialParser);
  Object.assign(trial?.content ?? {}, { historyMaxDamage: 0 });
  await tapAndWait('challengeBtn');
  await game.pass(6000);
  game.tap('RoundBattleUIRoom/skipBtn');
  await game.untilSeen('FigureResultWin');
  await game.skip(14 * HOUR_MS);
  await finishBattle();
  expect([trial?.dailyMaxDamage, trial?.historyMaxDamage]).toEqual([0, expect.toSatisfy((damage) => damage > 0)]);
});

test('a trial in the background comes back, and no other begins', async () => {
  await openAsVeteran(UiId.THEME_TRIAL);
  const tips = recordTips();
  await tapAndWait('challengeBtn', 'backOutBtn', 'challengeBtn');
  expect([game.sees('RoundBattleUIRoom'), tips.toasts]).toEqual([true, []]);
});

test.each([
  [9999, '9999'],
  [19_999, '1.9万'],
  [20_000, '2万'],
  [123_456_789, '1.2亿'],
])('a damage of %d reads %s', (damage, text) => {
  expect(damageText(damage)).toBe(text);
});

test('the up-star gift sells nothing before the lock, and then what the stars allow', async () => {
  await openAsVeteran(UiId.THEME_LOTTERY_MAIN);
  const toast = vi.spyOn(App.tips, 'toast');
  await tapAndWait('tabBar/升星');
  await tapAndWait('sureBtn#1');
  expect(toast).toHaveBeenLastCalledWith('请先锁定奖励');
  await tapAndWait('changeBtn', 'artList/惊鸿剑舞', '确定');
  const { loginCount } = ModuleMgr.ins;
  game.player.line?.cut();
  await game.until(() => ModuleMgr.ins.loginCount > loginCount, 'the new line');
  await game.pass(500);
  await tapAndWait('suoBtn');
  expect(game.text('choiceBox/nameTF')).toBe('惊鸿剑舞');

  await tapAndWait('freeRewItem#1');
  await closeResults();
  expect(isLit(UiId.THEME_FUND_GIFT)).toBe(false);
  await tapAndWait('sureBtn#1');
  await closeResults();
  expect(game.text('limitTF#1')).toBe('限购：1次');
  game.tap('sureBtn#2');
  await pay();
  await closeResults();
  expect(game.sees('soldOutImg')).toBe(true);
});

test('day tasks open on today, keep later days shut, and are claimed', async () => {
  await openAsVeteran(UiId.THEME_TASK);
  const toast = vi.spyOn(App.tips, 'toast');
  await tapAndWait('第5天');
  expect(toast).toHaveBeenLastCalledWith('2天后开起');
  expect(game.text('taskTF#1')).toBe('累计登录3天');
  for (const _done of ['login', 'draws']) {
    await tapAndWait('taskList/领取');
    await closeResults();
  }
  expect(game.sees('taskList/领取')).toBe(false);
  await tapAndWait('前往#2');
  await game.untilSeen('ThemeLotteryTrialView');
});
