import { CavernMonsterConfigLO } from '#tables/cavern/CavernMonsterConfigLO';
import { rows } from '#tables/core/TableWriter';
import { MONSTERS } from './cavern';

export default rows(
  CavernMonsterConfigLO,
  Object.values(MONSTERS).map(({ id, rewards }) => ({ id, rewards })),
);
