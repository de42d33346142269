import type { CustomGiftContent } from '#features/gifts/records';
import type { Id } from '#framework/requests/Commands';
import { ChoiceRewardGroupConfigLO } from '#tables/gifts/ChoiceRewardGroupConfigLO';
import { CustomGiftConfigLO } from '#tables/gifts/CustomGiftConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';

type Content = Required<CustomGiftContent>;

function packOf({ giftInfos }: Content, packId: Id | null) {
  const pack = CustomGiftConfigLO.get(packId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
  const info = giftInfos[pack.id] ?? { id: pack.id, buyTimes: 0 };
  giftInfos[pack.id] = info;
  return { pack, info };
}

/** A pack that can still be had and has its picks, and the function that hands it over. */
function offer(content: Content, packId: Id | null, player: Player) {
  const { pack, info } = packOf(content, packId);
  const picks = info.choiceRewardIds ?? [];
  if (info.buyTimes >= pack.astrictBuy) refuse('购买次数不足');
  if (picks.length < (pack.choiceRewardIds?.length ?? 0)) refuse('请选择奖励');
  const handOver = () => {
    info.buyTimes++;
    player.tell('GIFT_BUY');
    const picked = picks.flatMap((id) => player.give(ChoiceRewardGroupConfigLO.get(id)?.reward));
    return [...picked, ...player.give(pack.fixedReward)];
  };
  return { pack, handOver };
}

export default activityType<Content>({
  type: 'CUSTOM_GIFT',
  content: () => ({ giftInfos: {} }),
  operate({ content }, { itemId, otherParams }) {
    packOf(content, itemId).info.choiceRewardIds = JSON.parse(`${otherParams}`);
  },
  buy({ content }, { goodsId }, player) {
    const { pack, handOver } = offer(content, goodsId, player);
    return { rewards: pack.chargeGoodsId ? refuse(ErrorCode.FAILED) : handOver() };
  },
  order({ content }, { itemId }, player) {
    const { pack, handOver } = offer(content, itemId, player);
    return { chargeId: pack.chargeGoodsId, deliver: () => ({ businessConfigIds: pack.id, rewardResult: handOver() }) };
  },
  newDay({ content: { giftInfos } }) {
    for (const id of Object.keys(giftInfos)) if (!CustomGiftConfigLO.get(id)?.chargeGoodsId) delete giftInfos[id];
  },
});
