import type { Bare, Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { ImmortalModuleIdx as Idx } from '#net/protocol/ImmortalModuleIdx';

export interface ImmortalRecord {
  configId: number;
  level: number;
  /** Favour points within the level. */
  exp: number;
  drawLevelRewards?: number[] | null;
}

/** The immortal of each battle slot; an empty slot has no entry. */
export type BattleMap = Record<string, number>;

export interface ImmortalLoginInfo {
  /** The unlocked immortals, by their id. */
  immortals: Record<string, ImmortalRecord>;
  battleMap?: BattleMap | null;
}

export interface ImmortalCommands {
  [Idx.GET_INFO](): ImmortalLoginInfo;
  [Idx.UNLOCK](args: { immortalId: number }): { info: ImmortalRecord };
  [Idx.GIVING_GIFT](args: { immortalId: number; gifts: Record<string, number> }): { immortalInfo: ImmortalRecord };
  [Idx.FIGHT](args: { immortalId: number; level: number }): unknown;
  [Idx.ADVENTURE](args: { adventureId: number; immortalId: number }): unknown;
  [Idx.DRAW_ADVENTURE](args: { travelId: Id }): unknown;
  [Idx.CALL_BACK](args: { travelId: Id }): unknown;
  [Idx.DRAW_LEVEL_REWARD](args: { immortalId: number; levels: readonly number[] }): RewardRecord[];
  [Idx.BATTLE](args: { battleMap: BattleMap }): Bare<number>;
}
