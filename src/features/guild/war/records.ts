import type { PackedReport } from '#battle/view/room/BattleReport';
import type { Bare, Id } from '#framework/requests/Commands';
import type { CorpsFlag } from '#model/guild/CorpsFlagBaseCell';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { CorpsMatchModuleIdx as Idx } from '#net/protocol/CorpsMatchModuleIdx';

/** The dates of a season and of its latest round, in server milliseconds. */
export interface WarTimes {
  seasonStartTime: number;
  seasonEndTime: number;
  /** The members take their places; then the officers fill the others; then everybody attacks. */
  startTime: number;
  memberDefEndTime: number;
  battleTime: number;
  endTime: number;
}

export interface WarInfo {
  activityInfo?: WarTimes | null;
  /** Attacks of this round that the player has lost. */
  challengeTime: number;
  /** Defenders that the player has defeated. */
  winTimes: number;
  /** Rounds that the guild has won. */
  corpsWinTimes: number;
  achieveDrawIds?: number[];
  corpsAchieveDrawIds?: number[];
  /** Too few guilds have come for a round. */
  notStar?: boolean;
}

export interface WarGuild extends CorpsFlag {
  /** 0 or below is the mirror of a guild. */
  corpsId: Id;
  name: string;
  /** The stars of this round. */
  star: number;
  /** The score of the season. */
  score: number;
}

export interface WarPairing {
  owner: WarGuild;
  opponent: WarGuild;
}

export interface CorpsMatchDefenderRecord {
  fortressId: number;
  /** 0 or below is a guard in the place of a member. */
  defPlayerId: Id;
  fighterMirror: { playerInfo: PlayerBaseVo };
  /** The defender is defeated. */
  broken: boolean;
}

export interface FortressRecord {
  fortressId: number;
  buffId?: number;
  isBroken?: boolean;
  /** Absent where nobody stands. */
  players?: CorpsMatchDefenderRecord[];
}

export interface CorpsMatchSideInfo {
  corpsMathFortressInfoVoMap?: Record<number, FortressRecord>;
  /** The enemy's fortresses that this side has marked. */
  tabFortressList?: number[] | null;
  /** The members who have attacked in this round, and how many did in the last. */
  joinPlayers?: Id[] | null;
  lastJoinPlayerSize?: number;
}

export interface WarChallenge {
  obtainStar: number;
  battleReport: PackedReport;
  rewardResult?: RewardRecord[] | null;
  /** The fortress has fallen. The spelling is the server's. */
  isBorken: boolean;
}

/** An attack of anybody. */
export interface WarLine {
  attackCorpsId: Id;
  attackerId: Id;
  attackerName: string;
  defenderFortressId: number;
  defenderPlayerId: Id;
  /** Absent for guards. */
  defendName?: string | null;
  obtainStar: number;
  /** The defender is defeated. */
  kill?: boolean;
  /** The fortress has fallen. */
  broken: boolean;
  time: number;
}

/** How a round has ended. */
export interface WarRound extends CorpsFlag {
  ownerObtain: number;
  opponentStar: number;
  ownerInitScore: number;
  ownerObtainScore: number;
  opponentInitScore: number;
  opponentObtainScore: number;
  opponentId: Id;
  opponentName: string;
}

/** A place in one of the guild's fortresses has another holder. */
export type WarPlaceChange = Pick<CorpsMatchDefenderRecord, 'fortressId' | 'defPlayerId' | 'fighterMirror'> & {
  lastDefPlayerId: Id;
};

export interface WarMark {
  fortressId: number;
  isTab: boolean;
}

export interface CorpsMatchCommands {
  [Idx.GET_MODULE_INFO](): WarInfo;
  [Idx.GET_MATCH_INFO](): WarPairing;
  [Idx.GET_OPPONENT_INFO](args: { viewSelf: boolean }): CorpsMatchSideInfo;
  [Idx.CHALLENGE](args: { fortressId: number; selectPlayerId: Id }): WarChallenge;
  [Idx.VIEW_TOTAL_RECORD](): WarRound[] | null;
  [Idx.VIEW_RECORD](): WarLine[] | null;
  [Idx.IN_FORTRESS](args: { fortressId: number }): void;
  [Idx.OUT_FORTRESS](): Bare<number>;
  [Idx.SELECT_IN_FORTRESS](args: { fortressId: number; selectPlayerIds: Id[] }): void;
  [Idx.SELECT_OUT_FORTRESS](args: { selectPlayerId: Id }): void;
  [Idx.TAB_FORTRESS](args: WarMark): void;
  [Idx.DRAW_ACHIEVE](args: { achieveIds: number[] }): RewardRecord[];
  [Idx.DRAW_CORPS_ACHIEVE](args: { achieveIds: number[] }): RewardRecord[];
}
