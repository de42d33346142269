import { rows } from '#tables/core/TableWriter';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { missionTasks, realmTasks } from './goals';
import { eventRow, plannedTasks } from './plans';

const { trunk, daily, weekly } = await plannedTasks();

export default rows(TaskEventConfigLO, [...trunk, ...daily, ...weekly, ...realmTasks, ...missionTasks].map(eventRow));
