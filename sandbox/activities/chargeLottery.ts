import type { ActivityRecord } from '#features/activity/records';
import type { ChargeLotteryContent, ChargeLotteryResult } from '#features/chargeActivities/records';
import { hasId } from '#framework/tally';
import { ChargeLotteryConfigLO } from '#tables/chargeActivities/ChargeLotteryConfigLO';
import { ChargeLotteryRewardConfigLO } from '#tables/chargeActivities/ChargeLotteryRewardConfigLO';
import { pushProgress } from '../features/activity';
import { paidSince } from '../features/order';
import { activityType } from '../game/activityType';
import { anyOf } from '../game/anyOf';
import { refuse } from '../game/feature';

type Lottery = Required<ChargeLotteryContent>;

/** Every threshold that is reached gives a draw, as the client counts it too. */
function charge(id: number, content: Lottery, fen: number): void {
  content.accumulateMoney += fen;
  for (const threshold of ChargeLotteryRewardConfigLO.getMulti(['activityId'], [id])) {
    if (threshold.needMoney > content.accumulateMoney || hasId(content.timeDraws, threshold.id)) continue;
    content.timeDraws.push(threshold.id);
    content.times++;
  }
}

/** The thresholds whose own reward is earned and not taken. */
const rewardsDue = ({ id: activityId, content }: ActivityRecord<Lottery>) =>
  ChargeLotteryRewardConfigLO.getMulti(['activityId'], [activityId]).filter(
    ({ id, needMoney }) => needMoney <= content.accumulateMoney && !hasId(content.draws, id),
  );

/** Takes one of the draws, if there are any. The best prize comes last. */
function takeDraw({ id, content }: ActivityRecord<Lottery>) {
  const left = ChargeLotteryConfigLO.getMulti(['activityId'], [id]).filter(
    (prize) => !hasId(content.lotterySet, prize.id),
  );
  if (content.times < 1 || left.length === 0) return undefined;
  const others = left.filter(({ grand }) => !grand);
  const prize = anyOf(others.length > 0 ? others : left);
  content.times--;
  content.lotterySet.push(prize.id);
  return prize;
}

export default activityType<Lottery>({
  type: 'CHARGE_LOTTERY',
  runs: (_id, player) => ({ days: 14, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
  content: () => ({ accumulateMoney: 0, draws: [], times: 0, lotterySet: [], timeDraws: [] }),
  veteran({ id, startTime, content }, player) {
    charge(id, content, paidSince(startTime, player));
  },
  hears({ id, content }, { what, amount }, player) {
    if (what !== 'CHARGE') return;
    charge(id, content, amount);
    pushProgress(player, id, content.accumulateMoney);
  },
  unclaimed: (activity) => [
    ...rewardsDue(activity),
    ...Array.from({ length: activity.content.times }, () => takeDraw(activity) ?? {}),
  ],
  draw(activity, { itemId }, player) {
    const threshold = rewardsDue(activity).find(({ id }) => id === Number(itemId)) ?? refuse('没有达到领取条件');
    activity.content.draws.push(threshold.id);
    return { rewardResults: player.give(threshold.rewards) };
  },
  operate(activity, _args, player): ChargeLotteryResult {
    const { id, rewards } = takeDraw(activity) ?? refuse('没有抽奖次数');
    return { rewardResults: player.give(rewards), additional: id };
  },
});
