import { rows } from '#tables/core/TableWriter';
import { EndlessStageRewardConfigLO } from '#tables/endlessTrial/EndlessStageRewardConfigLO';
import { LAYER_ENDS } from './climb';

export default rows(
  EndlessStageRewardConfigLO,
  LAYER_ENDS.map(({ id, layer }) => ({ id, rewards: `0_1_${50 * layer}` })),
);
