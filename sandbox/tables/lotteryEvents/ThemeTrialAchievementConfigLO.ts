import { rows } from '#tables/core/TableWriter';
import { ThemeTrialAchievementConfigLO } from '#tables/lottery/ThemeTrialAchievementConfigLO';
import { rowsOf } from '../activity/activityRows';
import { insights, THEME_TRIAL } from './activities';

export default rows(
  ThemeTrialAchievementConfigLO,
  rowsOf(THEME_TRIAL, [
    { damageValue: 5000, rewards: '0_0_20000' },
    { damageValue: 20_000, rewards: insights(1) },
    { damageValue: 50_000, rewards: '2_1102_40' },
    { damageValue: 100_000, rewards: insights(2) },
    { damageValue: 300_000, rewards: '2_1401_2' },
    { damageValue: 600_000, rewards: insights(5) },
  ]),
);
