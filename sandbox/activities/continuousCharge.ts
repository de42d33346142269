import type { ActivityRecord } from '#features/activity/records';
import type { ContinuousChargeContent, Drawn } from '#features/chargeActivities/records';
import { counted } from '#framework/tally';
import { ContinuousChargeBaseConfigLO } from '#tables/chargeActivities/ContinuousChargeBaseConfigLO';
import { ContinuousChargeConfigLO } from '#tables/chargeActivities/ContinuousChargeConfigLO';
import { pushProgress } from '../features/activity';
import { paidSince, paymentsSince } from '../features/order';
import { activityType } from '../game/activityType';
import { refuse } from '../game/feature';
import { DAY_AMOUNTS } from '../tables/chargeActivities/activities';

interface Charges {
  info: Required<NonNullable<ContinuousChargeContent['info']>>;
}

/** The goals that are reached and not claimed. */
function goalsDue({ id: activityId, content: { info } }: ActivityRecord<Charges>) {
  const base = ContinuousChargeBaseConfigLO.getMultiOne(['activityId'], [activityId]);
  return ContinuousChargeConfigLO.getMulti(['baseId'], [base?.id ?? 0]).filter(
    ({ id, day, needMoney }) => (info.moneyTimes[needMoney] ?? 0) >= day && !info.draws.includes(id),
  );
}

export default activityType<Charges>({
  type: 'CONTINUOUS_CHARGE',
  runs: (_id, player) => ({ days: 10, daysAgo: player.stages.has('veteran') ? 2 : 0, repeats: true }),
  content: () => ({ info: { money: 0, moneyTimes: {}, draws: [] } }),
  veteran({ id, startTime, content: { info } }, player) {
    info.money = paidSince(player.world.now(), player);
    const days = paymentsSince(startTime, player);
    for (const money of DAY_AMOUNTS) info.moneyTimes[money] = days.filter((fen) => fen >= money).length;
    info.draws.push(id * 100 + 1);
  },
  hears({ id, content: { info } }, { what, amount }, player) {
    if (what !== 'CHARGE') return;
    const passed = DAY_AMOUNTS.filter((money) => info.money < money && money <= info.money + amount);
    for (const money of passed) info.moneyTimes = counted(info.moneyTimes, money, 1);
    info.money += amount;
    pushProgress(player, id, info.moneyTimes);
  },
  unclaimed: goalsDue,
  draw(activity, { itemId }, player): Drawn {
    const goal = goalsDue(activity).find(({ id }) => id === Number(itemId)) ?? refuse('暂无可领取的奖励');
    activity.content.info.draws.push(goal.id);
    return { rewardResults: player.give(goal.rewards) };
  },
  newDay({ content }) {
    content.info.money = 0;
  },
});
