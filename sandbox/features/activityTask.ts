import { ActivityTaskRewardConfigLO } from '#tables/activity/ActivityTaskRewardConfigLO';
import { activityType } from '../game/activityType';
import { finishFirstTasks } from './activity';

export default activityType({
  type: 'ACTIVITY_TASK',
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
