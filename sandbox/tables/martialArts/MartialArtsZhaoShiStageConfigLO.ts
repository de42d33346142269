import { rows } from '#tables/core/TableWriter';
import { MartialArtsZhaoShiStageConfigLO } from '#tables/martialArts/MartialArtsZhaoShiStageConfigLO';
import { MOVES } from './moves';

export default rows(
  MartialArtsZhaoShiStageConfigLO,
  // Moves that lend no skill have a single stage.
  MOVES.flatMap(({ id, quality, passiveOf }) =>
    (passiveOf ? [1, 2, 3, 4, 5] : [1]).map((stage) => ({
      id: id * 100 + stage,
      baseId: id,
      stage,
      attrs: [{ type: 'ATTACK', value: 2 * quality * stage }],
      skillTag2Lv: passiveOf ? { [`ZHAOSHI_${id}`]: stage } : undefined,
      costItems: `2_1922_${2 * quality * stage}`,
      fight: 50 * quality * stage,
    })),
  ),
);
