import { rows } from '#tables/core/TableWriter';
import { MartialArtsFeatureConfigLO } from '#tables/martialArts/MartialArtsFeatureConfigLO';
import { MARTIAL_ARTS } from './martialArts';

export default rows(
  MartialArtsFeatureConfigLO,
  MARTIAL_ARTS.map(({ id }) => ({
    id,
    baseId: id,
    needStar: 5,
    fixedValues: [{ type: 'CRITICAL', value: 0.03 }],
    desc: '五星后暴击提高3%',
  })),
);
