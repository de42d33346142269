import { rows } from '#tables/core/TableWriter';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { eventRow } from '../tasks/plans';
import { DAY_TASKS, FLIP_TASKS } from './activities';

export default rows(TaskEventConfigLO, [...DAY_TASKS, ...FLIP_TASKS].map(eventRow));
