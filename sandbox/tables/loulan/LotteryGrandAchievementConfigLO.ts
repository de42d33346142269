import { rows } from '#tables/core/TableWriter';
import { LotteryGrandAchievementConfigLO } from '#tables/loulan/LotteryGrandAchievementConfigLO';
import { rowsOf } from '../activity/activityRows';
import { bells, EVIL_HUNT, LOULAN_HUNT } from './activities';

const STEPS = [
  { lotteryTimes: 10, rewards: bells(2) },
  { lotteryTimes: 30, rewards: '2_1401_3' },
  { lotteryTimes: 60, rewards: bells(5) },
  { lotteryTimes: 100, rewards: '2_1302_1' },
  { lotteryTimes: 150, rewards: bells(10) },
  { lotteryTimes: 240, rewards: '2_1302_5' },
];

export default rows(LotteryGrandAchievementConfigLO, [...rowsOf(LOULAN_HUNT, STEPS), ...rowsOf(EVIL_HUNT, STEPS)]);
