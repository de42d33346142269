import { rows } from '#tables/core/TableWriter';
import { ElixirConfigLO } from '#tables/home/ElixirConfigLO';
import { ELIXIRS } from './elixirs';

export default rows(
  ElixirConfigLO,
  ELIXIRS.map(({ group, level, minutes, makes, yields, takes, desc }, index) => ({
    id: index + 1,
    stage: group,
    unlockLevel: level,
    smeltMinutes: minutes,
    costItems: takes,
    produceReward: `${makes}_1`,
    amount: yields,
    activeCosts: `0_0_${10_000 * level}`,
    desc,
    useDesc: '无',
  })),
);
