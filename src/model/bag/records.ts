import type { ItemModuleIdx as Idx } from '#net/protocol/ItemModuleIdx';
import type { CostAndReward } from '../reward/RewardRecord';

/** One stack, as the server sends it. An amount of 0 means that it is gone. */
export interface ItemRecord {
  id: number;
  /** Row of `ItemConfigLO`. */
  baseId: number;
  amount: number;
  content: unknown;
  owner: number | string;
  timeLine: unknown;
}

export interface ItemAmount {
  baseId: number;
  amount: number;
}

/** `itemId` is the id of the stack. */
export interface BoxAmount {
  itemId: number;
  num: number;
}

/** `synthesisId`: row of `SynthesisConfigLO`. */
export interface SynthesisAmount {
  synthesisId: number;
  num: number;
}

export interface ItemCommands {
  [Idx.COMMAND_GET_ITEMS](): ItemRecord[];
  [Idx.COMMAND_SELL_ITEMS](args: { itemIds: readonly number[] }): CostAndReward;
  [Idx.COMMAND_SELL_ITEM](args: ItemAmount): CostAndReward;
  [Idx.COMMAND_RESOLVE](args: { resolveParams: readonly ItemAmount[] }): CostAndReward;
  [Idx.OPEN_BOX](args: { itemId: number; amount: number }): CostAndReward;
  /** `choice`: how many are chosen of each row of `BoxRewardConfigLO`. */
  [Idx.CHOICE_BOX_REWARD](args: { itemId: number; choice: Readonly<Record<number, number>> }): CostAndReward;
  [Idx.COMMON_ITEM_SYNTHESIS](args: { id: number; amount: number }): CostAndReward;
  [Idx.ON_KEY_OPEN_BOX](args: { params: readonly BoxAmount[] }): CostAndReward;
  [Idx.ON_KEY_SYNTHESIS](args: { params: readonly SynthesisAmount[] }): CostAndReward;
}
