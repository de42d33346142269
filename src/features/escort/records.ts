import type { PackedReport } from '#battle/view/room/BattleReport';
import type { Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { EscortModuleIdx as Idx } from '#net/protocol/EscortModuleIdx';
import type { Route } from './map/journey';

export interface RobAttempt {
  playerBaseVo: Pick<PlayerBaseVo, 'id' | 'name'>;
  robSuccess: boolean;
}

/** Times are the server's, in milliseconds. */
export interface SilverCart extends Route {
  playerBaseVo: PlayerBaseVo;
  quality: number;
  createTime: number;
  /** What the cart carries. */
  rewards?: RewardRecord[] | null;
  robPlayerBaseVos?: RobAttempt[] | null;
  /** The owner's guild. */
  cropName?: string | null;
}

/** A robbery of one of the player's carts. */
export interface RobberyRecord {
  reportId: Id;
  timestamp: number;
  playerVo: { id: Id; name: string };
  /** The quality of the robbed cart. */
  quality: number;
  /** What was taken. */
  botReward?: RewardRecord[] | null;
}

/** A robbery as it is pushed. */
export interface Robbery extends RobberyRecord {
  /** What is left of the cart's load. */
  reward?: RewardRecord[] | null;
}

export interface EscortInfo {
  /** The group of carts. */
  flag: number;
  doubleStartTime: number;
  doubleEndTime: number;
  /** Left today; revenge counts as a rob. */
  escortTimes: number;
  robTimes: number;
  buyTimes?: number;
  /** The carts on the road; the player's own stays until its reward is drawn. */
  list?: SilverCart[] | null;
  reportVo?: { list?: RobberyRecord[] | null } | null;
}

/** The cart that is being prepared. */
export interface CarInfo {
  quality: number;
  /** The load of each quality. */
  rewards?: Record<number, RewardRecord[]> | null;
}

interface StartEvent {
  time: number;
  quality: number;
  id: Id;
  name: string;
}

export interface RobEvent {
  time: number;
  quality: number;
  robId: Id;
  robName: string;
  beRobId: Id;
  beRobName: string;
  success: boolean;
}

export type WorldEvent = StartEvent | RobEvent;

export interface RobResult {
  robTimes: number;
  /** A finished battle. */
  battleReport?: PackedReport | null;
  rewardResult?: RewardRecord[] | null;
}

export interface EscortCommands {
  [Idx.COMMAND_GETINFO](): EscortInfo;
  [Idx.COMMAND_ESCORT](): { leftEscortTimes: number; silverCartVo: SilverCart };
  [Idx.COMMAND_ROB](args: { target: Id }): RobResult;
  [Idx.COMMAND_LEVELUPQUALITY](): { quality: number };
  [Idx.COMMAND_CAR_INFO](): CarInfo;
  /** With `speed` the cart arrives at once, for a price. */
  [Idx.COMMAND_DRAW_REWARD](args: { speed: boolean }): { rewards: RewardRecord[] };
  [Idx.COMMAND_ONE_KEY_ORANGE](): { quality: number };
  [Idx.COMMAND_REVENGE](args: { reportId: Id }): RobResult & { removeReport?: boolean };
  [Idx.VIEW_EVENT](): WorldEvent[] | null;
  [Idx.COMMAND_OTHER_CAR_INFO](args: { target: Id }): SilverCart | null;
}
