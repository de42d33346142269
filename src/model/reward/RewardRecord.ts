/** Names a thing and an amount: a record of the server, a price of a table, or a sum of several. */
export interface RewardRecord {
  /** Name of the `RewardType`. */
  readonly type: string;
  readonly code: number;
  readonly amount: number;
  /** What the model needs to keep the thing. Its form depends on the type. */
  // biome-ignore lint/suspicious/noExplicitAny: each owning model knows the form of its own records
  readonly contents?: any;
  /** Only rewards have this. True: the reward lies in the mail box, and is the player's when they draw the mail. */
  readonly mail?: boolean;
  /** Module id and command that produced a reward, joined by a minus sign. */
  readonly source?: string;
  /** Where the icon flies when the thing is won: a `FlyRewardTag`, set by the feature that shows the reward. */
  meta?: string;
}

/** The server may leave out a list that is empty. */
export interface CostAndReward {
  readonly costs?: readonly RewardRecord[];
  readonly rewards?: readonly RewardRecord[];
}
