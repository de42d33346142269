import type { ActivityRecord } from '#features/activity/records';
import type { AccumulatedContent, Drawn } from '#features/chargeActivities/records';
import { AccumulateChargeConfigLO } from '#tables/chargeActivities/AccumulateChargeConfigLO';
import { pushProgress } from '../features/activity';
import { paidSince } from '../features/order';
import { activityType, type Run } from '../game/activityType';
import { refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import type { Player } from '../game/Player';
import { FESTIVAL_CHARGE, WEEK_CHARGE } from '../tables/chargeActivities/activities';
import { LOULAN_CHARGE } from '../tables/loulan/activities';
import { themeRun } from './themeLotteryActivity';

/** A charge activity in the box of an event ends with it, or the box would stay open for that alone. */
function runOf(id: number, player: Player): Run {
  if (id === FESTIVAL_CHARGE) return themeRun(id, player);
  return { days: id === WEEK_CHARGE ? 7 : 14, repeats: id !== LOULAN_CHARGE };
}

/** The tiers that are reached and not claimed. */
const tiersDue = ({ id: activityId, content }: ActivityRecord<Required<AccumulatedContent>>) =>
  AccumulateChargeConfigLO.getMulti(['activityId'], [activityId]).filter(
    ({ id, needMoney }) => needMoney <= content.accumulateMoney && !content.draws.includes(id),
  );

export default activityType<Required<AccumulatedContent>>({
  type: 'ACCUMULATE_CHARGE',
  runs: runOf,
  content: () => ({ accumulateMoney: 0, draws: [] }),
  veteran({ startTime, content }, player) {
    content.accumulateMoney = paidSince(startTime, player);
  },
  hears({ id, content }, { what, amount }, player) {
    if (what !== 'CHARGE') return;
    content.accumulateMoney += amount;
    pushProgress(player, id, content.accumulateMoney);
  },
  // The free reward of the day isn't sent by mail: only players who log in get it.
  unclaimed: (activity) => tiersDue(activity).filter(({ needMoney }) => needMoney > 0),
  draw(activity, { itemId }, player): Drawn {
    const tiers = tiersDue(activity).filter(({ id }) => id === Number(itemId ?? id));
    if (tiers.length === 0) refuse('暂无可领取的奖励');
    activity.content.draws.push(...tiers.map(({ id }) => id));
    const rewards = tiers.map((tier) => tier.rewards);
    return { rewardResults: giveAll(player, rewards) };
  },
  newDay({ content }) {
    content.draws = content.draws.filter((id) => AccumulateChargeConfigLO.get(id)?.needMoney);
  },
});
