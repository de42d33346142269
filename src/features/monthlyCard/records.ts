import type { Order } from '#features/payment/records';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { MonthlyCardModuleIdx as Idx } from '#net/protocol/MonthlyCardModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import type { MonthlyCardConfigLO } from '#tables/shop/MonthlyCardConfigLO';

export type Card = TableRow<typeof MonthlyCardConfigLO>;

/** The login data. Its maps go by the card's id. */
export interface MonthlyCardInfo {
  /** The cards whose reward was drawn today. */
  hadDailyRewards?: string[] | null;
  /** When each card ends. */
  monthlyDate?: Record<string, number> | null;
  /** Fen that were charged towards a card's activation. */
  monthlyCardChargeMoneys?: Record<string, number> | null;
}

export interface CardPush {
  monthlyCardId: string;
  /** The card's new end. */
  chargeDate: number;
  rewardResult?: RewardRecord[];
}

export interface DailyReward {
  cardId: string;
  rewardResults: RewardRecord[];
}

export interface MonthlyCardCommands {
  [Idx.BUY_MONTHLY_CARD](args: { monthlyCardId: string }): { order: Order };
  [Idx.DRAW_MONTHLY_REWARD](args: { cardId: string }): DailyReward;
}
