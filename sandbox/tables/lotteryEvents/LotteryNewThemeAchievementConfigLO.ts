import { rows } from '#tables/core/TableWriter';
import { LotteryNewThemeAchievementConfigLO } from '#tables/lottery/LotteryNewThemeAchievementConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { insights, THEME_ARTS, THEME_LOTTERY, themeGrandId } from './activities';

const STEPS = [10, 30, 50, 80, 120, 200];

export default rows(
  LotteryNewThemeAchievementConfigLO,
  rowsOf(
    THEME_LOTTERY,
    [...THEME_ARTS.map((id) => art(id)), '2_1302_5'].flatMap((grand, place) =>
      [insights(2), '2_1401_3', insights(5), art(19), insights(10), grand].map((rewards, step) => ({
        grandId: themeGrandId(place),
        lotteryTimes: STEPS[step] ?? 0,
        rewards,
      })),
    ),
  ),
);
