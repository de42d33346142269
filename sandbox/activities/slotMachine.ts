import type { ActivityRecord } from '#features/activity/records';
import type { SlotMachineContent } from '#features/slotMachine/records';
import { hasId, withIds } from '#framework/tally';
import { TigerAchievementConfigLO } from '#tables/smallEvents/TigerAchievementConfigLO';
import { TigerActivityConfigLO } from '#tables/smallEvents/TigerActivityConfigLO';
import { TigerConfigLO } from '#tables/smallEvents/TigerConfigLO';
import { activityType } from '../game/activityType';
import { anyOf } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';

/** The boxes that the draws have earned and nobody has opened. */
const boxesDue = ({ id: activityId, content }: ActivityRecord<SlotMachineContent>) =>
  TigerAchievementConfigLO.getMulti(['activityId'], [activityId]).filter(
    ({ id, times }) => times <= (content.totalTimes ?? 0) && !hasId(content.drawIds, id),
  );

export default activityType<SlotMachineContent>({
  type: 'TIGER_MACHINE',
  content: () => ({}),
  veteran({ content }) {
    content.totalTimes = 3;
  },
  newDay({ content }) {
    content.dailyFreeTimes = 0;
  },
  lottery({ id, content }, { free }, player) {
    const machine = TigerActivityConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);
    const used = content.dailyFreeTimes ?? 0;
    if (free && used >= machine.dailyFreeTimes) refuse('免费次数已用完');
    const costs = free ? [] : player.take(machine.costItems);
    if (free) content.dailyFreeTimes = used + 1;
    content.totalTimes = (content.totalTimes ?? 0) + 1;
    return { costs, rewards: player.give(anyOf(TigerConfigLO.getMulti(['activityId'], [id])).rewards) };
  },
  unclaimed: boxesDue,
  draw(activity, { itemId }, player) {
    const { content } = activity;
    const box = boxesDue(activity).find(({ id }) => id === Number(itemId)) ?? refuse('暂无可领取奖励');
    content.drawIds = withIds(content.drawIds, box.id);
    return { rewardResults: player.give(box.rewards) };
  },
});
