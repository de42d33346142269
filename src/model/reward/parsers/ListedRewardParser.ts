import type { TableRow } from '#tables/core/TableRow';
import { RewardItemLO } from '#tables/item/RewardItemLO';
import { KeptRewardParser } from '../KeptRewardParser';

export type RewardItemRow = TableRow<typeof RewardItemLO>;

/** Things without a table of their own. One common table describes them, by type and code. */
export abstract class ListedRewardParser extends KeptRewardParser<RewardItemRow> {
  override get lo(): RewardItemRow | undefined {
    return RewardItemLO.get(`${this.type}_${this.code}`);
  }

  get rewardItem(): RewardItemRow | undefined {
    return this.lo;
  }
}
