import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import type { RankedPlayer } from '#features/ranking/records';
import type { Bare, Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { FightingPlatformModuleIdx as Idx } from '#net/protocol/FightingPlatformModuleIdx';

export interface PlatformSeason {
  seasonStartDate: number;
  seasonEndDate: number;
  /** As the server sees it. The client goes by the dates. */
  phase?: string | null;
}

/** The player's part in the season. */
export interface PlatformInfo {
  seasonInfo?: PlatformSeason | null;
  /** 0: unranked; the same for the other ranks. */
  rank: number;
  /** The player's best place of all seasons. */
  topRank: number;
  groupFightingRank: number;
  /** The player is admitted to this season. */
  isCanJoin: boolean;
  /** Guess coins. */
  betCoinCount: number;
  /** By the phase of a guess: its coins were taken. */
  betCoinInvalid?: Record<string, boolean> | null;
  dailyWorshipTimes: number;
}

/** A player as they fight. */
export interface Contestant {
  playerId: Id;
  modelInfo: {
    roleId: number;
    name: string;
    /** Fight power. */
    fight: number;
    icon: number;
    /** Frame of the head. */
    iconFragmentId: number;
  };
  units?: { unitType: string; battleMAInfoVos?: BattleMAInfoVo[] | null }[] | null;
}

export interface Bout {
  battleReportUrl?: string | null;
}

/** The player's own match of a round. */
export interface OwnMatch {
  phase: string;
  /** The round in which the player was beaten. After the semi-final there may still be a match for the third place. */
  stopPhase?: string | null;
  /** A missing side isn't known yet. */
  attacker?: Contestant | null;
  defender?: Contestant | null;
  attackerWin?: boolean;
  roundResult?: Bout[] | null;
}

/** The candidates of a guess, and the player's choice. */
export interface GuessInfo {
  /** The guess to which it belongs. */
  phase: string;
  groupId: number;
  players?: Contestant[] | null;
  /** The candidate whom the player has chosen. */
  target?: Id | null;
}

/** A match of a bracket. */
export interface RaceMatch {
  /** In the last round, 2 is the match for the third place. */
  groupId: number;
  /** The match is decided. */
  end: boolean;
  attackerWin?: boolean;
  attackerShowVo?: PlayerBaseVo | null;
  defenderShowVo?: PlayerBaseVo | null;
  roundResults?: Bout[] | null;
}

export type RaceMatches = Record<string, Record<number, RaceMatch[] | null>>;

export interface OwnMatchRecord {
  phase: string;
  attackerVo?: PlayerBaseVo | null;
  defenderVo?: PlayerBaseVo | null;
  /** The player has won. */
  win?: boolean;
  roundResult?: Bout[] | null;
}

export interface GuessRecord {
  /** The phase of the match that decided it. */
  phase: string;
  /** The candidate whom the player had chosen. */
  playerBaseVo?: PlayerBaseVo | null;
  opponent?: PlayerBaseVo | null;
  /** The guess came true. */
  win: boolean;
  /** The chosen player has won the match. */
  battleWin: boolean;
  betAmount: number;
  roundResult?: Bout[] | null;
}

/** One of last season's best. */
export interface FormerBest {
  playerBaseVo?: RankedPlayer | null;
  /** Absent while nobody has worshipped. */
  worshipNum?: number;
}

export interface FightingPlatformCommands {
  [Idx.GET_PLAYER_INFO](): PlatformInfo;
  [Idx.GET_CAN_JOIN](): boolean;
  [Idx.GET_CURRENT_BATTLE](): OwnMatch | null;
  [Idx.GET_BET_INFO](): GuessInfo | null;
  [Idx.BET](args: { targetId: Id; amount: number }): unknown;
  [Idx.DRAW_BET_COIN](): Bare<number>;
  /** The first phase of a tab: the reply has all three. */
  [Idx.GET_KING_BATTLE_RECORD](args: { phase: string; group: number }): RaceMatches;
  /** The races of the season before. */
  [Idx.GET_PRE](args: { phase: string; group: number }): RaceMatches;
  [Idx.GET_PLAYER_BATTLE_RECORD](): OwnMatchRecord[];
  [Idx.GET_BET_RECORD](): GuessRecord[];
  [Idx.WORSHIP](args: { targetId: Id }): RewardRecord[];
  [Idx.GET_PRE_TOP](): FormerBest[];
}
