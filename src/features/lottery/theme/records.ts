import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { LotteryNewThemeModuleIdx as Idx } from '#net/protocol/LotteryNewThemeModuleIdx';
import type { DrawGrand, GrandContent, GrandInfo, SelectGrand } from '../grand/records';

export interface ThemeInfo extends GrandInfo {
  /** The achievement that was taken for a number of draws. */
  drawIds?: Record<Id, number>;
}

export interface ThemeRecord {
  name: string;
  rewards: RewardRecord[];
}

export type ThemeContent = GrandContent<ThemeInfo, ThemeRecord>;

export interface ThemeCommands {
  [Idx.SELECT_GRAND]: SelectGrand;
  [Idx.LOTTERY]: DrawGrand<ThemeInfo>;
}
