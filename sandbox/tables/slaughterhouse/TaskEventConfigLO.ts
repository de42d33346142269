import { rows } from '#tables/core/TableWriter';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { eventRow } from '../tasks/plans';
import { ABATTOIR_TASKS } from './slaughterhouse';

export default rows(TaskEventConfigLO, ABATTOIR_TASKS.map(eventRow));
