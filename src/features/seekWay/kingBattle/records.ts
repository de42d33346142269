import type { PackedReport } from '#battle/view/room/BattleReport';
import type { RankedPlayer } from '#features/ranking/records';
import type { Bare, Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { KingBattleModuleIdx as Idx } from '#net/protocol/KingBattleModuleIdx';

/** Phases travel by name. */
export interface KingBattleSeason {
  phase: string;
  seasonStartDate: number;
}

export interface KingBattleLogin {
  currentPhase?: string | null;
  /** 0: there was no king battle yet. */
  seasonStartDate: number;
  dailyWorshipTimes: number;
  seaElectionFightTimes: number;
  /** The player takes part. */
  canJoin: boolean;
}

export interface KingBattleInfo {
  phase: string;
  /** Guess coins. */
  betCoinCount: number;
  /** Until this time the last drawn coins are valid; 0 when none were drawn. */
  betCoinInvalidTime: number;
  drawRankReward: boolean;
}

interface Bout {
  /** Name of a `BattleResult`. */
  battleResult: string;
  battleReportUrl?: string | null;
}

export interface KingMatch {
  battleId: Id;
  attackerId?: Id | null;
  defenderId?: Id | null;
  /** A missing side is a bye. */
  attackerShowVo?: PlayerBaseVo | null;
  defenderShowVo?: PlayerBaseVo | null;
  /** Coins that all players have bet on each side; absent while there are none. */
  aBetAmount?: number;
  dBetAmount?: number;
  /** The match is decided. */
  end: boolean;
  attackerWin?: boolean;
  roundResults?: Bout[] | null;
}

export interface Bet {
  battleId: Id;
  /** The player who is to win. */
  target: Id;
  betAmount: number;
}

interface Fighter {
  showInfo?: { id: Id } | null;
}

/** The player's own match. */
export interface CurrentBattle {
  attacker?: Fighter | null;
  defender?: Fighter | null;
  roundResult?: Bout[] | null;
  attackerWin?: boolean;
}

/** An entry of the king battle's ranking has no `playerVo`. */
export interface KingRankEntry extends RankedPlayer {
  boundary: number;
  /** Absent while nobody has worshipped. */
  beWorshipTimes?: number;
}

/** The matches by phase, then by group of eight. */
export type KingMatches = Record<string, Record<number, KingMatch[]>>;

export interface KingBattleCommands {
  [Idx.GET_CURRENT_BATTLE](): CurrentBattle;
  [Idx.GET_BET_INFO](): unknown;
  [Idx.GET_CURRENT_BAT_COINS](): number;
  [Idx.BET](args: { battleId: Id; targetId: Id; amount: number }): unknown;
  /** The first phase of a tab: the reply has all three. Nothing before there are any. */
  [Idx.GET_KING_BATTLE_RECORD](args: { phase: string; group: number }): KingMatches | null;
  [Idx.GET_RANK_LIST](): unknown;
  [Idx.GET_PLAYER_BATTLE_RECORD](): KingMatch[];
  /** Nothing for a player who hasn't bet yet. */
  [Idx.GET_BET_RECORD](): Bet[] | null;
  [Idx.WORSHIP](args: { targetId: Id }): RewardRecord[];
  [Idx.GET_PLAYER_INFO](): KingBattleInfo | null;
  [Idx.ENTRY_PLAY](): Bare<number>;
  [Idx.EXIT_PLAY](): Bare<number>;
  [Idx.GET_CAN_JOIN](): boolean;
  [Idx.GET_OPPONENT](): Fighter;
  [Idx.SEA_ELECTION_BATTLE](): { battleReport: PackedReport };
  /** A group of the season, not one of eight. */
  [Idx.GET_PRE_KING_BATTLE_RECORD](args: { groupId: number }): { playerBaseVo?: KingRankEntry | null } | null;
  [Idx.DRAW_RANK_REWARD](): RewardRecord[];
  [Idx.DRAW_BET_COIN](): Bare<number>;
}
