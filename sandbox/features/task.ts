import type { TaskCommands, TaskEventRecord, TaskId, TaskInfos, TaskLoginInfo } from '#main/tasks/records';
import { TaskModuleIdx as Idx } from '#net/protocol/TaskModuleIdx';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { guildOf } from '../guild/guilds';
import playerFeature from './player';

/** Finished tasks are kept too, until their owner ends them. */
interface Task {
  record: TaskEventRecord;
  isDrawn: boolean;
}

interface Tasks {
  tasks: Task[];
  nextId: number;
  /** How often things have happened in all. */
  totals: Record<string, number>;
  heights: Record<string, number>;
  /** Whether the client has its first login data: before that it is told nothing. */
  isKnown: boolean;
}

interface TaskRow {
  id: number;
  eventId: number;
}

interface StartOptions {
  /** Whether deeds before the start count, too. Heights that were reached always do. */
  countsPast?: boolean;
}

const TRUNK = 'TRUNK';
const NEVER = 4_102_444_800_000;

/** Counts the tasks of all features, and leads along the main line one task at a time. */
const tasks = feature<Tasks, TaskCommands>({
  module: Idx.MODULE,
  state(player) {
    // What a new role has: an art in its first slot, and the first level of what only has to open.
    const heights = { MARTIAL_ARTS_DEPLOY: 1, MARTIAL_ARTS_LEVEL: 1, WING_LEVEL: 1, SOUL_REFINE_LEVEL: 1 };
    const state: Tasks = { tasks: [], nextId: 1, totals: {}, heights, isKnown: false };
    start(state, player, TRUNK, TaskTrunkConfigLO.getAll().slice(0, 1), { countsPast: true });
    return state;
  },
  loginData(state, player): TaskLoginInfo {
    state.isKnown = true;
    const taskEventVoMap: Record<string, TaskEventRecord[]> = {};
    for (const { record } of state.tasks.filter((task) => !isFinished(task))) {
      taskEventVoMap[record.moduleType] = [...(taskEventVoMap[record.moduleType] ?? []), record];
    }
    const last = ofType(state, TRUNK)
      .filter((task) => task.isDrawn)
      .at(-1);
    return {
      taskEventVoMap,
      trunkTaskInfos: taskInfos(player, TRUNK),
      lastFinishTaskInfo: last ? { taskId: last.record.moduleConfigId, finish: true, draw: true } : null,
    };
  },
  hears(state, { what, amount, isReached }, player) {
    if (isReached) state.heights[what] = Math.max(state.heights[what] ?? 0, amount);
    else state.totals[what] = (state.totals[what] ?? 0) + amount;
    const counting = state.tasks.filter((task) => !isFinished(task) && countedBy(task).what === what);
    for (const task of counting) {
      const before = task.record.progress ?? 0;
      advance(task, isReached ? Math.max(before, progressAt(task, amount)) : before + amount);
    }
    pushUpdate(state, player, counting);
    if (what === 'CORPS_JOIN') startTasks(player, TRUNK, missedAsLoner(state), { countsPast: true });
  },
  answers: {
    [Idx.COMMAND_UPDATE_CLIENT_TASK](state, { taskId, progress }, player) {
      const task = state.tasks.find(({ record }) => record.id === taskId) ?? refuse(ErrorCode.NOT_FOUND);
      if (eventOf(task)?.type !== 'NORMAL') refuse(ErrorCode.FAILED);
      advance(task, progress);
      pushUpdate(state, player, [task]);
    },
    [Idx.DRAW_TASK_REWARD](state, { taskId }, player) {
      const row = TaskTrunkConfigLO.get(taskId);
      // A silent step leads to a task and has nothing to draw.
      if (!row?.rewards) refuse(ErrorCode.NOT_FOUND);
      drawTasks(player, TRUNK, [taskId]);
      const rewards = player.give(row.rewards);
      const silent = ofType(state, TRUNK).flatMap(({ record: { moduleConfigId: id } }) =>
        id < row.id && !TaskTrunkConfigLO.get(id)?.rewards ? id : [],
      );
      finishTasks(player, TRUNK, silent);
      if (!isForMembers(row)) startTasks(player, TRUNK, trunkFrom(player, row.id + 1), { countsPast: true });
      player.tellReached('TRUNK_TASK', row.id);
      return rewards;
    },
  },
});

