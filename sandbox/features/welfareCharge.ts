import type { Drawn, WelfareContent } from '#features/chargeActivities/records';
import { WelfareChargeConfigLO } from '#tables/chargeActivities/WelfareChargeConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { DAY_MS } from '../game/WorldClock';
import { dayOf, pushProgress } from './activity';

export default activityType<Required<WelfareContent>>({
  type: 'WELFARE_CHARGE',
  runs: (_id, player) => ({ days: 30, daysAgo: player.stages.has('veteran') ? 4 : 0, repeats: true }),
  content: () => ({ accumulateMoney: 0, draws: [], drawRecords: {} }),
  veteran({ id, content }, player) {
    const first = id * 100 + 1;
    Object.assign(content, { accumulateMoney: 3600, draws: [first], drawRecords: { [first]: player.world.now() } });
  },
  hears({ id, content }, { what, amount }, player) {
    if (what !== 'CHARGE') return;
    content.accumulateMoney += amount;
    pushProgress(player, id, content.accumulateMoney);
  },
  draw(activity, { itemId }, player): Drawn {
    const { content, startTime } = activity;
    const { id, needMoney, rewards } = WelfareChargeConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    if (content.draws.includes(id) || content.accumulateMoney < needMoney) refuse('暂无可领取的奖励');
    const lastDraw = content.drawRecords[id];
    const paidDays = lastDraw ? Math.floor((lastDraw - startTime) / DAY_MS) + 1 : 0;
    content.draws.push(id);
    content.drawRecords[id] = player.world.now();
    return { rewardResults: player.give(rewards, dayOf(activity, player) - paidDays) };
  },
  newDay({ content }) {
    content.draws = [];
  },
});
