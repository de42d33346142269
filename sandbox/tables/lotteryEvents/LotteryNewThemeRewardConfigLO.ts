import { rows } from '#tables/core/TableWriter';
import { LotteryNewThemeRewardConfigLO } from '#tables/lottery/LotteryNewThemeRewardConfigLO';
import { art } from '../martialArts/martialArts';
import { THEME_ARTS, THEME_LOTTERY, themeGrandId } from './activities';

const COMMON: [rewards: string, chance: number][] = [
  ['0_0_10000', 0.22],
  ['2_1102_20', 0.2],
  ['2_1104_10', 0.15],
  ['2_1003_1', 0.1],
  ['2_1105_2', 0.08],
  ['2_1401_1', 0.07],
  ['2_1211_2', 0.05],
  [art(14), 0.04],
  [art(13), 0.04],
  [art(18), 0.02],
  [art(19), 0.02],
];

export default rows(LotteryNewThemeRewardConfigLO, [
  ...COMMON.map(([rewards, pro], index) => ({ id: THEME_LOTTERY * 100 + 1 + index, poolId: 'theme', rewards, pro })),
  ...[...THEME_ARTS.map((id) => art(id)), '2_1302_5'].map((rewards, place) => ({
    id: themeGrandId(place),
    poolId: 'theme',
    isGrand: true,
    most: 60,
    rewards,
    pro: 0.01,
  })),
]);
