import { Int, Lang, Text, table } from '../core/table';

/** Reborn palaces, by their activity. */
export const RebornPalaceBaseConfigLO = table('RebornPalaceBaseConfigLO', {
  id: Int,
  roundLimit: Int,
  /** What is counted and its unit, joined by ":". */
  desc: Lang,
  costImg: Text,
  /** The common gifts that are sold beside it. */
  giftActivityId: Int,
});
