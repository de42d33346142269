import { rows } from '#tables/core/TableWriter';
import { EndlessLayerConfigLO } from '#tables/endlessTrial/EndlessLayerConfigLO';
import { LAYER_ENDS, LEFT_TO_FIGHT } from './climb';

/** The first layer is climbed by hand. */
const FIRST_QUICK_LAYER = 2;

export default rows(
  EndlessLayerConfigLO,
  LAYER_ENDS.map(({ id, layer }) => ({
    id: layer,
    tierId: id,
    backLevel: id - LEFT_TO_FIGHT,
    ...(layer >= FIRST_QUICK_LAYER && { rewards: `0_0_${12_000 * layer},0_1_${5 + 5 * layer},2_1102_${2 * layer}` }),
  })),
);
