import { rows } from '#tables/core/TableWriter';
import { TeamTowerRankConfigLO } from '#tables/teamTower/TeamTowerRankConfigLO';
import { WATERS } from './tower';

const BANDS = [1, 2, 3, 4, 11, 51];

export default rows(
  TeamTowerRankConfigLO,
  WATERS.flatMap(({ id }) =>
    BANDS.map((rank, index) => ({
      id: 10 * id + index,
      difficulty: id,
      rank,
      rewards: `0_1_${(BANDS.length - index) * 150 * id},2_1401_${2 * (BANDS.length - index)}`,
    })),
  ),
);
