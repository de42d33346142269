import type { PackedReport } from '#battle/view/room/BattleReport';
import type { Id } from '#framework/requests/Commands';
import type { TaskInfos } from '#main/tasks/records';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { AbattoirModuleIdx as Idx } from '#net/protocol/AbattoirModuleIdx';

/** A player who can be challenged, or swept when they stand below. */
export interface AbattoirOpponent {
  rank: number;
  /** 0 or less is a mystery player, whom the server has made up. */
  id: Id;
  fighterShowVo?: { playerInfo?: Partial<PlayerBaseVo> } | null;
}

export interface AbattoirInfo {
  /** The best place of the season; 0 or less before the first. */
  historyRank: number;
  /** How often other opponents were asked for today. */
  dailyRefreshTimes: number;
  /** Stages whose reward was claimed. */
  rankStages?: number[] | null;
  /** The start of the season. */
  startTime: number;
  endTime: number;
  weekAttackTimes?: number | null;
  /** The tasks of the week. */
  tasks?: TaskInfos | null;
}

export type AbattoirSide = Pick<PlayerBaseVo, 'id' | 'name' | 'icon' | 'iconOutLine' | 'score'>;

export interface AbattoirRecord {
  attack?: AbattoirSide | null;
  defend?: AbattoirSide | null;
  /** The attacker's place before the battle; 0 or less without one. */
  attackRank: number;
  defendRank: number;
  /** Name of a `BattleResult`. */
  result: string;
  battleReportUrl?: string | null;
}

export interface AbattoirFought {
  /** The player's place after the battle. */
  curRank: number;
  battleReport: PackedReport;
  rewardResults: RewardRecord[];
  opponentInfos: AbattoirOpponent[];
  costItemResults: RewardRecord[];
}

export interface AbattoirCommands {
  [Idx.GET_MODULE_INFO](): AbattoirInfo;
  [Idx.REFRESH_OPPONENT](): { opponentInfos: AbattoirOpponent[]; costItemResults: RewardRecord[] };
  /** `rank` is that of the opponent. */
  [Idx.CHALLENGE_OPPONENT](args: { rank: number }): AbattoirFought;
  [Idx.SWEEP](args: { times: number }): { rewardResults: RewardRecord[]; costItemResults: RewardRecord[] };
  /** The oldest first. */
  [Idx.VIEW_RECORDS](): AbattoirRecord[];
  [Idx.GET_OPPONENT_INFO](): AbattoirOpponent[];
  /** `rank` is the id of the stage. */
  [Idx.DRAW_STAGE_REWARD](args: { rank: number }): RewardRecord[];
  [Idx.DRAW_TASK_REWARD](args: { taskId: number }): RewardRecord[];
}
