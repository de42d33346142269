import { rows } from '#tables/core/TableWriter';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { plannedTasks } from './plans';

const { trunk } = await plannedTasks();

export default rows(
  TaskTrunkConfigLO,
  trunk.map(({ id, eventId, text, guide, rewards }) => ({
    id,
    sort: id,
    eventId,
    guideId: guide ? id : 0,
    name: text,
    desc: text,
    rewards,
  })),
);
