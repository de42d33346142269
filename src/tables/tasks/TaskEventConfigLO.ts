import { Jump } from '../core/columns';
import { Bool, Int, Lang, Text, table } from '../core/table';

/** What a task counts and how far; the task tables of all features refer to it. */
export const TaskEventConfigLO = table('TaskEventConfigLO', {
  id: Int,
  /** What the server counts. The client knows only the kinds of `TaskEventType`. */
  type: Text,
  complete: Int,
  name: Lang,
  description: Lang,
  /** Leads to where the task is done. */
  openFun: Jump,
  /** While it is the task of the main line, no boss can be challenged. */
  isHide: Bool,
});
