import { rows } from '#tables/core/TableWriter';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { eventRow } from '../tasks/plans';
import { FUNDS, tasksOf } from './funds';

export default rows(TaskEventConfigLO, FUNDS.flatMap(tasksOf).map(eventRow));
