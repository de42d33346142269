import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TimeQueueModuleIdx as Idx } from '#net/protocol/TimeQueueModuleIdx';
import type { BuildingRecord } from '../buildings/records';

/** A queue, which works one job after the other. */
export interface QueueRecord {
  /** Unique among those of its type. */
  key: Id;
  /** Name of a `TimeQueueType`. */
  timeQueueType: string;
  /** The end of the job, in server milliseconds; 0 or empty without one. */
  endTime: number;
  /** The building as it was when the job began. */
  content?: BuildingRecord | null;
  /** The end of the rental; -1 for a queue that is the player's own. */
  timeQueueEndTime: number;
  requestHelp?: boolean;
}

export interface TimeQueueInfo {
  timeQueueInfos?: QueueRecord[];
  /** How many were rented, by type. */
  timeQueueBuyTimes?: Record<string, number>;
}

interface SpedUp {
  endTime: number;
  costs: RewardRecord[];
}

export interface TimeQueueCommands {
  [Idx.USE_ITEM_TO_SPEED_UP](args: { timeQueueType: string; key: Id; itemId: number; num: number }): SpedUp;
  /** `amount` counts minutes. */
  [Idx.USE_GOLD_TO_SPEED_UP](args: { timeQueueType: string; key: Id; amount: number }): SpedUp;
  [Idx.CANCEL_TIME_QUEUE](args: { timeQueueType: string; key: Id }): unknown;
  [Idx.REQUEST_HELP](args: { type: string; key: Id }): unknown;
  [Idx.HELP_OTHER_SEED_UP](args: { other: Id; type: string; key: Id }): unknown;
  /** The queue comes as a reward, or by itself. */
  [Idx.BUY_TIME_QUEUE](args: { type: string }): {
    costs: RewardRecord[];
    rewards: RewardRecord[];
    timeQueueVo?: QueueRecord;
  } | null;
}
