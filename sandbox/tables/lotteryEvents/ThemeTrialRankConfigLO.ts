import { rows } from '#tables/core/TableWriter';
import { ThemeTrialRankConfigLO } from '#tables/lottery/ThemeTrialRankConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { THEME_TRIAL } from './activities';

export default rows(
  ThemeTrialRankConfigLO,
  rowsOf(THEME_TRIAL, [
    { rank: 1, rewards: `${art(25)},0_1_2000,2_1401_20` },
    { rank: 2, rewards: `${art(19)},0_1_1200,2_1401_12` },
    { rank: 4, rewards: '0_1_800,2_1401_8' },
    { rank: 11, rewards: '0_1_400,2_1401_4' },
    { rank: 51, rewards: '0_1_200,2_1401_2' },
  ]),
);
