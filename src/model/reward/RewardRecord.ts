/** Anything that names a thing and how many of it: a server record, a price of a table, a merged sum. */
export interface RewardRecord {
  /** Name of the `RewardType`. */
  readonly type: string;
  readonly code: number;
  readonly amount: number;
  /** What the owning model needs to keep the thing; its form depends on the type. */
  // biome-ignore lint/suspicious/noExplicitAny: each owning model knows the form of its own records
  readonly contents?: any;
  /** Only rewards have it. True: it lies in the mail box and is credited when the mail is drawn. */
  readonly mail?: boolean;
  /** Module id and command that produced a reward, joined by a minus sign. */
  readonly source?: string;
  /** Where its icon flies when it is gained: a tag of the fly effect. The feature that shows it writes it. */
  meta?: string;
}

/** The server may leave out either while it is empty. */
export interface CostAndReward {
  readonly costs?: readonly RewardRecord[];
  readonly rewards?: readonly RewardRecord[];
}
