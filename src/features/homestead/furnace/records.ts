import type { RewardRecord } from '#model/reward/RewardRecord';
import type { FurnaceModuleIdx as Idx } from '#net/protocol/FurnaceModuleIdx';

/** Several batches of one elixir, one after the other. */
export interface SmeltRecord {
  elixirId: number;
  /** Batches in all. */
  amount: number;
  finishAmount: number;
  collectAmount: number;
  /** The end of the last batch, in server milliseconds. */
  finishTime: number;
  /** The end of the batch that runs. */
  singleEndTime: number;
  /** The furnace's level as the first batch began. */
  installationLv: number;
}

/** What was collected once. */
export interface SmeltLog {
  elixirId: number;
  time: number;
  /** Rewards as tables write them. */
  rewardStr: string;
}

export interface FurnaceInfo {
  elixiSmeltInfo?: SmeltRecord | null;
  activeElixirIds?: number[];
  records?: SmeltLog[];
}

interface Collected {
  rewardResults: RewardRecord[];
  record?: SmeltLog | null;
}

export interface FurnaceCommands {
  [Idx.ACTIVE](args: { elixirId: number }): { costs: RewardRecord[] };
  [Idx.SMELT](args: { elixirId: number; amount: number }): { elixiSmeltInfo: SmeltRecord; costs: RewardRecord[] };
  [Idx.COLLECT](): Collected;
  [Idx.CANCEL](): Collected;
  [Idx.USE_ITEM_TO_SPEED_UP](args: { itemBaseId: number; num: number }): {
    elixiSmeltInfo: SmeltRecord;
    costs: RewardRecord[];
  };
  [Idx.GET_MODULE_INFO](): FurnaceInfo;
  [Idx.USE_GOLD_TO_SPEED_UP](args: { amount: number }): { elixiSmeltInfo: SmeltRecord; costs: RewardRecord[] };
}
