import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { yuanOf } from '#features/payment/price';
import { claimStateOf } from '#model/claim/ClaimState';
import type { TaskRowData } from '#model/claim/TaskRow';
import type { AccumulateChargeParser, ChargeTier } from './AccumulateChargeParser';

type Wording = (tier: ChargeTier) => Pick<TaskRowData, 'text' | 'goText' | 'onGo'>;

/** For a list of `TaskRow`s. Any row's button claims all tiers that are reached. */
export function tierRows(parser: AccumulateChargeParser, word: Wording): TaskRowData[] {
  return parser.accumlateNotFRewSortLos.map((tier) => {
    const press = () => parser.isCanDraw(tier.id, true) && ActivityNetCmd.ins.drawItemReward(parser.activityId);
    return {
      progress: yuanOf(parser.accumulateNum),
      total: yuanOf(tier.needMoney),
      rewards: tier.rewards?.list,
      state: claimStateOf(parser.isCanDraw(tier.id), parser.checkDraw(tier.id)),
      onClaim: press,
      onGo: press,
      ...word(tier),
    };
  });
}