export default tasks;

/** Begins to count tasks of a `TaskType`; one that is there already begins anew. */
export function startTasks(player: Player, type: string, rows: readonly TaskRow[], options: StartOptions = {}): void {
  start(player.stateOf(tasks), player, type, rows, options);
}

/** Forgets these tasks of a type, or all of them. */
export function endTasks(player: Player, type: string, ids?: readonly TaskId[]): void {
  const state = player.stateOf(tasks);
  const ended = ofType(state, type, ids);
  state.tasks = state.tasks.filter((task) => !ended.includes(task));
}

/** The task infos of a type, for its owner's login data. */
export function taskInfos(player: Player, type: string, ids?: readonly TaskId[]): TaskInfos {
  const infos: TaskInfos = {};
  for (const task of ofType(player.stateOf(tasks), type, ids)) {
    const { moduleConfigId: taskId, eventConfigId: eventId } = task.record;
    infos[taskId] = { taskId, eventId, finish: isFinished(task), draw: task.isDrawn };
  }
  return infos;
}

/** Marks rewards as drawn; refuses unless every one of them waits. The owner then gives them. */
export function drawTasks(player: Player, type: string, ids: readonly TaskId[]): void {
  const waiting = ofType(player.stateOf(tasks), type, ids).filter((task) => isFinished(task) && !task.isDrawn);
  if (waiting.length === 0 || waiting.length !== ids.length) refuse(ErrorCode.FAILED);
  for (const task of waiting) task.isDrawn = true;
}

/** For stages and tests: finishes these tasks of a type, or all of them. */
export function finishTasks(player: Player, type: string, ids?: readonly TaskId[]): void {
  const state = player.stateOf(tasks);
  const running = ofType(state, type, ids).filter((task) => !isFinished(task));
  for (const task of running) advance(task, Number.POSITIVE_INFINITY);
  pushUpdate(state, player, running);
}

/** For stages: counts something that happened before any running task began. */
export function countPast(player: Player, what: string, times: number): void {
  const { totals } = player.stateOf(tasks);
  totals[what] = (totals[what] ?? 0) + times;
}

/** For stages: counts something that has happened since the tasks of this type began. */
export function countSince(player: Player, type: string, what: string, times: number, ids?: readonly TaskId[]): void {
  const counting = ofType(player.stateOf(tasks), type, ids).filter((task) => countedBy(task).what === what);
  for (const task of counting.filter((each) => !isFinished(each))) advance(task, times);
}

/** For stages and tests: what the finished ones of these tasks have counted counts for the others, too. */
export function shareCounts(player: Player, type: string, ids: readonly TaskId[]): void {
  const state = player.stateOf(tasks);
  const group = ofType(state, type, ids);
  const finished = group.filter(isFinished);
  const others = group.filter((task) => !isFinished(task));
  for (const task of others) {
    const alike = finished.filter((each) => countedBy(each).what === countedBy(task).what);
    advance(task, Math.max(...[task, ...alike].map(({ record }) => record.progress ?? 0)));
  }
  pushUpdate(state, player, others);
}

/** For stages: the boss is beaten. The level that comes next on the main line is reached, and its reward waits. */
export function skipTrunkPast(player: Player, blockId: number): void {
  const line = TaskTrunkConfigLO.getAll().map(({ id, eventId }) => ({ id, event: TaskEventConfigLO.get(eventId) }));
  const beaten = line.findIndex(({ event }) => event?.type === `HANG_BLOCK:${blockId}`);
  const next = line.find(({ event }, index) => event?.type === 'LEVEL' && index > beaten);
  if (next) skipTrunkTo(player, next.id);
}

