import type { PackedReport } from '#battle/view/room/BattleReport';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { SeekWayModuleIdx as Idx } from '#net/protocol/SeekWayModuleIdx';

/** When a season's stages begin, in server milliseconds. */
export interface SeasonTimes {
  /** 0: no season is planned. */
  startTime: number;
  /** The preview ends, and challenges begin. */
  challengeStartTime: number;
  /** The scores stand. */
  challengeEndTime: number;
  /** The end of the part before the king battle. */
  endTime: number;
  season: number;
  serverIds?: number[] | null;
  /** The group of each realm. */
  boundary2Group?: Record<number, number> | null;
}

/** The lineup of another player, who may be challenged. */
export interface SeekOpponent {
  id: Id;
  name: string;
  /** Fight power. */
  fight: number;
  /** What a victory brings. */
  obtainScore: number;
  lineupshow?: {
    unitModelInfoMap?: Record<string, { unitType: string; model: number }> | null;
    playerInfo?: { roleId: number } | null;
  } | null;
}

/** One challenge. The scores are those before it. Scores and changes of 0 are absent. */
export interface SeekRecord {
  attackId: Id;
  attackName: string;
  aIcon: number;
  aIconOutLine: number;
  attackScore?: number;
  attackChangeScore?: number;
  attackWin: boolean;
  defendId: Id;
  defendName: string;
  dIcon: number;
  dIconOutLine: number;
  defendScore?: number;
  defendChangeScore?: number;
  /** Address of the battle's report. */
  reportId?: string | null;
  time: number;
}

/** The player's season. */
export interface SeekInfo {
  score: number;
  /** A row of `SeekWaySplitGroupConfigLO`; 0 or less before the player has one. */
  group: number;
  dailyAttackTimes: number;
  dailyBuyAttackTimes: number;
  /** How often the opponents were changed today, free or paid. */
  dailyRefreshTimes: number;
  dailyBuyRefreshTimes: number;
  weekAttackTimes?: number;
  /** The reward for the final score has been claimed. */
  drawRankReward: boolean;
  /** Claimed rows of `SeekWayScoreRewardConfigLO`. */
  scoreRewards?: number[] | null;
  attackRecord?: SeekRecord[] | null;
  defendRecord?: SeekRecord[] | null;
  mirrorPlayerVos?: SeekOpponent[] | null;
}

interface AttackResult {
  /** Changes of both scores; absent for none. */
  score?: number;
  defendScore?: number;
  record: SeekRecord;
  seekWayOpponentInfoVos: SeekOpponent[];
}

export interface AttackReply {
  arenaBattleResult: AttackResult;
  battleReport: PackedReport;
  rewardResults?: RewardRecord[];
}

interface Paid {
  costItemResults: RewardRecord[];
}

export interface SeekWayCommands {
  /** Nothing for a player who has no part in the season yet. */
  [Idx.GET_MODULE_INFO](): SeekInfo | null;
  [Idx.REFRESH_OPPONENT](): { seekWayOpponentInfoVos: SeekOpponent[] };
  [Idx.ATTACK_MIRROR](args: { opponentId: Id }): AttackReply | null;
  [Idx.DRAW_SCORE_REWARD](args: { scoreRewardId: number }): RewardRecord[];
  [Idx.BUY_ATTACK_TIMES](args: { times: number }): Paid;
  /** Buys changes of the opponents, whatever its name says. */
  [Idx.BUY_CHALLENGE_TIMES](args: { times: number }): Paid;
  [Idx.DRAW_RANK_REWARD](): RewardRecord[];
}
