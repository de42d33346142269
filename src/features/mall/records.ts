import type { RewardRecord } from '#model/reward/RewardRecord';
import type { MallModuleIdx as Idx } from '#net/protocol/MallModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import type { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import type { MallSettingLO } from '#tables/shop/MallSettingLO';

export type Goods = TableRow<typeof GoodsSettingLO>;
export type Mall = TableRow<typeof MallSettingLO>;

export interface GoodsRecord {
  /** Bought in this period. */
  count: number;
  /** The goods' id. In a refreshing mall a "#" and more may follow it. */
  goods: number | string;
}

export interface MallRecord {
  /** In a fixed mall by the goods' id; a refreshing one has keys of its own. */
  records?: Record<string, GoodsRecord> | null;
  /** The keys of a refreshing mall's goods, as they stand on the shelf. */
  showOrder?: (number | string)[] | null;
  /** Paid refreshes in this period. */
  refCount?: number;
  /** Free refreshes that the player holds. */
  freeTimes?: number;
  /** When the mall next refreshes itself, or a free refresh comes back. */
  reset?: number | null;
}

export interface MallLog {
  buyLog?: MallRecord | null;
  addition?: { playerBuyTime?: Record<string, number> | null } | null;
}

export interface Purchase {
  costs: RewardRecord[];
  rewards: RewardRecord[];
  /** Bought in this period, this purchase included. */
  totalBuy: number;
  mallRecord?: MallRecord | null;
}

export interface Refresh {
  costs: RewardRecord[];
  mallRecord: MallRecord;
}

export interface PurchasePush {
  mallId: string;
  goodsId: number;
  amount: number;
}

export interface MallCommands {
  [Idx.COMMAND_GET_LOG](args: { mallId: string }): MallLog | null;
  [Idx.COMMAND_BUY_ITEM](args: { id: number; amount: number; advertise: null }): Purchase;
  [Idx.COMMAND_REFRESH](args: { mallId: string }): Refresh;
}
