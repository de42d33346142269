import type { DailyCommands, DailyInfo } from '#main/tasks/daily/records';
import { DailyModuleIdx as Idx } from '#net/protocol/DailyModuleIdx';
import { DailyRewardLO } from '#tables/tasks/DailyRewardLO';
import { DailySettingLO } from '#tables/tasks/DailySettingLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { WeeklyScoreRewardConfigLO } from '#tables/tasks/WeeklyScoreRewardConfigLO';
import { WeeklyTaskConfigLO } from '#tables/tasks/WeeklyTaskConfigLO';
import { isOpenFor } from '../functions/isOpenFor';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { mailUnclaimed } from './mail';
import { countSince, drawTasks, finishTasks, startTasks, taskInfos } from './task';

const TASKS = { DAILY: DailySettingLO, WEEKLY: WeeklyTaskConfigLO };
/** What the score of a day or a week pays. */
const STEPS = {
  DAILY: () => DailyRewardLO.getAll(),
  WEEKLY: () => WeeklyScoreRewardConfigLO.getAll().map(({ id, rewards }) => ({ id, score: id, rewards })),
};
const MONDAY = 1;
/** What the tasks count that a veteran has finished and drawn. */
const VETERAN_DEEDS = {
  DAILY: ['LOGIN', 'ARENA_FIGHT', 'GROUP_ARENA', 'GROUP_FIGHTING'],
  WEEKLY: ['KILL_MONSTER', 'OPEN_BOX', 'SPEND_CURRENCY_0', 'SOUL_REFINE', 'PET_LEVEL_UP'],
};

type Period = keyof typeof TASKS;
type Scores = Record<Period, { score: number; drawnSteps: number[] }>;

/** The tasks of the day and of the week, which begins on Monday. */
export default feature<Scores, DailyCommands>({
  module: Idx.MODULE,
  state(player) {
    const scores = { DAILY: begin(player, 'DAILY'), WEEKLY: begin(player, 'WEEKLY') };
    player.tell('LOGIN');
    return scores;
  },
  loginData: infoOf,
  newDay(scores, player) {
    payUnclaimed(scores, 'DAILY', player);
    scores.DAILY = begin(player, 'DAILY');
    if (new Date(player.world.now()).getDay() === MONDAY) {
      payUnclaimed(scores, 'WEEKLY', player);
      scores.WEEKLY = begin(player, 'WEEKLY');
    }
    if (player.line) player.tell('LOGIN');
  },
  stages: {
    veteran(scores, player) {
      const weekdays = ((new Date(player.world.now()).getDay() + 6) % 7) + 1;
      countSince(player, 'WEEKLY', 'LOGIN', weekdays);
      const score = (period: Period) => completed(player, period, VETERAN_DEEDS[period]);
      scores.DAILY = { score: score('DAILY'), drawnSteps: [1] };
      scores.WEEKLY = { score: score('WEEKLY'), drawnSteps: [100] };
      finishTasks(player, 'WEEKLY', [1]);
    },
  },
  answers: {
    [Idx.GET_INFO]: (scores, _args, player) => infoOf(scores, player),
    [Idx.DRAW_ACHIEVE_REWARD](scores, { ids }, player) {
      const rewards = payTasks(scores, 'DAILY', ids, player);
      player.tell('DAILY_TASK_DRAWN', ids.length);
      return rewards;
    },
    [Idx.DRAW_WEEK_TASK_REWARD]: (scores, { configIds }, player) => payTasks(scores, 'WEEKLY', configIds, player),
    [Idx.DRAW_SCORE_REWARD](scores, { dailyRewardIds }, player) {
      const steps = dailyRewardIds.map((id) => DailyRewardLO.get(id) ?? refuse(ErrorCode.NOT_FOUND));
      markDrawn(scores.DAILY, steps);
      return steps.flatMap((step) => player.give(step.rewards));
    },
    [Idx.DRAW_WEEKLY_SCORE_REWARD](scores, { configIds }, player) {
      const steps = configIds.map((id) => WeeklyScoreRewardConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND));
      markDrawn(
        scores.WEEKLY,
        steps.map(({ id }) => ({ id, score: id })),
      );
      return steps.flatMap((step) => player.give(step.rewards));
    },
  },
});

function begin(player: Player, period: Period): Scores[Period] {
  startTasks(player, period, TASKS[period].getAll());
  return { score: 0, drawnSteps: [] };
}

/** The score of a finished task counts, taken or not. Tasks of locked functions don't: the player never saw them. */
function payUnclaimed(scores: Scores, period: Period, player: Player): void {
  if (!isOpenFor('DAILY_TASK_ENTER', player)) return;
  const infos = taskInfos(player, period);
  const isSeen = (eventId: number) => isOpenFor(TaskEventConfigLO.get(eventId)?.openFun?.data ?? '', player);
  const tasks = TASKS[period]
    .getAll()
    .filter(({ id, eventId }) => infos[id]?.finish && !infos[id].draw && isSeen(eventId));
  const { score, drawnSteps } = scores[period];
  const reached = tasks.reduce((sum, task) => sum + task.score, score);
  const steps = STEPS[period]().filter((step) => step.score <= reached && !drawnSteps.includes(step.id));
  mailUnclaimed(player, period === 'DAILY' ? '每日任务奖励' : '每周任务奖励', [...tasks, ...steps]);
}

/** The score of these tasks, which are finished and drawn. */
function completed(player: Player, period: Period, deeds: readonly string[]): number {
  const rows = TASKS[period]
    .getAll()
    .filter(({ eventId }) => deeds.includes(TaskEventConfigLO.get(eventId)?.type ?? ''));
  const ids = rows.map(({ id }) => id);
  finishTasks(player, period, ids);
  drawTasks(player, period, ids);
  return rows.reduce((sum, row) => sum + row.score, 0);
}

function infoOf({ DAILY, WEEKLY }: Scores, player: Player): DailyInfo {
  const weekly = Object.entries(taskInfos(player, 'WEEKLY')).map(([id, { finish, draw = false, eventId = 0 }]) => [
    id,
    { id: Number(id), finish, draw, eventId },
  ]);
  return {
    dailyScore: DAILY.score,
    weeklyScore: WEEKLY.score,
    scoreRewards: DAILY.drawnSteps,
    weeklyScoreRewards: WEEKLY.drawnSteps,
    taskInfos: taskInfos(player, 'DAILY'),
    weeklyTaskInfoMap: Object.fromEntries(weekly),
  };
}

function payTasks(scores: Scores, period: Period, ids: readonly number[], player: Player) {
  drawTasks(player, period, ids);
  const rows = ids.flatMap((id) => TASKS[period].get(id) ?? []);
  for (const row of rows) scores[period].score += row.score;
  return rows.flatMap((row) => player.give(row.rewards));
}

function markDrawn({ score, drawnSteps }: Scores[Period], steps: readonly { id: number; score: number }[]): void {
  if (steps.some((step) => drawnSteps.includes(step.id))) refuse('奖励已领取');
  if (steps.some((step) => step.score > score)) refuse('活跃度不足');
  drawnSteps.push(...steps.map((step) => step.id));
}
