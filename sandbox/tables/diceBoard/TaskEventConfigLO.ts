import { rows } from '#tables/core/TableWriter';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { eventRow } from '../tasks/plans';
import { BOARD_TASKS } from './activities';

export default rows(TaskEventConfigLO, BOARD_TASKS.map(eventRow));
