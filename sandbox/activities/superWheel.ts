import type { ActivityRecord } from '#features/activity/records';
import type { OpenedBoxes, SuperWheelContent } from '#features/wheels/records';
import { hasId, withIds } from '#framework/tally';
import { LuckLotteryBaseConfigLO } from '#tables/smallEvents/LuckLotteryBaseConfigLO';
import { LuckLotteryRewardConfigLO } from '#tables/smallEvents/LuckLotteryRewardConfigLO';
import { LuckLotteryTimeRewardConfigLO } from '#tables/smallEvents/LuckLotteryTimeRewardConfigLO';
import { activityType } from '../game/activityType';
import { anyByWeight } from '../game/anyOf';
import { refuse } from '../game/feature';
import { JADE } from '../tables/gifts/activities';

/** Each other prize comes this many times as often as the big one. */
const SMALL_WEIGHT = 2.7;

interface Wheel extends SuperWheelContent {
  drawnToday: number;
}

/** The boxes that the draws have opened and nobody has taken. */
const boxesDue = ({ id, content }: ActivityRecord<Wheel>) =>
  LuckLotteryTimeRewardConfigLO.getMulti(['activityId'], [id]).filter(
    (box) => box.times <= (content.lotteryNum ?? 0) && !hasId(content.drawSet, box.id),
  );

export default activityType<Wheel>({
  type: 'LUCK_LOTTERY',
  runs: () => ({ days: 7, repeats: true }),
  content: (id) => ({ freeNum: LuckLotteryBaseConfigLO.get(id)?.freeTimes ?? 0, drawnToday: 0 }),
  sent: ({ content: { drawnToday: _drawnToday, ...content } }) => content,
  veteran({ content }, player) {
    content.lotteryNum = 7;
    player.give(`2_${JADE}_260`);
  },
  newDay({ id, content }) {
    content.freeNum = LuckLotteryBaseConfigLO.get(id)?.freeTimes ?? 0;
    content.drawnToday = 0;
  },
  buy({ id, content }, { times, otherParams }, player) {
    const count = times ?? 1;
    const isFree = otherParams === 'true';
    if (isFree && !content.freeNum) refuse('免费次数已用完');
    const { lotteryCost, lotteryTimes = 0 } = LuckLotteryBaseConfigLO.get(id) ?? {};
    if (count > lotteryTimes - content.drawnToday - (content.freeNum ?? 0)) refuse('今日剩余抽奖次数不足');
    const costs = isFree ? [] : player.take(lotteryCost, count);
    const slots = LuckLotteryRewardConfigLO.getMulti(['activityId'], [id]);
    const hits = Array.from({ length: count }, () => anyByWeight(slots, ({ big }) => (big ? 1 : SMALL_WEIGHT)));
    if (isFree) content.freeNum = (content.freeNum ?? 0) - 1;
    content.lotteryNum = (content.lotteryNum ?? 0) + count;
    content.drawnToday += count;
    player.tell('SUPER_WHEEL_DRAW', count);
    return { costs, rewards: hits.flatMap(({ rewards }) => player.give(rewards)), addition: hits.map((hit) => hit.id) };
  },
  unclaimed: boxesDue,
  draw(activity, _args, player): OpenedBoxes {
    const { content } = activity;
    const ready = boxesDue(activity);
    const additional = ready.map((each) => each.id);
    content.drawSet = withIds(content.drawSet, ...additional);
    return { rewardResults: ready.flatMap(({ rewards }) => player.give(rewards)), additional };
  },
});
