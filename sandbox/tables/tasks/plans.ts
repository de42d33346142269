import { loadOwned } from '../../loadOwned';
import { mainLineOf } from './road';

/** A task as its feature wishes it. Ids, order and the rows of all tables follow from it. */
export interface TaskPlan {
  text: string;
  /** What a feature tells with `player.tell` or `tellReached`; "NORMAL" is what the guide reports. */
  counts: string;
  /** 1 when left out. */
  complete?: number;
  /** The UI id that "前往" opens. */
  go?: string;
  rewards?: string;
  /** While it is the main line's task, the boss doesn't show. */
  isHide?: boolean;
}

export interface GuidePlan {
  /** The guide's template. Without it the hand comes, and the plot is told, only when the reward waits. */
  template?: string;
  /** `MainBackGuide` when left out. */
  templateComplete?: string;
  param?: string;
  plotId?: number;
}

export interface TrunkPlan extends TaskPlan {
  /** The level from which it can be done; the main line is in the order of these. */
  level: number;
  /** The order among the tasks of one level, the lower first; 0 when left out. */
  order?: number;
  /** The level only says where the task stands: the main line doesn't wait for it. */
  isAtAnyLevel?: boolean;
  /** Whether it pays nothing and is never shown. It then runs beside the next task, and its guide leads first. */
  isSilent?: boolean;
  guide?: GuidePlan;
}

/** The window lists it only while its function is open. */
export interface DailyPlan extends TaskPlan {
  go: string;
  score?: number;
}

interface Plans {
  trunk?: readonly TrunkPlan[];
  daily?: readonly DailyPlan[];
  weekly?: readonly DailyPlan[];
}

/** Tasks count from 1, their events from the given number. */
export function numbered<Plan extends TaskPlan>(plans: readonly Plan[], firstEventId: number) {
  return plans.map((plan, index) => ({ ...plan, id: index + 1, eventId: firstEventId + index }));
}

/** The event of an activity's task, whose own number is another. */
export const eventIdOf = (taskId: number) => 500_000 + taskId;

/** The row of `TaskEventConfigLO` for a plan. */
export function eventRow({ eventId, text, counts, complete = 1, go, isHide }: TaskPlan & { eventId: number }) {
  return { id: eventId, type: counts, complete, name: text, description: text, isHide, ...(go && { openFun: go }) };
}

/** What the `tasks.ts` of all owners ask for. */
export async function plannedTasks() {
  const plans = await loadOwned<Plans>('tasks');
  const all = <Kind extends keyof Plans>(kind: Kind) => plans.map((each) => each[kind]);
  return {
    trunk: numbered(mainLineOf(all('trunk').flatMap((list) => list ?? [])), 6001),
    daily: numbered(
      all('daily').flatMap((list) => list ?? []),
      76_001,
    ),
    weekly: numbered(
      all('weekly').flatMap((list) => list ?? []),
      76_501,
    ),
  };
}
