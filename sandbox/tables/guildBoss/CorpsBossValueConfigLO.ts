import { values } from '#tables/core/TableWriter';
import { CorpsBossValueConfigLO } from '#tables/guildBoss/CorpsBossValueConfigLO';
import { BOSS_CHEST } from './bosses';

/** The boss can be found at nearly any hour of a day on which it comes. */
export default values(CorpsBossValueConfigLO, {
  START_CRON: '0 0 6 * * ?',
  DURATION_MINUTE: 17 * 60,
  MAX_CHALLENGE_TIMES: 3,
  MAX_ASSIST_FIGHT_TIMES: 10,
  ADDITION: 0.05,
  BUFF_DESC: '伤害',
  ASSIST_FIGHT_VALUE_TIME: 60,
  REWARD_ITEM_ID: BOSS_CHEST,
});
