import { Int, Text, table } from '#tables/core/table';

/** The functions whose opening is celebrated, by their UI id. */
export const FunctionOnConfigLO = table('FunctionOnConfigLO', {
  id: Text,
  /** From 1. Raising it plays the unlock once more for those who have seen it. */
  version: Int,
  titleImg: Text,
  showImg: Text,
});
