import type { Bare, Id } from '#framework/requests/Commands';
import type { TaskInfos } from '#main/tasks/records';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { InstallationModuleIdx as Idx } from '#net/protocol/InstallationModuleIdx';
import type { InstallationResourceModuleIdx as ResourceIdx } from '#net/protocol/InstallationResourceModuleIdx';
import type { QueueRecord } from '../queues/records';

/** Companion ids by their place, which counts from 0. */
export type Stations = Record<number, Id>;
export type StationChanges = Record<number, Id | null>;

/** One building. Before it is bought, there is a place for it, without an id. */
export interface BuildingRecord {
  id?: Id;
  /** The kind of building. */
  baseId: number;
  /** Among those of its kind, from 1. */
  index: number;
  level: number;
  /** End of its construction, in server milliseconds. Upgrades run in a queue. */
  levelUpCdTime?: number;
  /** When it last yielded something by itself. */
  autoGatherTime?: number;
  entryPetIds?: StationChanges | null;
  /** Levels by the id of the piece; one that was never raised is missing. */
  furnitures?: Record<number, number> | null;
}

export interface HomesteadInfo {
  installationVos?: BuildingRecord[];
  taskTaskInfos?: TaskInfos;
}

export interface LevelUpPush {
  baseId: number;
  installId: Id;
  level: number;
}

export interface AutoRewardPush {
  installationBaseId: number;
  installationId: Id;
  autoGatherTime: number;
  rewardResults?: RewardRecord[];
}

export interface InstallationCommands {
  [Idx.COMMON_INFO](): { installationVos?: BuildingRecord[] };
  [Idx.COMMON_BUY](args: { baseId: number; index: number }): { installationVo: BuildingRecord; costs: RewardRecord[] };
  /** `immediate`: for gold, without a queue. The level comes by a push. */
  [Idx.COMMON_LEVEL_UP](args: { installationId: Id; immediate: boolean }): {
    timeQueueVo: QueueRecord | null;
    costs: RewardRecord[];
  };
  /** A place that is left gets nobody. */
  [Idx.ENTER](args: { installationId: Id; index2PetId: StationChanges }): Bare<number>;
  [Idx.LEAVE](args: { installationId: Id; index: number }): Bare<number>;
  [Idx.FURNITURE_LEVEL_UP](args: { installId: Id; furnitureId: number }): { costs: RewardRecord[] };
  [Idx.DRAW_TASK_REWARD](args: { taskId: number }): RewardRecord[];
}

/** What has gathered in a building. */
export interface StockRecord {
  installId: Id;
  /** When the server last counted it. */
  lastUpdateTime: number;
  /** The units of time that are in `num`. */
  rewardTimes: number;
  num: number;
}

export type StockRecords = StockRecord[] | Record<string, StockRecord>;

export interface ResourceInfo {
  resourcesMap?: StockRecords;
}

export interface InstallationResourceCommands {
  [ResourceIdx.COMMAND_GATHER](args: { installIds: Id[] }): { results?: StockRecord[]; rewardResults?: RewardRecord[] };
  [ResourceIdx.COMMAND_SHOW_RESOURCE](args: { installIds: Id[] }): StockRecord[] | null;
}
