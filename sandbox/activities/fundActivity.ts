import type { FundBase, FundLevel } from '#features/fund/FundParser';
import type { FundContent } from '#features/fund/records';
import { pairOf } from '#model/condition/ConditionParser';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';
import { FundRewardsConfigLO } from '#tables/fund/FundRewardsConfigLO';
import { FundTaskConfigLO } from '#tables/fund/FundTaskConfigLO';
import { activityOf, calendarDayOf, dayOf, finishFirstTasks } from '../features/activity';
import integral from '../features/integral';
import mail from '../features/mail';
import playerFeature from '../features/player';
import tasks, { taskInfos } from '../features/task';
import { type ActivityFeature, activityType } from '../game/activityType';
import type { Player } from '../game/Player';
import { amountsOf } from '../game/records';
import { FUNDS } from '../tables/fund/funds';

const FOR_GOOD = 3650;

const sampleOf = (activityId: number) => FUNDS.find(({ id }) => id === activityId);
const baseOf = (activityId: number) => FundBaseConfigLO.getMultiOne(['activityId'], [activityId]);

const fundTasks = (activityId: number) => FundTaskConfigLO.getMulti(['baseId'], [baseOf(activityId)?.id ?? 0]);

/** What other features tell, by the type of condition that counts it. */
const TOLD: Readonly<Record<string, string>> = {
  MAIN_LINE: 'HANG_BLOCK',
  HANG_LEVEL: 'HANG_BLOCK',
  TOWER_LEVEL: 'TOWER_FLOOR',
  ARENA_CHALLENGE: 'ARENA_FIGHT',
  ENDLESS_PASS: 'ENDLESS_TIER',
  DHARMA: 'DHARMA_WAVE',
};

function isReached({ conditionType }: FundBase, { content }: FundLevel, player: Player, morePoints: number): boolean {
  const [first, second] = pairOf(content);
  if (conditionType === 'LEVEL') return player.stateOf(playerFeature).playerVo.level >= first;
  if (conditionType === 'INTEGRAL_COUNT')
    return (player.stateOf(integral).integerInfo[first] ?? 0) + morePoints >= second;
  const countDays = { ACTIVITY_DAY: dayOf, RICH_MAN_DAY: calendarDayOf }[conditionType];
  if (countDays) return countDays(activityOf(player, fundActivity, first), player) >= second;
  const { heights, totals } = player.stateOf(tasks);
  const what = TOLD[conditionType] ?? conditionType;
  return (heights[what] ?? totals[what] ?? 0) >= first;
}

/** The levels that are reached and not claimed: the free ones, and the paid ones if the fund was bought. */
export function levelsDue(base: FundBase, content: FundContent, player: Player, morePoints = 0) {
  const levels = FundRewardsConfigLO.getMulti(['baseId'], [base.id]);
  const reached = levels.filter((it) => isReached(base, it, player, morePoints));
  return {
    free: reached.filter(({ id }) => !content.frees?.includes(id)),
    paid: reached.filter(({ id }) => content.chargeStatus && !content.charges?.includes(id)),
  };
}

/** The finished tasks whose points are not taken yet. */
export function finishedTasks(activityId: number, player: Player) {
  const infos = taskInfos(player, 'FUND');
  return fundTasks(activityId).filter(({ id }) => infos[id]?.finish && !infos[id].draw);
}

/** The points of finished tasks and unopened letters. After the fund nothing can be had for them. */
function pointsNotTaken(activityId: number, player: Player): number {
  const finished = finishedTasks(activityId, player);
  const letters = player.stateOf(mail).receives.filter(({ drawed }) => !drawed);
  return [...finished.flatMap(({ rewards }) => amountsOf(rewards)), ...letters.flatMap((it) => it.attachment ?? [])]
    .filter(({ type, code }) => type === 'INTEGRAL' && code === activityId)
    .reduce((sum, { amount }) => sum + amount, 0);
}

/** Funds as activities; `fund.ts` answers their requests. */
const fundActivity: ActivityFeature<FundContent> = activityType<FundContent>({
  type: 'FUND_SYS',
  runs: (id, player) => ({ days: sampleOf(id)?.days ?? FOR_GOOD, daysAgo: player.stages.has('veteran') ? 2 : 0 }),
  content: () => ({}),
  tasks: {
    type: 'FUND',
    isDaily: true,
    rows: (activityId) => fundTasks(activityId).map(({ id, taskId, rewards }) => ({ id, eventId: taskId, rewards })),
  },
  unclaimed({ id, content }, player) {
    const base = baseOf(id);
    if (!base) return [];
    const { free, paid } = levelsDue(base, content, player, pointsNotTaken(id, player));
    // What is free each day isn't sent by mail: only players who log in get it.
    const earned = base.conditionType.endsWith('_DAY') ? [] : free;
    return [
      ...paid.map(({ chargeRewards }) => ({ rewards: chargeRewards })),
      ...earned.map(({ freeRewards }) => ({ rewards: freeRewards })),
    ];
  },
  veteran({ id }, player) {
    const sample = sampleOf(id);
    if (sample?.points) player.give(`3_${id}_${sample.points.ofVeteran}`);
    if (!sample?.paysTasks) finishFirstTasks(player, id, 2);
  },
});
export default fundActivity;