/** For stages and tests: everything before this task of the main line is done and drawn. */
export function skipTrunkTo(player: Player, id: number): void {
  const before = TaskTrunkConfigLO.getAll().filter((row) => row.id < id);
  const state = player.stateOf(tasks);
  finishTasks(player, TRUNK);
  endTasks(player, TRUNK);
  state.tasks.push(...before.map((row) => ({ record: newRecord(state, TRUNK, row, 'FINISH'), isDrawn: true })));
  startTasks(player, TRUNK, trunkFrom(player, id));
}

/**
 * A task of the main line. Silent steps, which have no rewards, run together with the task that they lead to. So do
 * tasks for a guild's members, which a player without a guild gets upon joining one.
 */
function trunkFrom(player: Player, id: number): TaskRow[] {
  const row = TaskTrunkConfigLO.get(id);
  if (!row) return [];
  if (isForMembers(row)) return [...(guildOf(player) ? [row] : []), ...trunkFrom(player, id + 1)];
  return row.rewards ? [row] : [row, ...trunkFrom(player, id + 1)];
}

function isForMembers({ eventId, rewards }: { eventId: number; rewards?: unknown }): boolean {
  return !!rewards && !!TaskEventConfigLO.get(eventId)?.type.startsWith('CORPS_');
}

/** The members' tasks that the main line has passed without them. */
function missedAsLoner(state: Tasks): TaskRow[] {
  const ids = ofType(state, TRUNK).map(({ record }) => record.moduleConfigId);
  return TaskTrunkConfigLO.getAll().filter(
    (row) => isForMembers(row) && row.id < Math.max(...ids) && !ids.includes(row.id),
  );
}

function start(state: Tasks, player: Player, type: string, rows: readonly TaskRow[], options: StartOptions): void {
  const ids = rows.map(({ id }) => id);
  const replaced = ofType(state, type, ids);
  const started = rows.map((row) => ({ record: newRecord(state, type, row, 'RUNNING'), isDrawn: false }));
  state.tasks = [...state.tasks.filter((task) => !replaced.includes(task)), ...started];
  for (const task of started) {
    if (state.isKnown) player.push(Idx.MODULE, Idx.PUSH_ACCEPT_TASK, task.record);
    const { what } = countedBy(task);
    const height = what === 'LEVEL' ? player.stateOf(playerFeature).playerVo.level : state.heights[what];
    const past = options.countsPast ? (state.totals[what] ?? 0) : 0;
    advance(task, height === undefined ? past : progressAt(task, height));
  }
  const advanced = started.filter(({ record }) => record.progress);
  pushUpdate(state, player, advanced);
}

function newRecord(state: Tasks, moduleType: string, row: TaskRow, taskState: string): TaskEventRecord {
  const ids = { id: state.nextId++, eventConfigId: row.eventId, moduleConfigId: row.id };
  return { ...ids, moduleType, progress: 0, state: taskState, expireTime: NEVER };
}

function advance(task: Task, progress: number): void {
  const complete = eventOf(task)?.complete || 1;
  const state = progress >= complete ? 'FINISH' : 'RUNNING';
  task.record = { ...task.record, progress: Math.min(progress, complete), state };
}

function pushUpdate(state: Tasks, player: Player, changed: readonly Task[]): void {
  const records = changed.map(({ record }) => record);
  if (state.isKnown && records.length > 0) player.push(Idx.MODULE, Idx.PUSH_UPDATE_TASK, records);
}

function ofType(state: Tasks, type: string, ids?: readonly TaskId[]): Task[] {
  const wanted = ids?.map(Number);
  return state.tasks.filter(
    ({ record }) => record.moduleType === type && (wanted?.includes(record.moduleConfigId) ?? true),
  );
}

function eventOf({ record }: Task) {
  return TaskEventConfigLO.get(record.eventConfigId);
}

/** "HANG_BLOCK:15" is one step, done at that height: to a player, "14 of 15" says nothing about boss 2-5. */
function countedBy(task: Task): { what: string; height?: string } {
  const [what = '', height] = (eventOf(task)?.type ?? '').split(':');
  return { what, height };
}

function progressAt(task: Task, reached: number): number {
  const { height } = countedBy(task);
  return height ? Number(reached >= Number(height)) : reached;
}

function isFinished({ record }: Task): boolean {
  return record.state === 'FINISH';
}
