import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { CutAKnifeModuleIdx as Idx } from '#net/protocol/CutAKnifeModuleIdx';

export interface Price {
  type: string;
  code: number;
  amount: number;
}

export interface Helper {
  id: Id;
  name: string;
}

/** The content of its activity. */
export interface BargainContent {
  /** Server milliseconds; 0 or absent while it is not bought. */
  buyTime?: number;
  originalPrice?: Price;
  /** Without an amount it is the full price. */
  curPrice?: Partial<Price>;
  /** The helpers by their ids. */
  playerIds?: Record<Id, Helper>;
  helpCutAmountMap?: Record<Id, number>;
}

/** The `params` of a chat card. */
export interface CardParams {
  /** What a helper sends as `cutId`. */
  id: Id;
  activityId: number;
  /** The end of the activity, in server milliseconds. */
  endTime: number;
}

export interface CutResult {
  cut: number;
  /** The price before this cut. */
  curPrice: Price;
  /** What the helper gets for it. */
  rewardResults?: RewardRecord[];
}

export interface CutPush {
  cut: number;
  help?: Partial<Helper> | null;
}

export interface CutAKnifeCommands {
  [Idx.SEND_CUT_CHAT](args: { activityId: Id; channelId: number }): void;
  [Idx.HELP_CUT](args: { cutId: Id }): CutResult;
  [Idx.BUY_GOODS](args: { activityId: Id }): { rewards: RewardRecord[] };
}
