import type { PackedReport } from '#battle/view/room/BattleReport';
import type { RankEntry } from '#features/ranking/records';
import type { TeamRecord } from '#features/team/records';
import type { Bare, Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TeamTowerModuleIdx as Idx } from '#net/protocol/TeamTowerModuleIdx';

export interface SeasonInfo {
  /** Row of `TeamTowerDifficultyConfigLO`. */
  difficult: number;
  endTime: number;
}

/** The levels by their difficulty. */
type Levels = Record<number, number>;
type Drawn = Record<number, number[]>;

/** What a player has done. All but `passDraws` begins anew with each season. */
export interface ClimberRecord {
  /** The highest level that the player has passed. */
  passDungeons: Levels;
  /** Rows of `TeamTowerConfigLO`. */
  passDraws: Drawn;
  serviceDraws: Drawn;
  /** Victories as the captain. */
  battleTimes: number;
  /** Victories in the teams of others. */
  helpTimes: number;
  /** Rows of `TeamTowerTaskConfigLO`. */
  taskDraws: number[];
}

export interface TowerRecord {
  vo: SeasonInfo;
  playerInfo: ClimberRecord;
  /** The highest level that any team of the server has passed. */
  servicePassDungeons: Levels;
}

/** What a team's record says of its climb. */
export interface TowerTeamInfo {
  /** The level that it challenges next. */
  level: number;
  /** The highest that each member has passed. */
  levelMap?: Record<string, number> | null;
}

/** A level that the server has fought for the whole team: a chain of duels. */
export interface TowerResult {
  /** Row of `TeamTowerConfigLO`. */
  configId: number;
  win?: boolean;
  captainId: Id;
  battleReports?: PackedReport[] | null;
}

/** A martial art of a member, as the team's lineup shows it. */
export interface TowerArt {
  id: Id;
  baseId: number;
  level: number;
  star: number;
  slotId: number;
}

export interface TowerLineupEntry {
  /** The slot. */
  index: number;
  playerId: Id;
  battleMAInfo: TowerArt;
}

/** The martial arts that the whole team fights with. */
export interface TowerLineup {
  /** The member who takes the field. */
  playerId: Id;
  martialArts: TowerLineupEntry[];
  martialArtsXinFa: TowerLineupEntry[];
  martialArtsQingGong?: TowerLineupEntry | null;
}

export interface TowerDeployment {
  deployInfo: { playerId: Id; slotId: number; id: Id }[];
  playerId: Id;
}

export interface TeamTowerCommands {
  [Idx.INFO](): TowerRecord;
  [Idx.CREATE_TEAM](args: { teamName: string; configId: number }): TeamRecord;
  [Idx.CHALLENGE](): void;
  [Idx.DRAW_REWARD](args: { configIds: number[] }): RewardRecord[];
  [Idx.DRAW_SERVICE_REWARD](args: { configIds: number[] }): RewardRecord[];
  [Idx.DRAW_TASK_REWARD](args: { configIds: number[] }): RewardRecord[];
  /** The members of the team that has passed the most. */
  [Idx.SHOW_SERVICE_PASS_PLAYER](): PlayerBaseVo[];
  [Idx.MARTIALARTS_SHOW](): { teamTowerDeployInfoVo: TowerLineup; playerMartialArts?: Record<string, TowerArt[]> };
  [Idx.DEPLOY](args: { params: TowerDeployment }): Bare<number>;
}

/** A team in the ranking; its value is the level that it has reached. */
export interface TowerRankEntry extends RankEntry {
  name: string;
  players?: PlayerBaseVo[] | null;
}
