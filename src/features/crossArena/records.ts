import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { ArenaModuleIdx as Idx } from '#net/protocol/ArenaModuleIdx';

interface Rival {
  id: Id;
  name: string;
  photoId: number;
  photoFrameId: number;
}

/** The stored lineup of another player. */
export interface ArenaMirror extends Rival {
  /** Absent when it is 0; the same for the other scores. */
  score?: number;
  /** Fight power. */
  fight: number;
}

/** A battle as the player sees it. */
export interface ArenaRecord extends Rival {
  uniqueId: Id;
  /** The change of the player's score. */
  addScore?: number;
  win?: boolean;
  time: number;
  /** Address of the battle's report. */
  reportId?: string | null;
}

export interface ArenaInfo {
  season: number;
  /** The end of the season. */
  endTime: number;
  /** The score is the sum of both. */
  oldScore: number;
  changeScore: number;
  /** 0 or less is not ranked. */
  rank: number;
  mirrorPlayerVos?: ArenaMirror[] | null;
  /** Attacks of the season, of the week, of the day, and of all time. */
  attackTimes: number;
  weekAttackTimes: number;
  dailyAttackTimes: number;
  historyTimes: number;
  winTimes: number;
  historyWinTimes: number;
  /** The attacks whose rewards have been claimed. */
  achieveTimes?: number[];
  attackRecord?: ArenaRecord[] | null;
  defendRecord?: ArenaRecord[] | null;
}

/** What a battle has changed. */
export interface ArenaBattleResult {
  /** Absent when nothing has changed. */
  score?: number;
  arenaMirrorVos?: ArenaMirror[] | null;
  record?: ArenaRecord | null;
  rank?: number | null;
}

/** The arena's part of the answer to an uploaded battle. */
export interface ArenaVerdict {
  arenaBattleResult?: ArenaBattleResult;
  rewardResults?: RewardRecord[];
}

/** Another player has attacked this one. */
export interface ArenaDefeat {
  record: ArenaRecord;
  curScore?: number;
}

interface BattleStart {
  battleInitInfo: BattleInitInfo;
  costItemResults: RewardRecord[];
}

export interface ArenaCommands {
  [Idx.GET_INFO](): ArenaInfo;
  [Idx.REFRESH_MIRROR](): { arenaMirrorVos: ArenaMirror[]; costItemResults: RewardRecord[] };
  [Idx.ATTACK_MIRROR](args: { mirrorId: Id }): BattleStart;
  [Idx.WORSHIP](args: { targetId: Id }): unknown;
  /** `targetId` is the id of a record. */
  [Idx.REVENGE](args: { targetId: Id }): BattleStart;
  [Idx.QUICK_BATTLE](args: { times: number }): {
    arenaBattleResult: ArenaBattleResult[];
    rewardResults: RewardRecord[];
  };
  [Idx.DRAW_ACHIEVE_REWARD](args: { times: number[] }): RewardRecord[];
}
