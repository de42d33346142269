import { finishTasks } from '#sandbox/features/task';
import { journey, REWARDS } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [
    journey('main', () => finishTasks(game.player, 'MISSION'), 'targetSystemView'),
    journey('main', () => finishTasks(game.player, 'TRUNK'), 'taskBarView/clickBox'),
    journey('BOUNDARY realmDone', 'taskItemOne', REWARDS, 'taskItemTwo', REWARDS, 'taskItemThree', REWARDS, '突破'),
  ],
  withoutButton: {
    'a realm has no daily gift, and its tasks are claimed one by one':
      'Boundary.COMMAND_DAILY_DRAW Boundary.RECEIVE_ALL_TASK_REWARD',
  },
  windows: { MissionWin: journey('main', 'targetSystemView') },
};
