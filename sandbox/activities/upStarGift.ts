import type { ActivityRecord } from '#features/activity/records';
import type { FundGiftContent } from '#features/lottery/theme/upStar/FundGiftParser';
import type { Id } from '#framework/requests/Commands';
import { counted } from '#framework/tally';
import { FundGiftConfigLO } from '#tables/lottery/FundGiftConfigLO';
import martialArts from '../features/martialArts';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { themeRun } from './themeLotteryActivity';

const isOpen = ({ baseId = 0 }: FundGiftContent, row: { baseId: number; star: number }, player: Player) =>
  row.baseId === baseId && row.star <= (player.stateOf(martialArts).historyStars[baseId] ?? 0);

/** The free gifts that are open and not taken. */
const freesDue = ({ id, content }: ActivityRecord<FundGiftContent>, player: Player) =>
  FundGiftConfigLO.getMulti(['activityId'], [id]).filter(
    (row) => isOpen(content, row, player) && !content.fundFrees?.includes(row.id),
  );

function onSale(content: FundGiftContent, id: Id | null, player: Player) {
  const row = FundGiftConfigLO.get(id ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
  if (!isOpen(content, row, player)) refuse('未达成条件');
  if (row.limitTimes >= 0 && (content.fundCharges?.[row.id] ?? 0) >= row.limitTimes) refuse('购买次数不足');
  return row;
}

export default activityType<FundGiftContent>({
  type: 'FUND_GIFT',
  runs: themeRun,
  content: () => ({}),
  operate({ content }, { itemId }) {
    if (content.baseId) refuse('已经锁定');
    content.baseId = Number(itemId);
    return {};
  },
  unclaimed: (activity, player) => freesDue(activity, player).map(({ freeRewards }) => ({ rewards: freeRewards })),
  draw(activity, _args, player) {
    const { content } = activity;
    const due = freesDue(activity, player);
    if (due.length === 0) refuse('没有可领取的奖励');
    content.fundFrees = [...(content.fundFrees ?? []), ...due.map((row) => row.id)];
    return { rewardResults: due.flatMap(({ freeRewards }) => player.give(freeRewards)) };
  },
  buy({ content }, { goodsId }, player) {
    const row = onSale(content, goodsId, player);
    const costs = player.take(row.costItems ?? refuse(ErrorCode.FAILED));
    content.fundCharges = counted(content.fundCharges, row.id, 1);
    return { costs, rewards: player.give(row.chargeRewards) };
  },
  order({ content }, { itemId }, player) {
    const row = onSale(content, itemId, player);
    const deliver = () => {
      content.fundCharges = counted(content.fundCharges, row.id, 1);
      return { businessConfigIds: row.id, rewardResult: player.give(row.chargeRewards) };
    };
    return { chargeId: row.chargeGoodsId, deliver };
  },
});
