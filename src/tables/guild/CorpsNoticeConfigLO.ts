import { Int, Text, table } from '../core/table';

/** The calls that officers send to their guild, by the UI id of the activity. Times are in seconds. */
export const CorpsNoticeConfigLO = table('CorpsNoticeConfigLO', {
  id: Text,
  /** Until the next call of the kind. */
  coolTime: Int,
  /** How long a member sees it at most. */
  showCoolTime: Int,
  /** How long before the activity begins it may be sent. */
  startBeforeTime: Int,
});
