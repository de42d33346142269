import { CARD_COUNT, type FlipContent } from '#features/lottery/cardFlip/records';
import { hostSources } from '#framework/core/hostSources';
import { LotterySelectConfigLO } from '#tables/lottery/LotterySelectConfigLO';
import { LotterySelectRewardConfigLO } from '#tables/lottery/LotterySelectRewardConfigLO';
import { activityType } from '../game/activityType';
import { anyOf } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { slips } from '../tables/lotteryEvents/activities';

/** How many cards of a board are turned before the grand prize can come. */
const FIRST_CARDS = 4;

const tierOf = (activityId: number, tier: number) =>
  LotterySelectConfigLO.getMultiOne(['activityId', 'tier'], [activityId, tier]) ?? refuse(ErrorCode.NOT_FOUND);

const isFound = ({ flipMap = {}, selectGrandId = 0 }: FlipContent) => Object.values(flipMap).includes(selectGrandId);

export default activityType<FlipContent>({
  type: 'LOTTERY_SELECT',
  content: () => ({ curTier: 1 }),
  veteran: (_activity, player) => void player.give(slips(60)),
  operate({ id, content }, { itemId }) {
    const grand = LotterySelectRewardConfigLO.get(itemId ?? 0);
    if (isFound(content) || grand?.poolId !== tierOf(id, content.curTier).grandPoolId) refuse(ErrorCode.FAILED);
    content.selectGrandId = Number(itemId);
    return {};
  },
  lottery({ id, content }, { lotteryId }, player) {
    const { flipMap = {}, selectGrandId = 0 } = content;
    const grand = LotterySelectRewardConfigLO.get(selectGrandId) ?? refuse('请先选择大奖');
    if (lotteryId === null || flipMap[lotteryId]) return refuse('奖励已经翻开');
    const costs = player.take(tierOf(id, content.curTier).costItemList);
    const turned = Object.keys(flipMap).length;
    const big = !isFound(content) && turned >= FIRST_CARDS && hostSources.random() * (CARD_COUNT - turned) < 1;
    const row = big ? grand : anyOf(LotterySelectRewardConfigLO.getMulti(['poolId'], [grand.commonPoolId]));
    content.flipMap = { ...flipMap, [lotteryId]: row.id };
    player.tell('CARD_FLIP');
    return { lotteryId, content: { big, drawId: row.id }, costs, rewards: player.give(row.rewards) };
  },
  buy({ id, content }) {
    if (!isFound(content)) refuse('翻出大奖后才可进入下一轮');
    Object.assign(content, { curTier: tierOf(id, content.curTier + 1).tier, flipMap: {}, selectGrandId: 0 });
    return {};
  },
});
