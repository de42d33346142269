import { rows } from '#tables/core/TableWriter';
import { MartialArtsRollbackConfigLO } from '#tables/martialArts/MartialArtsRollbackConfigLO';

export default rows(MartialArtsRollbackConfigLO, [
  { id: 6, costItems: '0_1_100' },
  { id: 7, costItems: '0_1_200' },
]);
