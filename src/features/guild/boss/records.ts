import type { PackedReport } from '#battle/view/room/BattleReport';
import type { CorpsRankEntry } from '#features/ranking/records';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { CorpsBossModuleIdx as Idx } from '#net/protocol/CorpsBossModuleIdx';

/** What fallen bosses have left and the player has not taken yet. */
export interface BossBoxes {
  /** The number of chests by boss. */
  box?: Record<number, number> | null;
  challengeRewards?: RewardRecord[] | null;
}

export interface CorpsBossInfo {
  /** The boss that stands now: all before it have fallen. */
  bossId: number;
  curHp: number;
  totalHp: number;
  /** How often the player has challenged it, and has inspired the guild. */
  challengeTimes: number;
  assistFightTimes: number;
  /** How often the guild's damage has grown, and until when that lasts. */
  buffTimes: number;
  assistFightEndTime: number;
  /** The player's best challenge. */
  damage: number;
  drewAchieveIds?: number[];
  boxInfo?: BossBoxes | null;
}

/** A guild in the ranking by damage. */
export interface BossGuildEntry extends CorpsRankEntry {
  /** The guild's level, which says how many members it may have. */
  level: number;
  memberSize: number;
  /** The boss to which it has come. */
  bossLv: number;
}

export type BossHealth = Pick<CorpsBossInfo, 'bossId' | 'curHp' | 'totalHp'>;

/** The damage of a member. */
export interface BossRecord {
  id: Id;
  damage?: number;
}

export interface BossChallenge {
  damage: number;
  battleReport: PackedReport;
  rewardResults?: RewardRecord[] | null;
}

export interface CorpsBossCommands {
  [Idx.GET_MODULE_INFO](): CorpsBossInfo;
  /** `times`: which one of the player's it is. */
  [Idx.ASSIST_FIGHT](args: { times: number }): RewardRecord[];
  [Idx.CHALLENGE](): BossChallenge;
  [Idx.VIEW_BOX](): BossBoxes;
  [Idx.DRAW_BOX_REWARD](): RewardRecord[];
  [Idx.DRAW_ACHIEVE_REWARD](args: { ids: number[] }): RewardRecord[];
  [Idx.GET_RECORD](): BossRecord[];
}
