import type { DrawGrand, GrandContent, GrandInfo, SelectGrand } from '#features/lottery/grand/records';
import type { Id } from '#framework/requests/Commands';
import type { LoulanLotteryModuleIdx as Idx } from '#net/protocol/LoulanLotteryModuleIdx';

export interface HuntInfo extends GrandInfo {
  /** The achievements that have been taken. */
  drawIds?: Id[];
}

/** What a player has found. */
export interface HuntRecord {
  name: string;
  rewardType: string;
  code: number;
  amount: number;
}

export type HuntContent = GrandContent<HuntInfo, HuntRecord>;

export interface LoulanCommands {
  [Idx.SELECT_GRAND]: SelectGrand;
  [Idx.LOTTERY]: DrawGrand<HuntInfo>;
}
