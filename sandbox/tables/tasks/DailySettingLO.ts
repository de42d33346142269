import { rows } from '#tables/core/TableWriter';
import { DailySettingLO } from '#tables/tasks/DailySettingLO';
import { plannedTasks } from './plans';

const { daily } = await plannedTasks();

export default rows(
  DailySettingLO,
  daily.map(({ id, eventId, score = 10, rewards = '0_1_10,2_1306_1' }) => ({ id, eventId, score, rewards })),
);
