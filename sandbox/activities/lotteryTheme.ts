import type { ThemeContent } from '#features/lottery/recruit/records';
import { LotteryThemeConfigLO } from '#tables/lottery/LotteryThemeConfigLO';
import { LotteryThemeRewardConfigLO } from '#tables/lottery/LotteryThemeRewardConfigLO';
import { mailUnclaimed } from '../features/mail';
import { activityType } from '../game/activityType';

/** The themes that open a pool. Their draws are answered in `lottery.ts`. */
export default activityType<ThemeContent>({
  type: 'LOTTERY',
  runs: () => ({ days: 14, repeats: true }),
  content: () => ({ score: 0 }),
  ends({ id, content: { score, hadDrawThemeReward } }, player) {
    const theme = LotteryThemeConfigLO.getMultiOne(['activityId'], [id]);
    const due = LotteryThemeRewardConfigLO.getMulti(['themeId'], [theme?.id]).filter(
      (row) => row.score <= score && !hadDrawThemeReward?.includes(row.id),
    );
    // The theme has no name of its own.
    mailUnclaimed(player, '奇遇奖励', due);
  },
});
