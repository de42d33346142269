import { rows } from '#tables/core/TableWriter';
import { SevenDayTaskConfigLO } from '#tables/sevenDay/SevenDayTaskConfigLO';
import { BASE_ID, TASKS } from './sevenDays';

export default rows(
  SevenDayTaskConfigLO,
  TASKS.map(({ eventId, dayId, team, sort, rewards }) => ({
    id: eventId,
    baseId: BASE_ID,
    dayId,
    team,
    sort,
    score: 10,
    rewards,
  })),
);
