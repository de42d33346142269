import { goodOrEvilSilenced, LOULAN_SILENCED } from '#features/themedEvents/loulan/hunt/huntSilencedKey';
import type { HuntContent, HuntRecord } from '#features/themedEvents/loulan/hunt/records';
import { hasId, withIds } from '#framework/tally';
import { LotteryGrandAchievementConfigLO } from '#tables/loulan/LotteryGrandAchievementConfigLO';
import { CAST } from '../cast/cast';
import { activityType } from '../game/activityType';
import { refuse } from '../game/feature';
import { bells, grandIdOf, LOULAN_HUNT } from '../tables/loulan/activities';
import { markGreeted } from './clientData';

/** What others have found, the newest first. */
const FOUND: readonly [type: string, code: number, amount: number][] = [
  ['ITEM', 1302, 1],
  ['ITEM', 1401, 2],
  ['CURRENCY', 1, 200],
  ['ITEM', 1105, 3],
  ['ITEM', 1003, 1],
  ['ITEM', 1402, 2],
];

const castRecords = (): HuntRecord[] =>
  FOUND.map(([rewardType, code, amount], index) => ({
    name: CAST[index * 3]?.name ?? '',
    rewardType,
    code,
    amount,
  }));

export default activityType<Required<HuntContent>>({
  type: 'LOTTERY_GRAND',
  runs: (_id, player) => ({ days: 14, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
  content: () => ({
    info: { times: 0, lotteryTimes: 0, dailyFreeTimes: 0, dailyGoldLotteryTimes: 0 },
    records: castRecords(),
  }),
  veteran({ id, content: { info } }, player) {
    markGreeted(player, LOULAN_SILENCED);
    markGreeted(player, goodOrEvilSilenced(id));
    if (id !== LOULAN_HUNT) return;
    Object.assign(info, { grandId: grandIdOf(id, 0), select: true, times: 42, lotteryTimes: 42 });
    player.give(bells(36));
  },
  newDay({ content: { info } }) {
    info.dailyFreeTimes = info.dailyGoldLotteryTimes = 0;
  },
  draw({ id, content: { info } }, _args, player) {
    const due = LotteryGrandAchievementConfigLO.getMulti(['activityId'], [id]).filter(
      (row) => row.lotteryTimes <= info.lotteryTimes && !hasId(info.drawIds, row.id),
    );
    if (due.length === 0) refuse('没有可领取的奖励');
    const additional = due.map((row) => row.id);
    info.drawIds = withIds(info.drawIds, ...additional);
    return { rewardResults: due.flatMap(({ rewards }) => player.give(rewards)), additional };
  },
});
