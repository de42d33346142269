import type { BattleInfo } from '#battle/view/room/BattleReport';
import type { TeamRecord } from '#features/team/records';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TeamDungeonModuleIdx as Idx } from '#net/protocol/TeamDungeonModuleIdx';

/** What a player has left, and has passed. Counts of 0 may be left out. */
export interface BountyRecord {
  /** Attempts left. */
  battleTimes: number;
  /** Battles of this week in which the player only helped. */
  helpTimes: number;
  /** Rows of `TeamDungeonDifficultyConfigLO`. */
  teamDungeonPasses?: number[] | null;
}

/** What a team's record says of its bounty. */
export interface BountyTeamInfo {
  /** Row of `TeamDungeonConfigLO`. */
  dungeonId: number;
  /** `difflculty` of the row. */
  difficulty: number;
  /** By member id. */
  playerInfoVoMap?: Record<string, BountyRecord> | null;
}

/** A battle that the server has fought for the whole team. */
export interface BountyResult {
  win: boolean;
  /** Row of `TeamDungeonDifficultyConfigLO`, or of `TeamDungeonConfigLO`. */
  teamDungeonId: number;
  battleReport: BattleInfo;
  dropRewards?: RewardRecord[] | null;
  helpRewards?: RewardRecord[] | null;
  /** The members roll for these. */
  extraDropRewards?: RewardRecord[] | null;
}

export interface RollRecord {
  playerId: Id;
  /** From 1 to 100. */
  roll: number;
}

export interface TeamDungeonCommands {
  [Idx.INFO](): BountyRecord;
  [Idx.CREATE_TEAM](args: { teamName: string; difficultyId: number }): TeamRecord;
  [Idx.SWITCH_DIFFICULTY](args: { difficulty: number }): void;
  [Idx.CHALLENGE](): void;
  [Idx.START_ROLL](): void;
  [Idx.ROLL](): void;
  [Idx.GIVEUP_ROLL](): void;
}
