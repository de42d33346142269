import { ActivityDayTaskRewardConfigLO } from '#tables/lottery/ActivityDayTaskRewardConfigLO';
import { finishFirstTasks } from '../features/activity';
import { activityType } from '../game/activityType';
import { themeRun } from './themeLotteryActivity';

export default activityType({
  type: 'ACTIVITY_DAY_TASK',
  runs: themeRun,
  content: () => ({}),
  tasks: {
    type: 'ACTIVITY_DAY_TASK',
    rows: (activityId) =>
      ActivityDayTaskRewardConfigLO.getMulti(['activityId'], [activityId]).map(({ id, taskId, rewards }) => ({
        id,
        eventId: taskId,
        rewards,
      })),
  },
  veteran: ({ id }, player) => finishFirstTasks(player, id, 9),
});
