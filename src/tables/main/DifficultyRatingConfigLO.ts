import { list, Text, table } from '../core/table';

/** What a difficulty changes, by the name of the mode. */
export const DifficultyRatingConfigLO = table('DifficultyRatingConfigLO', {
  id: Text,
  openConditionId: Text,
  increaseAttrs: list(Text),
});
