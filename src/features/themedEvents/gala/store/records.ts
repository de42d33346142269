import type { LimitedContent } from '#features/gifts/records';

/** What was spent, by type and code. */
export type Spent = Record<string, Record<number, number>>;

export interface StoreContent extends LimitedContent {
  /** What the player has paid in the activity. */
  cost?: Spent;
}
