import { Int, Lang, list, Text, table } from '../core/table';

/** Rankings, by their type. One without a row is never asked for. */
export const RankingConfigLO = table('RankingConfigLO', {
  id: Text,
  name: Lang,
  /** How many entries of each page are shown; 0 is all. */
  limit: Int,
  /** How a value reads; "$V" stands for it. */
  otherContent: Lang,
  /** The headings above the names and above the values. */
  titles: list(Lang),
});
