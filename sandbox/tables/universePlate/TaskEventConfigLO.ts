import { rows } from '#tables/core/TableWriter';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { eventRow } from '../tasks/plans';
import { TASKS } from './activities';

export default rows(TaskEventConfigLO, TASKS.map(eventRow));
