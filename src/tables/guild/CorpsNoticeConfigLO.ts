import { Int, Text, table } from '../core/table';

/** The calls that officers send to their guild, by the UI id of the activity. Times are in seconds. */
export const CorpsNoticeConfigLO = table('CorpsNoticeConfigLO', {
  id: Text,
  /** How long officers wait for the next call of the same kind. */
  coolTime: Int,
  /** How long a member sees the call at most. */
  showCoolTime: Int,
  /** How long before the activity begins the call may be sent. */
  startBeforeTime: Int,
});
