import { rows } from '#tables/core/TableWriter';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { eventRow } from '../tasks/plans';
import { BOXES } from './league';

export default rows(TaskEventConfigLO, BOXES.map(eventRow));
