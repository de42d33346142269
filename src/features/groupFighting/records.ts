import type { PackedReport } from '#battle/view/room/BattleReport';
import type { RankedPlayer } from '#features/ranking/records';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { GroupFightingModuleIdx as Idx } from '#net/protocol/GroupFightingModuleIdx';

export interface FightingSeason {
  startTime: number;
  endTime: number;
}

/** What was done and claimed today. */
export interface FightingDay {
  winTimes: number;
  attackTimes: number;
  dailyWinDraws: number[];
  dailyAttackDraws: number[];
}

export interface FightingPlayer extends FightingDay {
  /** Absent before the first stage. */
  stage?: number | null;
  /** The points within the stage. */
  integral: number;
  /** The highest stage so far. */
  historyStage?: number | null;
  /** Stages whose first reward was claimed. */
  stageRewards: number[];
  /** Players who have been worshipped. */
  worships?: Id[] | null;
}

export interface FightingInfo {
  /** Absent while no season is known. */
  info?: FightingSeason | null;
  /** Absent between a season's start and the next answer. */
  player?: FightingPlayer;
}

export interface FightingOpponent {
  id: Id;
  /** Fight power. */
  score: number;
  /** Absent for an opponent whom the server has made up. */
  roleId?: number | null;
}

export interface FightingSide {
  id: Id;
  name: string;
  icon: number;
  iconOutLine: number;
}

export interface FightingRecord {
  attack: FightingSide;
  defend: FightingSide;
  attackWin?: boolean;
  /** The new place, if the battle has moved the player; -1 or 0 if not. */
  changeRank?: number | null;
  scoreChange?: number | null;
  time: number;
  battleReportUrl?: string | null;
}

export interface FightingResult {
  reportVo?: FightingRecord | null;
  stage: number;
  integral: number;
  battleReports: PackedReport;
  costItemResults?: RewardRecord[];
}

export interface WorshipEntry {
  playerBaseVo?: RankedPlayer | null;
  worshipNum?: number | null;
}

export interface StageChange {
  /** The stage to which others have beaten the player while they were away. */
  gloryDrown?: number | null;
  /** The stage of last season, told once. */
  lastStage?: number | null;
}

export interface GroupFightingCommands {
  [Idx.INFO](): FightingInfo;
  [Idx.ENTER](): unknown;
  [Idx.REFRESH](): FightingOpponent;
  /** Fights the opponent of the last refresh. */
  [Idx.ATTACK](): FightingResult;
  [Idx.GET_BATTLE_RESULT](): FightingRecord[] | null;
  [Idx.DRAW_STATE_REWARD](args: { stages: number[] }): { rewards: RewardRecord[]; stageRewards: number[] };
  [Idx.DRAW_DAILY_REWARD](args: { wins: number[]; attacks: number[] }): FightingDay & { rewards: RewardRecord[] };
  /** The best first. */
  [Idx.WORSHIP_TOP](): WorshipEntry[] | null;
  [Idx.WORSHIP](args: { targetId: Id }): RewardRecord[];
  [Idx.STAGE_CHANGE](): StageChange | null;
}
