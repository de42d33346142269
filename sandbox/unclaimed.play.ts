import { expect, test } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityTaskParser } from '#features/activity/tasks/ActivityTaskParser';
import { AccumulateChargeParser } from '#features/chargeActivities/accumulate/AccumulateChargeParser';
import { CrossArenaModule } from '#features/crossArena/CrossArenaModule';
import { GroupArenaModule } from '#features/groupArena/GroupArenaModule';
import { GroupFightingModule } from '#features/groupFighting/GroupFightingModule';
import { CorpsModule } from '#features/guild/CorpsModule';
import { AnsweringModule } from '#features/quiz/AnsweringModule';
import { AchievementState } from '#features/quiz/AnsweringState';
import { SeekWayModule } from '#features/seekWay/SeekWayModule';
import { AbattoirModule } from '#features/slaughterhouse/AbattoirModule';
import { TeamTowerModule } from '#features/teamTower/TeamTowerModule';
import { ItemWishParser } from '#features/themedEvents/gala/wine/ItemWishParser';
import { LotteryGrandParser } from '#features/themedEvents/loulan/hunt/LotteryGrandParser';
import { UiId } from '#framework/UiId';
import { TaskState } from '#main/tasks/TaskState';
import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { LimitGiftConfigLO } from '#tables/gifts/LimitGiftConfigLO';
import { AnsweringAchievementConfigLO } from '#tables/quiz/AnsweringAchievementConfigLO';
import { AbattoirTaskConfigLO } from '#tables/slaughterhouse/AbattoirTaskConfigLO';
import { game } from '#test/driver/GameDriver';
import activities from './features/activity';
import { expel } from './features/corps';
import secret from './features/corpsSecret';
import trial from './features/corpsTrial';
import { amountOf } from './features/item';
import mail from './features/mail';
import runeBoss from './features/runeBoss';
import seekWay from './features/seekWay';
import tasks from './features/task';
import vitality from './features/vitality';
import { amountsOf, merged, type Things } from './game/records';
import { DAY_MS, HOUR_MS, MINUTE_MS } from './game/WorldClock';
import { ownGuild } from './guild/ownGuild';
import { TOKENS } from './tables/activity/tokens';
import { WARRANT } from './tables/dailyCopies/copies';
import { firstStarId } from './tables/martialArts/martialArts';

const rewardsOf = (rows: readonly { rewards?: Things }[] = []) => rows.map(({ rewards }) => rewards);

/** What the client offers the player to take, by the title of the letter that brings it in the end. */
const OFFERS: Record<string, () => readonly Things[]> = {
  群英会宝箱: () => rewardsOf(GroupArenaModule.ins.boxes.due),
  英雄擂挑战奖励: () => CrossArenaModule.ins.achievements.due.map(({ prize }) => prize),
  修罗场奖励() {
    const { stages, tasks } = AbattoirModule.ins;
    const finished = AbattoirTaskConfigLO.getAll().filter(({ id }) => tasks?.getTaskState(id) === TaskState.FINISH);
    return rewardsOf([...stages.due, ...finished]);
  },
  问道积分奖励: () => rewardsOf(SeekWayModule.ins.scoreRewards.due),
  论剑台每日奖励() {
    const { winBoxes, attackBoxes } = GroupFightingModule.ins;
    return [...winBoxes.due, ...attackBoxes.due].map(({ rewardList }) => rewardList);
  },
  帮派活跃宝箱: () => rewardsOf(CorpsModule.ins.dayBoxes.due),
  江湖问答奖励: () =>
    rewardsOf(
      AnsweringAchievementConfigLO.getAll().filter(
        ({ id }) => AnsweringModule.ins.getAchState(id) === AchievementState.REACHED,
      ),
    ),
  连环坞奖励() {
    const { ins } = TeamTowerModule;
    return [
      ...[1, 2, 3].flatMap((difficulty) => rewardsOf(ins.achievements(difficulty).due)),
      ...[true, false].flatMap((isCaptain) => ins.tasks(isCaptain).due.map(({ rewardList }) => rewardList)),
      ...ins.serverRewards(ins.activityInfo.difficult).due.map(({ serviceRewards }) => serviceRewards),
    ];
  },
  满城花宴奖励() {
    const feast = ActivityModule.ins.getActivityByUiId(UiId.GALA_MAIN, ItemWishParser);
    return rewardsOf([...(feast?.own.due ?? []), ...(feast?.shared.due ?? [])]);
  },
  七日累充奖励() {
    const charges = ActivityModule.ins.getActivityByUiId('ACCUMULATE_CHARGE_WEEK', AccumulateChargeParser);
    return rewardsOf(charges?.accumlateNotFRewSortLos.filter(({ id }) => charges.isCanDraw(id)));
  },
  江湖新秀奖励() {
    const goals = ActivityModule.ins.getActivityByUiId(UiId.ACTIVITY_STAR, ActivityTaskParser);
    const rows = ActivityTaskRewardConfigLO.getMulti(['activityId'], [goals?.activityId ?? 0]);
    return rewardsOf(rows.filter(({ id }) => goals?.model.getTaskState(id) === TaskState.FINISH));
  },
  楼兰寻宝奖励() {
    const hunt = ActivityModule.ins.getActivityByUiId(UiId.LOULAN_LOTTERY_GRAND, LotteryGrandParser);
    return rewardsOf(hunt?.achLOs.filter((row) => hunt.isCanDrawAchReward(row)));
  },
};

