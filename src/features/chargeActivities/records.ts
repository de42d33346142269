import type { DrawnLevels } from '#features/fund/records';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';

export interface Drawn {
  rewardResults?: RewardRecord[];
}

/** After a charge the server pushes the new sum alone, as a number. */
export interface AccumulatedContent {
  /** What was charged, in fen: hundredths of a yuan. */
  accumulateMoney?: number;
  draws?: Id[];
}

/** Its `draws` are those of today. */
export interface WelfareContent extends AccumulatedContent {
  /** By tier: when it was drawn last. */
  drawRecords?: Record<Id, number>;
}

export interface ChargeLotteryContent extends AccumulatedContent {
  /** Draws that are left. */
  times?: number;
  /** The prizes, in the order in which they were won. */
  lotterySet?: Id[];
  /** The thresholds that have given their draw. */
  timeDraws?: Id[];
}

export interface ChargeLotteryResult extends Drawn {
  /** The prize that was drawn. */
  additional: Id;
}

export interface ChargeSignContent extends DrawnLevels {
  /** The pack has been bought. */
  chargeStatus?: boolean;
  activityLoginDay?: number;
}

export interface ChargeSignDrawn extends Drawn {
  additional?: DrawnLevels;
}

/** By amount in fen: on how many days it was charged. After a charge the server pushes this alone. */
export type MoneyTimes = Record<Id, number>;

export interface ContinuousChargeContent {
  info?: {
    /** What was charged today, in fen. */
    money?: number;
    moneyTimes?: MoneyTimes;
    draws?: Id[];
  };
}
