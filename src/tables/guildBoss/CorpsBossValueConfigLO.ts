import { constants, Float, Int, Lang, Text } from '../core/table';

/** The constants of the guild's boss. */
export const CorpsBossValueConfigLO = constants('CorpsBossValueConfigLO', {
  /** When the boss comes, as a cron text, and for how long. */
  START_CRON: Text,
  DURATION_MINUTE: Int,
  CONDITION_ID: Text,
  /** How often each player can challenge the boss while it is there. */
  MAX_CHALLENGE_TIMES: Int,
  /** How often inspiration can raise the damage of all, and by which share each time. */
  MAX_ASSIST_FIGHT_TIMES: Int,
  ADDITION: Float,
  /** The name of what inspiration raises. */
  BUFF_DESC: Lang,
  /** How many minutes inspiration lasts. */
  ASSIST_FIGHT_VALUE_TIME: Int,
  /** The chest that a fallen boss leaves. */
  REWARD_ITEM_ID: Int,
});
