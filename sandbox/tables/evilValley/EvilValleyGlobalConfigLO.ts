import { rows } from '#tables/core/TableWriter';
import { EvilValleyGlobalConfigLO } from '#tables/evilValley/EvilValleyGlobalConfigLO';
import { boxes } from '../treasureBox/boxes';

export default rows(
  EvilValleyGlobalConfigLO,
  [10, 20, 36, 50, 72, 90, 108, 125, 144].map((id, index) => ({
    id,
    rewards: `0_1_${20 + 10 * index},${boxes(1 + Math.floor(index / 2), 1)}`,
  })),
);
