import type { Order } from '#features/payment/records';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import type { ActivityState } from './ActivityState';

/** One running activity. Times are the server's milliseconds. */
export interface ActivityRecord<Content = unknown> {
  /** Row of `ActivityTypeConfigLO`. */
  id: number;
  startTime: number;
  /** From here on only rewards can be taken. */
  rewardTime: number;
  endTime: number;
  /** Each type has its own. Lists and maps that are empty may be absent. */
  content: Content;
}

export interface ActivityLoginInfo {
  activityInfos?: ActivityRecord[] | Record<Id, ActivityRecord>;
}

/** By activity id. */
export type ActivityContents = Record<Id, unknown>;

export interface ActivityContentPush {
  activityId: number;
  content: unknown;
}

export interface ActivityStatePush {
  activityId: number;
  state: `${ActivityState}`;
}

/** An order has been paid. A type may add fields of its own. */
export interface ActivityCharge {
  activityId: number;
  rewardResult?: RewardRecord[];
}

type Request<Fields> = { activityId: Id } & Fields;
/** Means what the activity's type makes of it; often null, sometimes a JSON text. */
type WithParams<Fields> = Request<Fields> & { otherParams: unknown };

/** What comes back as `unknown` is read by the parser of the activity's type. */
export interface ActivityCommands {
  [Idx.COMMAND_ACTIVITY](args: Request<unknown>): ActivityRecord | null;
  [Idx.COMMAND_ACTIVITY_LIST](): ActivityRecord[];
  [Idx.COMMAND_DRAW_ITEM_REWARD](args: Request<{ itemId: Id | null }>): unknown;
  [Idx.COMMAND_BUY_GOODS](args: WithParams<{ goodsId: Id | null; times: number | null }>): unknown;
  [Idx.COMMAND_FIGHT](args: WithParams<{ fightId: Id | null }>): unknown;
  [Idx.FAKE_FIGHT](args: WithParams<{ fightId: Id }>): unknown;
  [Idx.COMMAND_ORDER](args: WithParams<{ itemId: Id | null; amount: number | null }>): { orderVo: Order };
  [Idx.COMMAND_DRAW_TASK_REWARD](args: Request<{ taskId: Id | null }>): { rewardResults: RewardRecord[] } | null;
  [Idx.COMMAND_OPERATE](args: WithParams<{ itemId: Id | null }>): unknown;
  [Idx.LOTTERY](
    args: Request<{
      lotteryId: Id | null;
      useDiamond: boolean | null;
      free: boolean | null;
      watchAdvertisement: boolean | null;
    }>,
  ): unknown;
  [Idx.LOTTERY_SELECT](args: Request<{ selects: unknown }>): unknown;
  [Idx.WATCH_ADVERTISEMENT_DOUBLE](args: Request<{ multiple: number; paramId: Id | null }>): unknown;
}
