import type { Bare, Id } from '#framework/requests/Commands';
import type { PlayerModuleIdx as Idx } from '#net/protocol/PlayerModuleIdx';
import type { CostAndReward, RewardRecord } from '../reward/RewardRecord';
import type { OtherPlayerInfo } from './OtherPlayerInfo';

/** `configId` is the row of the item to wear. */
export interface PlayerCommands {
  [Idx.COMMAND_CHANGE_ICON](args: { configId: number }): void;
  [Idx.COMMAND_CHANGE_ICON_OUTLINE](args: { configId: number }): void;
  [Idx.COMMAND_CHANGE_CHAT_BUBBLE](args: { configId: number }): void;
  [Idx.COMMAND_USE_TITLE](args: { configId: number }): void;
  [Idx.COMMAND_TAKEOFF_TITLE](): void;
  [Idx.COMMAND_RENAME](args: { name: string }): CostAndReward;
  /** Gives a guest a name and a figure. */
  [Idx.COMMAND_VISITOR_MIDIFY](args: { name: string; role: number }): { name: string; role: number };
  [Idx.COMMAND_DECLARATION](args: { declaration: string; show: boolean }): void;
  [Idx.CHANGE_SEX](args: { sex: string }): void;
  [Idx.UNLOCK_ROLE](args: { roleId: number }): CostAndReward;
  [Idx.CHANGE_ROLE](args: { roleId: number }): Bare<number>;
  [Idx.VIEW_OTHER](args: { otherId: Id }): OtherPlayerInfo;
  [Idx.COMMAND_DRAW_SMALL_ROUTINE_REWARD](args: { key: string }): RewardRecord[];
  [Idx.CHANGE_JOB](args: { jobType: number }): void;
  [Idx.UP_LEVEL_SUIT](args: { suitId: number }): CostAndReward;
  [Idx.UNLOCK_SCENE](args: { sceneId: number }): void;
  [Idx.CHANGE_SCENE](args: { sceneId: number }): void;
}
