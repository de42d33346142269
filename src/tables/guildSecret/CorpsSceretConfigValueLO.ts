import { Cost, constants, Int, Lang, Text } from '../core/table';

/** The constants of the guild's secret boss. The spelling is the data's. */
export const CorpsSceretConfigValueLO = constants('CorpsSceretConfigValueLO', {
  /** The level that the guild needs. */
  CORPS_OPEN_LEVEL: Int,
  /** The text that tells when the boss may be woken: between the next two, which are cron texts. */
  CORPS_SECRET_SHOW: Lang,
  OPEN_SCERET_START_CRON: Text,
  OPEN_SCERET_END_CRON: Text,
  DAILY_OPEN_TIMES: Int,
  OPEN_SCERET_COST: Cost,
  BUY_ATTACK_TIMES_COST: Cost,
});
