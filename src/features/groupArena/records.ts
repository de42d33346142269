import type { PackedReport } from '#battle/view/room/BattleReport';
import type { Id } from '#framework/requests/Commands';
import type { Avatar } from '#model/player/view/PlayerHead';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { GroupArenaModuleIdx as Idx } from '#net/protocol/GroupArenaModuleIdx';
import type { SeasonStateName } from './GroupArenaState';

/** What all players have in common. The dates are server milliseconds. */
export interface LeagueSeason {
  state: SeasonStateName;
  season: number;
  qualificationEndTime: number;
  groupEndTime: number;
  arenaEndTime: number;
  settlementEndTime: number;
  stopEndTime: number;
}

/** The lineup of another player that may be challenged. */
export interface LeagueOpponent {
  /** Its place among those on offer: a row of `GroupArenaMatchRuleConfigLO`. */
  id: number;
  mirror: {
    id: Id;
    name: string;
    /** Fight power. */
    fight: number;
    mirrorFighter?: { modelInfo?: { roleId?: string | number; modelId?: string | number } | null } | null;
  };
}

type LeaguePlayer = Avatar & { name: string };

export interface LeagueRecord {
  attack: LeaguePlayer;
  defend: LeaguePlayer;
  /** Name of a `BattleResult`. */
  result: string;
  /** What the battle has changed; absent when it was nothing. */
  attackIntegral?: number;
  defendIntegral?: number;
  battleReportUrl?: string | null;
}

export interface LeagueInfo {
  /** 0 before the player has one. */
  level?: number | null;
  integral: number;
  /** The challenges of this week. */
  challengeTimes: number;
  weekAttackTimes?: number | null;
  worship: number;
  /** How often other opponents were asked for today. */
  refresh: number;
  /** Whether the player takes part in this season. */
  join: boolean;
  /** The boxes that were opened. */
  drawTasks?: number[] | null;
  opponents?: Record<string, LeagueOpponent> | null;
  globalVo?: LeagueSeason | null;
}

export interface GroupArenaCommands {
  [Idx.GET_INFO](): LeagueInfo | null;
  [Idx.MATCH_OPPONENTS](): { opponentVos?: LeagueOpponent[]; costItemResults: RewardRecord[] };
  /** `opponentId` is the id of a mirror. */
  [Idx.CHALLENGE](args: { opponentId: Id }): {
    battleReport: PackedReport;
    newOpponentVos?: LeagueOpponent[];
    costItemResults?: RewardRecord[];
  };
  /** The newest first. */
  [Idx.GET_RECORDS](): LeagueRecord[] | null;
  /** Pays all boxes that have been reached, whichever is named. */
  [Idx.DRAW_TASK_REWARD](args: { configId: number }): RewardRecord[];
  [Idx.WORSHIP](): RewardRecord[];
}
