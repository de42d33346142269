import { rows } from '#tables/core/TableWriter';
import { CorpsTrialBossConfigLO } from '#tables/guildTrial/CorpsTrialBossConfigLO';
import { TRIAL_LEVELS } from './levels';

export default rows(
  CorpsTrialBossConfigLO,
  TRIAL_LEVELS.map(({ id, name: levelName, figure: modelId }) => ({
    id,
    levelName,
    modelId,
    attackRewards: `3_3_${20 + 4 * id},2_1103_${2 + Math.ceil(id / 3)},0_0_${4000 * id}`,
  })),
);
