import { rows } from '#tables/core/TableWriter';
import { CorpsTrialKillRewardConfigLO } from '#tables/guildTrial/CorpsTrialKillRewardConfigLO';
import { TRIAL_LEVELS } from './levels';

const TIERS = [
  { hours: 0, gold: 200, iron: 8 },
  { hours: 24, gold: 120, iron: 5 },
  { hours: 72, gold: 60, iron: 2 },
];

export default rows(
  CorpsTrialKillRewardConfigLO,
  TRIAL_LEVELS.flatMap(({ id: level }) =>
    TIERS.map(({ hours, gold, iron }, tier) => ({
      id: 10 * level + tier,
      level,
      hours,
      rewards: `0_1_${gold + 10 * level},2_1103_${iron + level},3_3_${gold}`,
    })),
  ),
);
