import type { ZeroBuyContent } from '#features/zeroBuy/records';
import { hasId, withIds } from '#framework/tally';
import { ZeroBuyConfigLO } from '#tables/smallEvents/ZeroBuyConfigLO';
import { ZeroBuyRewardConfigLO } from '#tables/smallEvents/ZeroBuyRewardConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { DAY_MS, nextHour } from '../game/WorldClock';
import { pushContent } from './activity';

export default activityType<ZeroBuyContent>({
  type: 'ZERO_BUY',
  runs: () => ({ days: 7, rewardDays: 7 }),
  content: () => ({}),
  order({ id, content }, { itemId }, player) {
    const offer = ZeroBuyConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    if (content.buyTime) refuse('购买次数不足');
    const deliver = () => {
      Object.assign(content, { buyTime: player.world.now(), configId: offer.id });
      pushContent(player, id);
      return {};
    };
    return { chargeId: offer.chargeGoodsId, deliver };
  },
  draw({ content }, { itemId }, player) {
    const { id, days, rewards } = ZeroBuyRewardConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    const dueAt = content.buyTime ? nextHour(content.buyTime, 0) + (days - 2) * DAY_MS : Number.POSITIVE_INFINITY;
    if (player.world.now() < dueAt || hasId(content.drawIds, id)) refuse('暂无可领取奖励');
    content.drawIds = withIds(content.drawIds, id);
    return { rewardResults: player.give(rewards) };
  },
});
