import { Lang, Text, table } from '../core/table';

/** The difficulties into which the chapters of the daily copies fall. */
export const DailySingleDifficultyLO = table('DailySingleDifficultyLO', {
  id: Text,
  diffName: Lang,
  frontColor: Text,
  iconImg: Text,
  iconXzImg: Text,
  bgImg: Text,
});
