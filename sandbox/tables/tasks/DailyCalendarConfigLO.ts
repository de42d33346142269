import { rows } from '#tables/core/TableWriter';
import { DailyCalendarConfigLO } from '#tables/tasks/DailyCalendarConfigLO';

const ARENA = { ARENA_ENTER: '全天' };

/** From Monday on. */
const WEEK: Record<string, string>[] = [
  { ...ARENA, RUNE_BOSS: '全天', CORPS_BOSS: '20:00' },
  { ...ARENA, TEAM_DUNGEON: '12:00起', EVILVALLEY: '全天' },
  { ...ARENA, RUNE_BOSS: '全天', CORPS_BOSS: '20:00', ABATTOIR: '21:00' },
  { ...ARENA, TEAM_DUNGEON: '12:00起', EVILVALLEY: '全天' },
  { ...ARENA, RUNE_BOSS: '全天', CORPS_BOSS: '20:00' },
  { ...ARENA, CAVERN: '全天', EVILVALLEY: '全天', GROUP_ARENA: '20:30' },
  { ...ARENA, CAVERN: '全天', GROUP_ARENA: '20:30', ABATTOIR: '21:00' },
];

export default rows(
  DailyCalendarConfigLO,
  WEEK.map((day, index) => ({ id: index + 1, uiids: Object.keys(day), timeDesc: Object.values(day) })),
);
