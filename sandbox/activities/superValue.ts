import type { SuperValueContent } from '#features/gifts/records';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { SuperValueBaseConfigLO } from '#tables/gifts/SuperValueBaseConfigLO';
import { SuperValueBigRewardConfigLO } from '#tables/gifts/SuperValueBigRewardConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';

/** A gift that can still be had today, and the function that hands it over. */
function offer(content: SuperValueContent, giftId: Id | null, player: Player) {
  const gift = SuperValueBaseConfigLO.get(giftId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
  const ids = [gift.id, ...(gift.preferentialIds ?? [])];
  if (ids.some((id) => hasId(content.dailyGifts, id))) refuse('购买次数不足');
  const handOver = () => {
    content.dailyGifts = withIds(content.dailyGifts, ...ids);
    player.tell('GIFT_BUY');
    const extra = gift.preferentialIds && SuperValueBigRewardConfigLO.get(gift.activityId)?.rewards;
    return [...player.give(gift.rewards), ...player.give(extra)];
  };
  return { gift, handOver };
}

export default activityType<SuperValueContent>({
  type: 'SUPER_VALUE',
  // The window of these gifts greets the player from the second day on.
  runs: (_id, player) => ({ days: 30, daysAgo: player.stages.has('morning') ? 1 : 0, repeats: true }),
  content: () => ({}),
  draw({ content }, { itemId }, player) {
    const { gift, handOver } = offer(content, itemId, player);
    return { rewardResults: gift.chargeId ? refuse(ErrorCode.FAILED) : handOver() };
  },
  order({ content }, { itemId }, player) {
    const { gift, handOver } = offer(content, itemId, player);
    return { chargeId: gift.chargeId, deliver: () => ({ businessConfigIds: gift.id, rewardResult: handOver() }) };
  },
  newDay({ content }) {
    content.dailyGifts = [];
  },
});
