import { rows } from '#tables/core/TableWriter';
import { MartialArtsZhaoShiStageConfigLO } from '#tables/martialArts/MartialArtsZhaoShiStageConfigLO';

export default rows(
  MartialArtsZhaoShiStageConfigLO,
  [1, 2, 3].flatMap((baseId) =>
    [1, 2, 3, 4, 5].map((stage) => ({
      id: baseId * 100 + stage,
      baseId,
      stage,
      attrs: [{ type: 'ATTACK', value: 40 * stage }],
      costItems: `2_1101_${5 * stage}`,
      fight: 200 * stage,
    })),
  ),
);
