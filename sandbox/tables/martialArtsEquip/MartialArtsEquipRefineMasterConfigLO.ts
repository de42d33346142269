import { rows } from '#tables/core/TableWriter';
import { MartialArtsEquipRefineMasterConfigLO } from '#tables/martialArts/MartialArtsEquipRefineMasterConfigLO';
import { upTo } from './equips';

export default rows(
  MartialArtsEquipRefineMasterConfigLO,
  upTo(12)
    .slice(1)
    .map((level) => ({
      id: 5 * level,
      level,
      fixedValues: [
        { type: 'ATTACK', value: 20 * level },
        { type: 'HP', value: 150 * level },
      ],
      fixedValuesRate: level > 1 ? [{ type: 'ATTACK', value: (level - 1) / 100 }] : undefined,
      enterAniName: 'loop',
    })),
);
