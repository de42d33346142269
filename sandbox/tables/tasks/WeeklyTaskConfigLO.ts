import { rows } from '#tables/core/TableWriter';
import { WeeklyTaskConfigLO } from '#tables/tasks/WeeklyTaskConfigLO';
import { plannedTasks } from './plans';

const { weekly } = await plannedTasks();

export default rows(
  WeeklyTaskConfigLO,
  weekly.map(({ id, eventId, score = 50, rewards = '0_1_50,2_1306_4' }) => ({ id, eventId, score, rewards })),
);
