import type { SevenDayContent, SevenDayInfo } from '#features/sevenDay/records';
import { SevenDayConfigLO } from '#tables/sevenDay/SevenDayConfigLO';
import { SevenDayStageConfigLO } from '#tables/sevenDay/SevenDayStageConfigLO';
import { SevenDayTaskConfigLO } from '#tables/sevenDay/SevenDayTaskConfigLO';
import { finishFirstTasks } from '../features/activity';
import { paidSince } from '../features/order';
import { taskInfos } from '../features/task';
import { activityType } from '../game/activityType';

export const SEVEN_DAY_TASK = 'SEVEN_DAY';

const baseIdOf = (activityId: number) => SevenDayConfigLO.getMultiOne(['activityId'], [activityId])?.id;

function tasksOf(activityId: number) {
  const rows = SevenDayTaskConfigLO.getMulti(['baseId'], [baseIdOf(activityId)]);
  return rows.map(({ id, rewards }) => ({ id, eventId: id, rewards }));
}

/** The commands of the seven days have a module of their own: `sevenDay.ts`. */
export default activityType<Required<Omit<SevenDayInfo, 'taskMap'>>>({
  type: 'SEVEN_DAY',
  runs: (_id, player) => ({ days: 8, daysAgo: player.stages.has('veteran') ? 3 : 0 }),
  content: () => ({ rewardMap: {}, stageSet: [], nowScore: 0, money: 0 }),
  sent: ({ content }, player): SevenDayContent => ({
    info: { ...content, taskMap: taskInfos(player, SEVEN_DAY_TASK) },
  }),
  tasks: { type: SEVEN_DAY_TASK, rows: tasksOf },
  veteran({ id, startTime, content }, player) {
    content.money = paidSince(startTime, player);
    content.nowScore = 80;
    finishFirstTasks(player, id, 2);
  },
  /** The score of a finished task counts, whether its reward was taken or not. */
  unclaimed({ id: activityId, content: { nowScore, stageSet } }, player) {
    const baseId = baseIdOf(activityId);
    const infos = taskInfos(player, SEVEN_DAY_TASK);
    const tasks = SevenDayTaskConfigLO.getMulti(['baseId'], [baseId]);
    const finished = tasks.filter(({ id }) => infos[id]?.finish && !infos[id].draw);
    const reached = finished.reduce((sum, { score }) => sum + score, nowScore);
    return SevenDayStageConfigLO.getMulti(['baseId'], [baseId]).filter(
      ({ id, needScore }) => needScore <= reached && !stageSet.includes(id),
    );
  },
  hears({ content }, { what, amount }) {
    if (what === 'CHARGE') content.money += amount;
  },
});
