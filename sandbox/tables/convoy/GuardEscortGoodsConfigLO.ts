import { GuardEscortGoodsConfigLO } from '#tables/convoy/GuardEscortGoodsConfigLO';
import { rows } from '#tables/core/TableWriter';
import { GOODS } from './convoys';

export default rows(
  GuardEscortGoodsConfigLO,
  GOODS.flatMap(({ quality }) =>
    [0, 40, 70, 100].map((hpPer, stage) => ({
      id: quality * 10 + stage,
      baseId: quality,
      hpPer,
      rewards: `2_1102_${(stage + 1) * quality},0_1_${(stage + 1) * 5}`,
    })),
  ),
);
