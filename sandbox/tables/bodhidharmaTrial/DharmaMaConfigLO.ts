import { DharmaMaConfigLO } from '#tables/bodhidharmaTrial/DharmaMaConfigLO';
import { rows } from '#tables/core/TableWriter';
import { MARTIAL_ARTS } from '../martialArts/martialArts';

export default rows(
  DharmaMaConfigLO,
  MARTIAL_ARTS.map(({ id }) => ({ id, maId: id })),
);
