import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { EvilValleyModuleIdx as Idx } from '#net/protocol/EvilValleyModuleIdx';

/** The login data. */
export interface EvilValleyInfo {
  blockStarNumMap: Record<string, number>;
  chapterStarNumMap: Record<string, number>;
  /** The most stars that one player of the server has. */
  maxStarNum: number;
  drawPersonIds: Id[];
  drawGlobalIds: Id[];
  /** The star conditions that were met, by block. */
  blockConditionMap: Record<string, number[]>;
}

/** What the server makes of a battle. */
export interface EvilValleyVerdict {
  starNum?: number;
  passConditionIds?: number[];
  /** The rewards of the first victory. */
  rewardResults?: RewardRecord[];
}

/** The first player to reach a server achievement. */
export interface FirstPlayer {
  name: string;
  roleId: Id;
}

export interface EvilValleyCommands {
  [Idx.ATTACK](args: { blockId: number }): { battleInitInfo: BattleInitInfo; costs: RewardRecord[] };
  [Idx.SWEEP](args: { blockId: number }): { rewardResults: RewardRecord[]; costs: RewardRecord[] };
  [Idx.DRAW_PERSON_ACHIEVEMENT](args: { achievementIds: number[] }): RewardRecord[];
  [Idx.DRAW_SERVICE_ACHIEVEMENT](args: { achievementIds: number[] }): RewardRecord[];
  [Idx.GET_LINEUP_INFO](args: { blockId: number }): unknown;
  /** Nothing before any player has reached an achievement. */
  [Idx.GET_GLOBAL_INFO](): Record<string, FirstPlayer> | null;
}
