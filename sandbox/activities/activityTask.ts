import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { finishFirstTasks } from '../features/activity';
import { activityType } from '../game/activityType';

export default activityType({
  type: 'ACTIVITY_TASK',
  runs: (_id, player) => ({ days: 14, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
  content: () => ({}),
  tasks: {
    type: 'ACTIVITY_TASK',
    rows: (activityId) =>
      ActivityTaskRewardConfigLO.getMulti(['activityId'], [activityId]).map(({ id, taskId, rewards }) => ({
        id,
        eventId: taskId,
        rewards,
      })),
  },
  veteran: ({ id }, player) => finishFirstTasks(player, id, 2),
});
