import { rows } from '#tables/core/TableWriter';
import { RiseSteadilyRewardConfigLO } from '#tables/smallEvents/RiseSteadilyRewardConfigLO';
import { rowsOf } from '../activity/activityRows';
import { art } from '../martialArts/martialArts';
import { RISE_STEADILY } from './activities';

const STEPS = [
  ['布衣', 20, '0_1_50'],
  ['游侠', 100, '2_1401_2'],
  ['豪客', 300, '2_1003_2'],
  ['名宿', 800, '2_1401_8'],
  ['掌门', 2000, '2_1302_1'],
  ['宗师', 5000, art(20)],
  ['盟主', 10_000, art(33)],
] as const;

export default rows(
  RiseSteadilyRewardConfigLO,
  rowsOf(
    RISE_STEADILY,
    STEPS.map(([rank, score, prize], index) => {
      const step = index + 1;
      return {
        score,
        rewards: `${prize},2_1102_${step * 20}`,
        dailyName: `${rank}日俸`,
        dailyRewards: `0_1_${step * 10},0_0_${step * 5000}`,
        giftName: `${rank}厚礼`,
        chargeLimit: 2,
        giftDiscout: `${8 - index}折`,
        costItems: `0_1_${step * 120}`,
        chargeRewards: `2_1401_${step},2_1103_${step * 5},2_1002_${step * 2}`,
      };
    }),
  ),
);
