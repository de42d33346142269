import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';

export interface SuperWheelContent {
  /** Free draws left today. */
  freeNum?: number;
  /** All draws so far. */
  lotteryNum?: number;
  /** The boxes that have been opened. */
  drawSet?: Id[];
}

export interface SuperWheelDraw {
  rewards: RewardRecord[];
  /** The slot that each draw has hit. */
  addition?: Id[];
}

export interface OpenedBoxes {
  rewardResults: RewardRecord[];
  additional?: Id[];
}

/** One line of the public list of results. */
export interface SpinRecord {
  name: string;
  rewardId: number;
  multiId: number;
}

export interface LuckyWheelContent {
  info?: {
    /** Fen charged during the event. */
    money?: number;
    /** The charge targets that have been collected. */
    tasks?: Id[];
  };
  /** The oldest first. */
  records?: SpinRecord[];
}

/** The money that has been charged, a player's result, or the whole content. */
export type LuckyWheelPush = number | string | SpinRecord | LuckyWheelContent | null;

export interface LuckySpin {
  rewards: RewardRecord[];
  content?: Omit<SpinRecord, 'name'> | null;
}
