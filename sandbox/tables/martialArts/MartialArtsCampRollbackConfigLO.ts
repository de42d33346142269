import { rows } from '#tables/core/TableWriter';
import { MartialArtsCampRollbackConfigLO } from '#tables/martialArts/MartialArtsCampRollbackConfigLO';
import { CAMP_LEVELS } from './looks';

export default rows(
  MartialArtsCampRollbackConfigLO,
  // The last level can't be taken back.
  CAMP_LEVELS.slice(0, -1).map((id) => ({ id, costItems: `0_1_${100 * id}` })),
);
