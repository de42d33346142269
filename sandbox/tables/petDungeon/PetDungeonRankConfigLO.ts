import { rows } from '#tables/core/TableWriter';
import { PetDungeonRankConfigLO } from '#tables/petDungeon/PetDungeonRankConfigLO';
import { Item } from './dungeon';

const BANDS = [
  [1, 800, 10],
  [2, 600, 8],
  [3, 500, 6],
  [4, 400, 5],
  [11, 250, 3],
  [51, 100, 1],
] as const;

export default rows(
  PetDungeonRankConfigLO,
  BANDS.map(([id, jade, tokens]) => ({
    id,
    rewards: `2_${Item.JADE}_${jade},2_${Item.TOKEN}_${tokens}`,
  })),
);
