import { values } from '#tables/core/TableWriter';
import { CorpsSceretConfigValueLO } from '#tables/guildSecret/CorpsSceretConfigValueLO';

export default values(CorpsSceretConfigValueLO, {
  CORPS_OPEN_LEVEL: 2,
  CORPS_SECRET_SHOW: '每日00:10至23:00之间可激活秘境首领',
  OPEN_SCERET_START_CRON: '0 10 0 * * ?',
  OPEN_SCERET_END_CRON: '0 0 23 * * ?',
  DAILY_OPEN_TIMES: 2,
  OPEN_SCERET_COST: '0_1_200',
  BUY_ATTACK_TIMES_COST: '0_1_50',
});
