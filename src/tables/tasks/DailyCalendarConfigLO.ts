import { Int, Lang, list, Text, table } from '../core/table';

/** What is on, and when, from Monday (1) to Sunday (7). */
export const DailyCalendarConfigLO = table('DailyCalendarConfigLO', {
  id: Int,
  uiids: list(Text),
  timeDesc: list(Lang),
});
