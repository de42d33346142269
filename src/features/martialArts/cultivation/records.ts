import type { CostAndReward, RewardRecord } from '#model/reward/RewardRecord';
import type { CultivationModuleIdx as Idx } from '#net/protocol/CultivationModuleIdx';

/** How many of each material the player has. */
export interface MaterialStock {
  material2Num: Record<number, number>;
}

/** Materials by their slot. */
export type MaterialSlots = Record<number, number>;

interface Trade {
  costs?: readonly RewardRecord[];
  rewardResults?: RewardRecord[];
}

export interface CultivationCommands {
  [Idx.CULTIVATE](args: { maId: number; materialIds: MaterialSlots }): Trade;
  /** `costMAIds` is null for a tier that costs no cards. */
  [Idx.UP_TIER](args: { maId: number; costMAIds: number[] | null }): Trade;
  [Idx.COMPOSE](args: { materialId: number; amount: number }): Trade;
  /** Also composes what is missing of the ingredients. Its costs leave the materials out: it brings the whole stock. */
  [Idx.ONE_KEY_COMPOSE](args: { materialId: number; amount: number }): Trade & MaterialStock;
  [Idx.BACK](args: { maId: number }): CostAndReward;
}
