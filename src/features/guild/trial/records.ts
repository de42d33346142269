import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { RankEntry } from '#features/ranking/records';
import type { Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { CorpsTrialModuleIdx as Idx } from '#net/protocol/CorpsTrialModuleIdx';

/** What the player has done today. */
export interface TrialDay {
  challengeTimes: number;
  buyChallengeTimes: number;
  /** How often others have helped the player, who may fight once more for each time. */
  beAssistanceTimes: number;
  assistanceTimes: number;
  totalDamage: number;
  /** The level of the last challenge. */
  level: number;
}

/** How far the guild has come. */
export interface TrialLevel {
  level: number;
  /** What is left of the boss, from 0 to 1, whatever the name says. */
  hpPercentage: number;
  fight: number;
  /** When the guild has reached the level; server milliseconds, as all times here. */
  startTime: number;
}

export interface TrialRankEntry extends Omit<RankEntry, 'value'> {
  damage: number;
}

export interface TrialRankPage {
  rank?: TrialRankEntry[] | null;
  ownerInfo?: TrialRankEntry | null;
  /** How many entries the whole ranking has. */
  maxSize: number;
}

export interface TrialMember {
  playerInfo: PlayerBaseVo & { boundary?: number | null };
  /** Name of a `CorpsJobType`. */
  jobType: string;
  /** How often others have helped them today. */
  beAssistedTimes: number;
}

export interface AssistanceRecord {
  assistId: Id;
  assistName: string;
  beAssistId: Id;
  beAssistName: string;
  time: number;
}

export interface ChallengeRecord {
  name: string;
  damage: number;
  /** What was left of the boss; from 0 to 100 here. */
  hpPercentage: number;
  time: number;
}

/** What a battle has come to. */
export interface TrialVerdict {
  damage: number;
  level: number;
  rewardResults?: RewardRecord[];
}

export interface CorpsTrialCommands {
  [Idx.GET_BOSS_INFO](args: { level: number }): TrialLevel;
  /** The entries from place `from` + 1 to place `to`. Nothing where nobody has fought. */
  [Idx.GET_RAN_INFO](args: { level: number; from: number; to: number }): TrialRankPage | null;
  [Idx.CHALLENGE](): { battleInitInfo: BattleInitInfo };
  [Idx.BUY_CHALLENGE_TIMES](): RewardRecord[];
  [Idx.CONVENE](): void;
  [Idx.GET_CUR_LEVEL_BOSS](): TrialLevel;
  /** `bossId` is a level. */
  [Idx.VIEW_CHALLENGE_RECORD](args: { bossId: number }): { records?: ChallengeRecord[] | null } | null;
  [Idx.VIEW_ASSISTANCE_DATA](): { datas?: TrialMember[] | null };
  [Idx.ASSISTANCE](args: { ids: Id[] }): { successIds?: Id[] | null; rewardResults?: RewardRecord[] | null };
  [Idx.VIEW_ASSISTANCE_RECORD](): { records?: AssistanceRecord[] | null } | null;
}
