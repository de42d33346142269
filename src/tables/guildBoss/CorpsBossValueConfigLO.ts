import { constants, Float, Int, Lang, Text } from '../core/table';

/** The constants of the guild's boss. */
export const CorpsBossValueConfigLO = constants('CorpsBossValueConfigLO', {
  /** When it comes, as a cron text, and for how long. */
  START_CRON: Text,
  DURATION_MINUTE: Int,
  CONDITION_ID: Text,
  /** Of each player while it is there. */
  MAX_CHALLENGE_TIMES: Int,
  /** How often the damage of all can grow, by this share each time. */
  MAX_ASSIST_FIGHT_TIMES: Int,
  ADDITION: Float,
  /** Names what grows. */
  BUFF_DESC: Lang,
  /** In minutes. */
  ASSIST_FIGHT_VALUE_TIME: Int,
  /** The chest that a fallen boss leaves. */
  REWARD_ITEM_ID: Int,
});
