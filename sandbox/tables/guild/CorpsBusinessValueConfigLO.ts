import { values } from '#tables/core/TableWriter';
import { CorpsBusinessValueConfigLO } from '#tables/guild/CorpsBusinessValueConfigLO';

export default values(CorpsBusinessValueConfigLO, {
  TREASURE_DESC: '众人拾柴，一人一刀，砍到掌柜心疼',
  TREASURE_COST: '0_1_1',
  DAILY_CORPS_ACTIVE: 100,
  DAILY_MAX_BUY_TREASURE_TIMES: 1,
  DAILY_ASSIST_MAX_TIMES: 10,
  MAX_BE_ASSIST_TIMES: 5,
});