const inWords = (things: readonly Things[]) =>
  merged(things.flatMap((each) => amountsOf(each)))
    .map(({ type, code, amount }) => `${type} ${code} ${amount}`)
    .sort();

/** Lets time pass. Whatever can no longer be taken then has come by mail, and nothing else has. */
async function skip(durationMs: number): Promise<string[]> {
  const { receives } = game.player.stateOf(mail);
  const known = receives.length;
  const offered = Object.entries(OFFERS).map(([title, offers]) => ({ title, offers, before: offers() }));
  await game.skip(durationMs);
  await game.untilAnswered();
  return offered.flatMap(({ title, offers, before }) => {
    const left = offers();
    const gone = before.filter((each) => !left.includes(each));
    const letters = receives.slice(known).filter((letter) => letter.title === title);
    const sent = letters.map(({ attachment }) => inWords([attachment as Things]));
    expect({ title, sent }).toEqual({ title, sent: gone.length > 0 ? [inWords(gone)] : [] });
    return letters.length > 0 ? title : [];
  });
}

test('what was earned and not taken comes by mail when its time is over, once', async () => {
  await game.login({ stages: ['veteran', 'quizOver'] });
  const paid = new Set<string>();
  await game.skip(14 * HOUR_MS - MINUTE_MS);
  for (let night = 0; night < 14; night++) {
    for (const step of [2 * MINUTE_MS, DAY_MS - 2 * MINUTE_MS]) for (const title of await skip(step)) paid.add(title);
  }
  expect([...paid].sort()).toEqual(Object.keys(OFFERS).sort());
  // The last day of a season is paid when the others are.
  const days = game.player.stateOf(mail).receives.filter(({ title }) => title === '群英会每日奖励');
  expect(new Set(days.map(({ createTime }) => new Date(createTime).getHours()))).toEqual(new Set([23]));
  // Items that only ended events have taken are gold by now, in letters too.
  const waiting = game.player.stateOf(mail).receives.flatMap(({ attachment }) => attachment ?? []);
  const useless = TOKENS.filter(
    ({ item }) => amountOf(game.player, item) + waiting.filter(({ code }) => code === item).length,
  );
  expect(useless).toEqual([]);
  expect(waiting).toContainEqual({ type: 'CURRENCY', code: 1, amount: 3600 });
});

test('what was paid for comes to players who forget it: draws, the next rounds, and each day of a card', async () => {
  await game.login({ stages: ['veteran'] });
  // Two rounds of the palace, and the first layers of the third.
  game.player.tell('SPEND_CURRENCY_1', 18_650);
  await game.skip(15 * DAY_MS);
  const { receives } = game.player.stateOf(mail);
  const lettersOf = (title: string) => receives.filter((letter) => letter.title === title);
  const [palace] = lettersOf('宝塔奖励');
  expect(palace?.attachment).toContainEqual({ type: 'MARTIAL_ARTS', code: firstStarId(22), amount: 2 });
  // The rewards of the charges alone are of four kinds.
  expect(lettersOf('扇底藏珍奖励')[0]?.attachment?.length).toBeGreaterThan(4);
  expect(lettersOf('月卡每日奖励')).toHaveLength(15);
});

