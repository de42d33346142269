import { rows } from '#tables/core/TableWriter';
import { TurntableRewardConfigLO } from '#tables/universePlate/TurntableRewardConfigLO';
import { art } from '../martialArts/martialArts';
import { PLATE, stardust } from './activities';

const INNER: readonly (readonly [rewards: string, chance: number])[] = [
  [stardust(10), 0.2],
  ['0_0_20000', 0.18],
  ['2_1102_15', 0.15],
  [stardust(25), 0.1],
  ['2_1001_5', 0.1],
  ['2_1401_1', 0.06],
  ['0_1_50', 0.04],
];

/** The grand prize stands at the top. */
const OUTER: readonly (readonly [rewards: string, chance: number])[] = [
  [art(24), 0.005],
  ['2_1401_5', 0.02],
  ['2_1003_3', 0.02],
  [stardust(200), 0.02],
  ['2_1302_2', 0.01],
  ['0_1_500', 0.02],
  ['2_1105_5', 0.02],
  [art(19), 0.01],
  ['2_1103_30', 0.025],
  ['2_1501_5', 0.02],
];

export default rows(
  TurntableRewardConfigLO,
  [...INNER, ...OUTER].map(([rewards, pro], index) => ({
    id: PLATE * 100 + index + 1,
    poolId: 'universe',
    rewardType: index < INNER.length,
    grand: index === INNER.length,
    rewards,
    pro,
  })),
);
