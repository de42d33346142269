import type { SevenDayContent, SevenDayInfo } from '#features/sevenDay/records';
import { SevenDayConfigLO } from '#tables/sevenDay/SevenDayConfigLO';
import { SevenDayTaskConfigLO } from '#tables/sevenDay/SevenDayTaskConfigLO';
import { activityType } from '../game/activityType';
import { finishFirstTasks } from './activity';
import { taskInfos } from './task';

export const SEVEN_DAY_TASK = 'SEVEN_DAY';

function tasksOf(activityId: number) {
  const baseId = SevenDayConfigLO.getMultiOne(['activityId'], [activityId])?.id;
  return SevenDayTaskConfigLO.getMulti(['baseId'], [baseId]).map(({ id }) => ({ id, eventId: id }));
}

/** Its commands have a module of their own: `sevenDay.ts`. */
export default activityType<Required<Omit<SevenDayInfo, 'taskMap'>>>({
  type: 'SEVEN_DAY',
  runs: (_id, player) => ({ days: 8, daysAgo: player.stages.has('veteran') ? 3 : 0 }),
  content: () => ({ rewardMap: {}, stageSet: [], nowScore: 0, money: 0 }),
  sent: ({ content }, player): SevenDayContent => ({
    info: { ...content, taskMap: taskInfos(player, SEVEN_DAY_TASK) },
  }),
  tasks: { type: SEVEN_DAY_TASK, rows: tasksOf },
  veteran({ id, content }, player) {
    content.nowScore = 80;
    finishFirstTasks(player, id, 2);
  },
  hears({ content }, { what, amount }) {
    if (what === 'CHARGE') content.money += amount;
  },
});
