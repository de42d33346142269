import type { ActivityRecord } from '#features/activity/records';
import type { Drawn, WelfareContent } from '#features/chargeActivities/records';
import { daysSince } from '#framework/time/midnights';
import { WelfareChargeConfigLO } from '#tables/chargeActivities/WelfareChargeConfigLO';
import { dayOf, pushProgress } from '../features/activity';
import { paidSince } from '../features/order';
import { activityType } from '../game/activityType';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf } from '../game/records';

/** The tiers that are reached and not drawn today. Each pays for all days since it was drawn last. */
function tiersDue(activity: ActivityRecord<Required<WelfareContent>>, player: Player) {
  const { id: activityId, endTime, content } = activity;
  const { accumulateMoney, draws, drawRecords } = content;
  return WelfareChargeConfigLO.getMulti(['activityId'], [activityId])
    .filter(({ id, needMoney }) => needMoney <= accumulateMoney && !draws.includes(id))
    .map(({ id, rewards }) => {
      const lastDraw = drawRecords[id];
      const days = lastDraw ? daysSince(lastDraw, Math.min(player.world.now(), endTime - 1)) : dayOf(activity, player);
      return { id, rewards: amountsOf(rewards, days) };
    });
}

export default activityType<Required<WelfareContent>>({
  type: 'WELFARE_CHARGE',
  runs: (_id, player) => ({ days: 30, daysAgo: player.stages.has('veteran') ? 4 : 0, repeats: true }),
  content: () => ({ accumulateMoney: 0, draws: [], drawRecords: {} }),
  veteran({ id, startTime, content }, player) {
    const first = id * 100 + 1;
    content.accumulateMoney = paidSince(startTime, player);
    Object.assign(content, { draws: [first], drawRecords: { [first]: player.world.now() } });
  },
  hears({ id, content }, { what, amount }, player) {
    if (what !== 'CHARGE') return;
    content.accumulateMoney += amount;
    pushProgress(player, id, content.accumulateMoney);
  },
  unclaimed: tiersDue,
  draw(activity, { itemId }, player): Drawn {
    const { content } = activity;
    const { id, rewards } =
      tiersDue(activity, player).find((tier) => tier.id === Number(itemId)) ?? refuse('暂无可领取的奖励');
    content.draws.push(id);
    content.drawRecords[id] = player.world.now();
    return { rewardResults: player.give(rewards) };
  },
  newDay({ content }) {
    content.draws = [];
  },
});
