import type { AccumulatedContent, Drawn } from '#features/chargeActivities/records';
import { AccumulateChargeConfigLO } from '#tables/chargeActivities/AccumulateChargeConfigLO';
import { activityType } from '../game/activityType';
import { refuse } from '../game/feature';
import { giveAll } from '../game/giveAll';
import { WEEK_CHARGE } from '../tables/chargeActivities/activities';
import { pushProgress } from './activity';

export default activityType<Required<AccumulatedContent>>({
  type: 'ACCUMULATE_CHARGE',
  runs: (id) => ({ days: id === WEEK_CHARGE ? 7 : 14, repeats: true }),
  content: () => ({ accumulateMoney: 0, draws: [] }),
  veteran({ content }) {
    content.accumulateMoney = 1800;
  },
  hears({ id, content }, { what, amount }, player) {
    if (what !== 'CHARGE') return;
    content.accumulateMoney += amount;
    pushProgress(player, id, content.accumulateMoney);
  },
  draw({ id: activityId, content }, { itemId }, player): Drawn {
    const tiers = AccumulateChargeConfigLO.getMulti(['activityId'], [activityId])
      .filter(({ id }) => id === Number(itemId ?? id))
      .filter(({ id, needMoney }) => needMoney <= content.accumulateMoney && !content.draws.includes(id));
    if (tiers.length === 0) refuse('暂无可领取的奖励');
    content.draws.push(...tiers.map(({ id }) => id));
    const rewards = tiers.map((tier) => tier.rewards);
    return { rewardResults: giveAll(player, rewards) };
  },
  newDay({ content }) {
    content.draws = content.draws.filter((id) => AccumulateChargeConfigLO.get(id)?.needMoney);
  },
});
