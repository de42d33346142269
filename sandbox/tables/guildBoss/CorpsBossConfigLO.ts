import { rows } from '#tables/core/TableWriter';
import { CorpsBossConfigLO } from '#tables/guildBoss/CorpsBossConfigLO';
import { GUILD_BOSSES } from './bosses';

export default rows(
  CorpsBossConfigLO,
  GUILD_BOSSES.map(({ id, name: title, monsterId: enemyFighter }) => ({
    id,
    title,
    enemyFighter,
    rewards: `2_1103_${4 + 2 * id},3_3_${40 + 10 * id},0_0_${10_000 * id}`,
    bossRewards: `0_1_${50 * id},2_1103_${10 * id},2_1401_${id},3_3_${50 * id}`,
  })),
);
