import { rows } from '#tables/core/TableWriter';
import { DailyCalendarConfigLO } from '#tables/tasks/DailyCalendarConfigLO';
import { START_HOUR } from '../famousBoss/invasion';

const ALWAYS = {
  ARENA_ENTER: '全天',
  EVILVALLEY: '全天',
  CAVERN: '全天',
  TEAM_DUNGEON: '全天',
  CORPS_BOSS: '6:00起',
  FAMOUS_BOSS: `${START_HOUR}:00`,
};

/** From Monday on. */
const WEEK: Record<string, string>[] = [
  { ...ALWAYS, RUNE_BOSS: '全天' },
  { ...ALWAYS },
  { ...ALWAYS, RUNE_BOSS: '全天' },
  { ...ALWAYS },
  { ...ALWAYS, RUNE_BOSS: '全天' },
  { ...ALWAYS },
  { ...ALWAYS },
];

export default rows(
  DailyCalendarConfigLO,
  WEEK.map((day, index) => ({ id: index + 1, uiids: Object.keys(day), timeDesc: Object.values(day) })),
);
