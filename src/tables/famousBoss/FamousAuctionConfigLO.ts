import { Int, Rewards, table } from '../core/table';

/** What the auction after the event offers, by how far the boss was beaten. */
export const FamousAuctionConfigLO = table('FamousAuctionConfigLO', {
  id: Int,
  /** The age of the server in days from which the row holds. */
  days: Int,
  /** The share of its life that the boss has left, in per cent. */
  hpPer: Int,
  /** How many of the goods come, by chance. */
  randomNum: Int,
  previewList: Rewards,
});
