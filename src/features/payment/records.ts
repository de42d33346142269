import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { OrderModuleIdx as Idx } from '#net/protocol/OrderModuleIdx';

/** What every feature's order request brings. */
export interface Order {
  serial: Id;
  /** Fen. */
  money: number;
}

/** The totals are tenths of a yuan. */
export interface ChargeRecord {
  /** Rows of `ChargeBaseConfigLO` that were bought before. */
  firstChargeRecords?: number[] | null;
  totalChargeMoney: number;
  dailyChargeMoney: number;
}

export interface ChargePush {
  rewardResults?: RewardRecord[];
  /** Fen. */
  money: number;
  /** Begins with the buyer's id and the order's serial, joined by "_". */
  gameOrderId: string;
}

export interface OrderCommands {
  [Idx.COMMAND_CREATE_ORDER](args: { goodsId: number; amount: number | null }): Order;
  [Idx.GET_CHARGE_RECORD](): ChargeRecord;
  [Idx.USE_VOUCHER](args: { orderId: Id }): void;
}
