import type { ActivityRecord } from '#features/activity/records';
import type { ZeroBuyContent } from '#features/zeroBuy/records';
import { hasId, withIds } from '#framework/tally';
import { daysSince } from '#framework/time/midnights';
import { ZeroBuyConfigLO } from '#tables/smallEvents/ZeroBuyConfigLO';
import { ZeroBuyRewardConfigLO } from '#tables/smallEvents/ZeroBuyRewardConfigLO';
import { pushContent } from '../features/activity';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';

/** What the offer that was bought has given back by now, as far as it is not taken. */
function repaymentsDue({ content }: ActivityRecord<ZeroBuyContent>, player: Player) {
  const { buyTime, configId, drawIds } = content;
  if (!buyTime) return [];
  return ZeroBuyRewardConfigLO.getMulti(['configId'], [configId]).filter(
    ({ id, days }) => daysSince(buyTime, player.world.now()) + 1 >= days && !hasId(drawIds, id),
  );
}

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
  unclaimed: repaymentsDue,
  draw(activity, { itemId }, player) {
    const { content } = activity;
    const due = repaymentsDue(activity, player).find(({ id }) => id === Number(itemId)) ?? refuse('暂无可领取奖励');
    content.drawIds = withIds(content.drawIds, due.id);
    return { rewardResults: player.give(due.rewards) };
  },
});
