import { readdir } from 'node:fs/promises';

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
}

export interface TrunkPlan extends TaskPlan {
  /** The level from which it can be done; the line is in the order of these. */
  level: number;
  /** Among those of one level, the lower first; 0 when left out. */
  order?: number;
  guide?: { template: string; templateComplete?: string; param?: string; plotId?: number };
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

const tables = new URL('../', import.meta.url);

async function loadPlans(): Promise<Plans[]> {
  const files = (await readdir(tables, { recursive: true })).filter((file) => /^\w+[\\/]tasks\.ts$/.test(file)).sort();
  return Promise.all(files.map((file) => import(/* @vite-ignore */ new URL(file, tables).href)));
}

/** Each level at which new tasks begin is a task first, so none asks for a function that is still locked. */
function withLevels(line: readonly TrunkPlan[]): TrunkPlan[] {
  const levels = [...new Set(line.map(({ level }) => level))].filter((level) => level > 1);
  const reach = levels.map((level) => ({ level, text: `等级达到${level}级`, counts: 'LEVEL', complete: level }));
  const byOrder = [...line].sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
  return [...reach, ...byOrder].sort((a, b) => a.level - b.level);
}

/** Tasks count from 1, their events from the given number. */
export function numbered<Plan extends TaskPlan>(plans: readonly Plan[], firstEventId: number) {
  return plans.map((plan, index) => ({ ...plan, id: index + 1, eventId: firstEventId + index }));
}

/** The row of `TaskEventConfigLO` for a plan. */
export function eventRow({ eventId, text, counts, complete = 1, go }: TaskPlan & { eventId: number }) {
  return { id: eventId, type: counts, complete, name: text, description: text, ...(go && { openFun: go }) };
}

/** What the `tasks.ts` of all owners ask for. */
export async function plannedTasks() {
  const plans = await loadPlans();
  const all = <Kind extends keyof Plans>(kind: Kind) => plans.map((each) => each[kind]);
  return {
    trunk: numbered(withLevels(all('trunk').flatMap((list) => list ?? [])), 6001),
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
