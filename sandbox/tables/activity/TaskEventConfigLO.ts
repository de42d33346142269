import { rows } from '#tables/core/TableWriter';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { eventRow } from '../tasks/plans';
import { STAR_TASKS } from './starTasks';

export default rows(TaskEventConfigLO, STAR_TASKS.map(eventRow));
