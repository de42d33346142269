import { rows } from '#tables/core/TableWriter';
import { DailyCalendarConfigLO } from '#tables/tasks/DailyCalendarConfigLO';
import { START_HOUR } from '../famousBoss/invasion';
import { FINALS } from '../fightingPlatform/season';

/** Events with hours of their own stand first. */
const EVERY_DAY = {
  FAMOUS_BOSS: `${START_HOUR}:00`,
  CORPS_BOSS: '6:00起',
  CORPS_MATCH: '6:00起',
  RUNE_BOSS: '全天',
  ARENA_ENTER: '全天',
  EVILVALLEY: '全天',
  TEAM_DUNGEON: '全天',
};

export default rows(
  DailyCalendarConfigLO,
  Array.from({ length: 7 }, (_, index) => {
    const id = index + 1;
    const hours = id === FINALS.weekday ? { FIGHTING_PLATFORM: FINALS.time, ...EVERY_DAY } : EVERY_DAY;
    return { id, uiids: Object.keys(hours), timeDesc: Object.values(hours) };
  }),
);
