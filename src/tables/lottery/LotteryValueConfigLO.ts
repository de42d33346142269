import { constants, Int, Lang, list, Text } from '../core/table';

export const LotteryValueConfigLO = constants('LotteryValueConfigLO', {
  NORMAL_LOTTERY_SPECIAL_ICON: Text,
  NORMAL_LOTTERY_BANNER_ICON: Text,
  NORMAL_LOTTERY_BANNER_NAME: Lang,
  /** The pools of the camps, as they stand side by side. */
  CAMP_LOTTERY_TYPES: list(Text),
  /** How many draws each great art of the permanent pool takes. */
  LOTTERY_SPECIAL_TOTAL_PRO: Int,
});