test.each([
  { who: 'a newcomer', stages: [] },
  { who: 'a veteran', stages: ['veteran'] },
])('no sale offers $who a token that nothing takes any more', async ({ stages }) => {
  await game.login({ stages });
  const { held } = game.player.stateOf(activities);
  const endOf = (id: number) => held.get(id)?.record.endTime ?? 0;
  const sales = LimitGiftConfigLO.getAll().flatMap(({ activityId, rewards }) =>
    amountsOf(rewards).flatMap(({ code }) =>
      TOKENS.filter(({ item }) => item === code).map((token) => ({ activityId, ...token })),
    ),
  );
  expect(sales.length).toBeGreaterThan(0);
  expect(sales.filter(({ activityId, takenBy }) => endOf(activityId) > Math.max(...takenBy.map(endOf)))).toEqual([]);
});

test('a player who is thrown out of a guild is paid for what was done there, once', async () => {
  await game.login({ stages: ['veteran', 'guildMember'] });
  const { receives } = game.player.stateOf(mail);
  const known = receives.length;
  expel(ownGuild(game.player), game.player.id);
  const paid = receives.slice(known).map(({ title }) => title);
  expect(paid.sort()).toEqual(['帮派活跃宝箱', '押镖战功奖励', '押镖酬劳', '秘境宝箱']);
  await game.skip(12 * DAY_MS);
  expect(receives.slice(known + paid.length).filter(({ title = '' }) => paid.includes(title))).toEqual([]);
});

test('attempts that were bought for a day and not used are paid back when it ends', async () => {
  await game.login({ stages: ['veteran'] });
  const { player } = game;
  // Of two bought attempts, one is left, then both, then the dearer one, then none; of five, three are left.
  Object.assign(player.stateOf(secret), { buyTimes: 2, attackTimes: 6 });
  Object.assign(player.stateOf(runeBoss), { dailyBuyTimes: 2, dailyAttackTimes: 1 });
  Object.assign(player.stateOf(trial), { beAssistanceTimes: 1, buyChallengeTimes: 2, challengeTimes: 5 });
  Object.assign(player.stateOf(seekWay), { dailyBuyAttackTimes: 1, dailyAttackTimes: 99 });
  const warrants = player.stateOf(vitality).vitalityInfos.find(({ id }) => id === WARRANT);
  Object.assign(warrants ?? {}, { dailyBuyTimes: 5, value: 3 });
  await game.skip(DAY_MS);
  const letters = player.stateOf(mail).receives.filter(({ title }) => title === '挑战次数退还');
  expect(letters.map(({ attachment }) => attachment?.[0]?.amount).sort()).toEqual([100, 100, 50, 90]);
});

test('days on which the player stayed away earn nothing', async () => {
  await game.login({ stages: ['veteran'] });
  const { world } = game.player;
  const letters = () => game.player.stateOf(mail).receives.filter(({ title }) => title === '每日任务奖励');
  world.cutLines();
  await game.sleep(3 * DAY_MS);
  await game.until(() => game.player.line?.isInGame === true, 'the player to be back');
  expect(letters()).toHaveLength(1);
  expect(game.player.stateOf(tasks).totals['LOGIN']).toBe(2);
  await game.skip(DAY_MS);
  expect(letters()).toHaveLength(2);
});

test('the tasks of functions that are still to open pay nothing at midnight', async () => {
  await game.login();
  game.player.give('1_0_90000');
  await game.skip(DAY_MS);
  const letter = game.player.stateOf(mail).receives.find(({ title }) => title === '每日任务奖励');
  // The login of the day, and the first chest of its score.
  expect(letter?.attachment?.map(({ type }) => type)).toEqual(['CURRENCY', 'ITEM', 'CURRENCY']);
});
