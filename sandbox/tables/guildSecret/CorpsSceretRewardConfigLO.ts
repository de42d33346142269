import { rows } from '#tables/core/TableWriter';
import { CorpsSceretRewardConfigLO } from '#tables/guildSecret/CorpsSceretRewardConfigLO';
import { SECRET_BOSS, SECRET_LEVELS, STAGES } from './secret';

export default rows(
  CorpsSceretRewardConfigLO,
  SECRET_LEVELS.map(({ level }) => ({
    id: level,
    bossId: SECRET_BOSS.id,
    level,
    bossName: SECRET_BOSS.name,
    segRewardCondition: STAGES,
    attackReward: `2_1103_${5 * level},3_3_${60 * level},0_0_${30_000 * level}`,
  })),
);
