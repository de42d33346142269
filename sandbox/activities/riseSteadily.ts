import type { RiseContent, RiseGiftReply, RiseStepClaim } from '#features/riseSteadily/records';
import type { Id } from '#framework/requests/Commands';
import { counted, hasId, withIds } from '#framework/tally';
import { RiseSteadilyRewardConfigLO } from '#tables/smallEvents/RiseSteadilyRewardConfigLO';
import { pushContent } from '../features/activity';
import { paidSince } from '../features/order';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';

const FEN_PER_POINT = 10;
/** What earns points besides charging; a lost battle counts, too. */
const DEEDS = ['HANG_BLOCK_FOUGHT', 'GIFT_BUY'];
const POINTS_OF_DEED = 5;

const scoreOf = ({ chargeScore = 0, otherScore = 0 }: RiseContent) => chargeScore + otherScore;

function reachedStep(content: RiseContent, id: Id | null) {
  const step = RiseSteadilyRewardConfigLO.get(id ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
  return step.score <= scoreOf(content) ? step : refuse('积分不足');
}

export default activityType<RiseContent>({
  type: 'RISE_STEADILY',
  runs: (_id, player) => ({ days: 14, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
  content: () => ({}),
  veteran({ id, startTime, content }, player) {
    const chargeScore = paidSince(startTime, player) / FEN_PER_POINT;
    Object.assign(content, { chargeScore, otherScore: 165, frees: [id * 100 + 1] });
  },
  newDay({ content }) {
    content.dailyGifts = [];
  },
  hears({ id, content }, { what, amount, isReached }, player) {
    if (what === 'CHARGE') content.chargeScore = (content.chargeScore ?? 0) + Math.floor(amount / FEN_PER_POINT);
    else if (DEEDS.includes(what))
      content.otherScore = (content.otherScore ?? 0) + POINTS_OF_DEED * (isReached ? 1 : amount);
    else return;
    pushContent(player, id);
  },
  unclaimed: ({ id: activityId, content }) =>
    RiseSteadilyRewardConfigLO.getMulti(['activityId'], [activityId]).filter(
      ({ id, score }) => score <= scoreOf(content) && !hasId(content.frees, id),
    ),
  draw({ content }, { itemId }, player): RiseStepClaim {
    const { id, rewards } = reachedStep(content, itemId);
    if (hasId(content.frees, id)) refuse('暂无可领取奖励');
    content.frees = withIds(content.frees, id);
    return { rewardResults: player.give(rewards), additional: content };
  },
  operate({ content }, { itemId }, player): RiseGiftReply {
    const { id, dailyRewards } = reachedStep(content, itemId);
    if (hasId(content.dailyGifts, id)) refuse('暂无可领取奖励');
    content.dailyGifts = withIds(content.dailyGifts, id);
    return { rewards: player.give(dailyRewards), addition: content };
  },
  buy({ content }, { goodsId }, player) {
    const { id, chargeLimit, costItems, chargeRewards } = reachedStep(content, goodsId);
    if ((content.charges?.[id] ?? 0) >= chargeLimit) refuse('购买次数不足');
    const costs = player.take(costItems);
    content.charges = counted(content.charges, id, 1);
    return { costs, rewards: player.give(chargeRewards), addition: content };
  },
});
