import type { ContinuousChargeContent, Drawn } from '#features/chargeActivities/records';
import { counted } from '#framework/tally';
import { ContinuousChargeConfigLO } from '#tables/chargeActivities/ContinuousChargeConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { DAY_AMOUNTS } from '../tables/chargeActivities/activities';
import { pushProgress } from './activity';

export default activityType<{ info: Required<NonNullable<ContinuousChargeContent['info']>> }>({
  type: 'CONTINUOUS_CHARGE',
  runs: (_id, player) => ({ days: 10, daysAgo: player.stages.has('veteran') ? 2 : 0, repeats: true }),
  content: () => ({ info: { money: 0, moneyTimes: {}, draws: [] } }),
  veteran({ id, content }) {
    content.info = { money: 600, moneyTimes: { 600: 3, 3000: 1 }, draws: [id * 100 + 1] };
  },
  hears({ id, content: { info } }, { what, amount }, player) {
    if (what !== 'CHARGE') return;
    const passed = DAY_AMOUNTS.filter((money) => info.money < money && money <= info.money + amount);
    for (const money of passed) info.moneyTimes = counted(info.moneyTimes, money, 1);
    info.money += amount;
    pushProgress(player, id, info.moneyTimes);
  },
  draw({ content: { info } }, { itemId }, player): Drawn {
    const { id, day, needMoney, rewards } = ContinuousChargeConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    if (info.draws.includes(id) || (info.moneyTimes[needMoney] ?? 0) < day) refuse('暂无可领取的奖励');
    info.draws.push(id);
    return { rewardResults: player.give(rewards) };
  },
  newDay({ content }) {
    content.info.money = 0;
  },
});
