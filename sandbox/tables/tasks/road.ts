import { RedPointId } from '#framework/redPoints/RedPointId';
import { expOfLevel, SWEEP_LEVEL } from '../hang/mainLine';
import type { GuidePlan, TrunkPlan } from './plans';

/** The level at the end of a new player's first hour. Up to it the hand leads to every reward. */
export const END_OF_ROAD = 50;
/** What bosses and the idle battle must add to the tasks' experience: this share, but no more than a minute's worth. */
const UNPAID_SHARE = 0.17;
const MOST_UNPAID_LEVELS = 0.4;
/** After the first hour a level takes hours, and dailies and battles pay most of it. */
const UNPAID_SHARE_BEYOND = 0.9;

/**
 * The hand leads through the task bar into the task's window, and there to its button: "BackpackWin/openAllBtn". With a
 * UI id before it, it does so only while that has a red point.
 */
export const byTaskBar = (...buttons: string[]): GuidePlan => ({ template: 'TaskWindowGuide', param: buttons.join() });

/**
 * The task to reach a level, the first one there. A level with tasks has one by itself; a feature only names it to add
 * rewards that its next task needs. Its button leads to the sweeps, which bring missing experience. On the last level
 * of the first hour the hand does so, too: an unlucky player may not beat the next boss.
 */
export function reach(level: number, rewards?: string): TrunkPlan {
  return {
    level,
    order: Number.MIN_SAFE_INTEGER,
    text: `等级达到${level}级`,
    counts: 'LEVEL',
    complete: level,
    go: level > SWEEP_LEVEL ? 'HANG_SWEEP' : undefined,
    guide: level === END_OF_ROAD ? byTaskBar(RedPointId.HANG_SWEEP_RED, 'HangSweepWin/sweepBtn') : undefined,
    rewards,
  };
}

/** The same task for a level that opens a function. */
export function opening(level: number, name: string, rewards?: string): TrunkPlan {
  return { ...reach(level, rewards), text: `达到${level}级，开启${name}` };
}

/** The tasks of all features as one line. A level is reached before its tasks, so none asks for what is locked. */
export function mainLineOf(plans: readonly TrunkPlan[]): TrunkPlan[] {
  const waitedFor = new Set(plans.flatMap(({ level, isAtAnyLevel }) => (isAtAnyLevel || level === 1 ? [] : level)));
  for (const plan of plans.filter(isReach)) waitedFor.delete(plan.level);
  const line = [...plans, ...[...waitedFor].map((level) => reach(level))].sort(
    (a, b) => a.level - b.level || (a.order ?? 0) - (b.order ?? 0),
  );
  return line.map((plan, index) => {
    if (plan.isSilent) return plan;
    const rewards = plan.rewards ?? `0_1_${10 + plan.level},0_0_${1000 * plan.level}`;
    const guide = plan.guide ?? (plan.level > END_OF_ROAD ? undefined : {});
    return { ...plan, guide, rewards: `${rewards},1_0_${expOfTask(line, index)}` };
  });
}

function isReach({ counts }: TrunkPlan): boolean {
  return counts === 'LEVEL';
}

/** The tasks between two levels pay equal parts of the experience that leads from one to the other. */
function expOfTask(line: readonly TrunkPlan[], index: number): number {
  const first = Math.max(0, line.map(isReach).lastIndexOf(true, index));
  const next = line.findIndex((plan, place) => place > index && isReach(plan));
  const from = line[first]?.level ?? 1;
  const to = (next < 0 ? line.at(-1) : line[next])?.level ?? from;
  const paying = line.slice(first, next < 0 ? undefined : next).filter(({ isSilent }) => !isSilent);
  let exp = 0;
  for (let level = from; level < to; level++) exp += expOfLevel(level);
  const isBeyond = from >= END_OF_ROAD;
  const unpaid = isBeyond
    ? UNPAID_SHARE_BEYOND * exp
    : Math.min(UNPAID_SHARE * exp, MOST_UNPAID_LEVELS * expOfLevel(from));
  return 10 * Math.round((exp - unpaid) / paying.length / 10);
}
