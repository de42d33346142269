import type { ActivityRecord } from '#features/activity/records';
import type { ThemeContent } from '#features/lottery/theme/records';
import { LotteryNewThemeAchievementConfigLO } from '#tables/lottery/LotteryNewThemeAchievementConfigLO';
import { countSince } from '../features/task';
import { activityType, type Run } from '../game/activityType';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { insights, themeGrandId } from '../tables/lotteryEvents/activities';

/** The activities of a theme begin and end together. */
export const themeRun = (_id: number, player: Player): Run => ({
  days: 10,
  daysAgo: player.stages.has('veteran') ? 2 : 0,
});

/** The achievements that the draws of this grand prize have earned and nobody has taken. */
const achievementsDue = ({ id, content: { info } }: ActivityRecord<Required<ThemeContent>>) =>
  LotteryNewThemeAchievementConfigLO.getMulti(['activityId', 'grandId'], [id, info.grandId ?? 0]).filter(
    ({ lotteryTimes }) => lotteryTimes <= info.lotteryTimes && !info.drawIds?.[lotteryTimes],
  );

export default activityType<Required<ThemeContent>>({
  type: 'LOTTERY_NEW_THEME',
  runs: themeRun,
  content: () => ({ info: { times: 0, lotteryTimes: 0, dailyFreeTimes: 0, dailyGoldLotteryTimes: 0 }, records: [] }),
  veteran({ content: { info } }, player) {
    Object.assign(info, { grandId: themeGrandId(0), select: true, times: 34, lotteryTimes: 34 });
    countSince(player, 'ACTIVITY_DAY_TASK', 'THEME_DRAW', info.lotteryTimes);
    player.give(insights(36));
  },
  newDay({ content: { info } }) {
    info.dailyFreeTimes = info.dailyGoldLotteryTimes = 0;
  },
  unclaimed: achievementsDue,
  draw(activity, _args, player) {
    const { info } = activity.content;
    const due = achievementsDue(activity);
    if (due.length === 0) refuse('没有可领取的奖励');
    for (const row of due) info.drawIds = { ...info.drawIds, [row.lotteryTimes]: row.id };
    return { rewardResults: due.flatMap(({ rewards }) => player.give(rewards)), additional: info };
  },
});
