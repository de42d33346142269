import { rows } from '#tables/core/TableWriter';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { eventRow } from '../tasks/plans';
import { HOMESTEAD_TASKS } from './homesteadTasks';

export default rows(TaskEventConfigLO, HOMESTEAD_TASKS.map(eventRow));
