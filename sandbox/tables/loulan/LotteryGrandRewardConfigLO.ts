import { rows } from '#tables/core/TableWriter';
import { LotteryGrandRewardConfigLO } from '#tables/loulan/LotteryGrandRewardConfigLO';
import { art } from '../martialArts/martialArts';
import { EVIL_HUNT, grandIdOf, LOULAN_HUNT } from './activities';

const CORE: [rewards: string, chance: number][] = [
  ['2_1302_1', 0.02],
  ['2_1003_2', 0.05],
  ['2_1401_2', 0.06],
  ['2_1105_3', 0.07],
];
const COMMON: [rewards: string, chance: number][] = [
  ['0_0_10000', 0.2],
  ['2_1102_20', 0.18],
  ['2_1104_10', 0.14],
  ['2_1001_5', 0.12],
  ['2_1101_5', 0.1],
  ['2_1501_1', 0.05],
];

function poolOf(huntId: number, poolId: string, grandPrizes: readonly string[]) {
  const others = [...CORE, ...COMMON].map(([rewards, pro], index) => ({
    id: huntId * 100 + 1 + index,
    poolId,
    rewards,
    pro,
    isCore: index < CORE.length,
  }));
  const grand = grandPrizes.map((rewards, place) => ({
    id: grandIdOf(huntId, place),
    poolId,
    rewards,
    pro: 0.01,
    isGrand: true,
    most: 80,
  }));
  return [...others, ...grand];
}

export default rows(LotteryGrandRewardConfigLO, [
  ...poolOf(LOULAN_HUNT, 'loulan', [art(25), art(8), art(24), '2_1302_5']),
  ...poolOf(EVIL_HUNT, 'evil', [art(26), art(21), art(22), '2_1602_2']),
]);
