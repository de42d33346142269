import type { Bare, Id } from '#framework/requests/Commands';
import type { CostAndReward, RewardRecord } from '#model/reward/RewardRecord';
import type { CorpsBusinessModuleIdx as Idx } from '#net/protocol/CorpsBusinessModuleIdx';

/** When the treasury is open. Server milliseconds. */
export interface TreasureWindow {
  startTime: number;
  endTime: number;
}

export interface Bargain {
  playerId: Id;
  name: string;
  /** What the member has cut off the price. */
  bargainPrice: number;
  time: number;
}

/** What the treasury sells today. */
export interface Treasure extends TreasureWindow {
  /** A row of `CorpsTreasureConfigLO`. */
  id: number;
  /** The price after all bargains. */
  curPrice: number;
  bargainInfoList?: Bargain[] | null;
  buyMemberIds?: Id[] | null;
  /** What the player has bought today. */
  dailyBuyTimes?: number;
}

/** A member asks the others to help with a treasure box. */
export interface AssistRequest {
  playerBaseVo: { id: Id; name: string };
  treasureBoxLv: number;
  assistIds?: Id[] | null;
}

/** An officer calls the guild to an activity. */
export interface GatherNotice {
  /** The activity's UI id. */
  type: string;
  /** When the activity begins. */
  startTime: number;
}

export interface CorpsBusinessCommands {
  [Idx.GET_MODULE_INFO](): { assistTimes?: number };
  [Idx.REQ_ASSIST](): Bare<number>;
  [Idx.ASSIST_OTHER](args: { target: Id }): RewardRecord[];
  [Idx.GET_REQ_ASSIST_LIST](): AssistRequest[] | null;
  /** What the player's bargain has cut off. */
  [Idx.BARGAIN_PRICE](): number;
  [Idx.BUY_TREASURE](args: { price: number }): CostAndReward | RewardRecord[];
  [Idx.GET_CORPS_TREASURE_INFO](): Treasure | null;
  [Idx.CORPS_NOTICE](args: { type: string }): Bare<number>;
}
