import type { ActivityLoginInfo, ActivityRecord } from '#features/activity/records';
import type { Id } from '#framework/requests/Commands';
import { daysSince } from '#framework/time/midnights';
import { ActivityModuleIdx as Idx } from '#net/protocol/ActivityModuleIdx';
import { ItemModuleIdx } from '#net/protocol/ItemModuleIdx';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { isOpenFor } from '../functions/isOpenFor';
import type { ActivityFeature, ActivityKind, Run } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { type Answer, type Feature, feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { items, type Things } from '../game/records';
import { DAY_MS } from '../game/WorldClock';
import { COMING_AGAIN } from '../tables/activity/comingAgain';
import { TOKENS } from '../tables/activity/tokens';
import { amountOf } from './item';
import { exchangeInLetters, mailUnclaimed, sendMail } from './mail';
import { placeOrder } from './order';
import { countSince, drawTasks, endTasks, finishTasks, shareCounts, startTasks, taskInfos } from './task';

type Kind = ActivityKind<unknown>;

interface Held {
  record: ActivityRecord;
  kind: Kind;
}

interface Activities {
  held: Map<number, Held>;
  /** Whether the client has its first login data: before that it is told nothing. */
  isKnown: boolean;
}

const USUAL_RUN: Run = { days: 14 };

const isType = (each: object): each is ActivityFeature<unknown> => 'kind' in each;

/** Hands a command to the type of the activity that it names. */
const handOn =
  (name: 'draw' | 'buy' | 'operate' | 'fight' | 'fakeFight' | 'lottery' | 'select' | 'adDouble'): Answer<Activities> =>
  (state, args, player) => {
    const { record, kind } = find(state, args.activityId);
    return (kind[name] ?? refuse(ErrorCode.NOT_HERE))(record, args, player);
  };

/** Runs the activities of all types; each type is a file of its own, made with `activityType`. */
const activities: Feature<Activities> = feature<Activities>({
  module: Idx.MODULE,
  state(player) {
    const state: Activities = { held: new Map(), isKnown: false };
    for (const { id } of ActivityTypeConfigLO.getAll()) {
      const run = runOf(id, player);
      if (run) start(state, player, id, run);
    }
    return state;
  },
  loginData(state, player): ActivityLoginInfo {
    state.isKnown = true;
    return { activityInfos: [...state.held.values()].map((held) => sent(held, player)) };
  },
  stages: {
    veteran(state, player) {
      for (const { record, kind } of [...state.held.values()]) {
        kind.veteran?.(record, player);
        if (!kind.tasks || kind.tasks.isDaily) continue;
        countSince(player, kind.tasks.type, 'LOGIN', calendarDayOf(record, player), taskIdsOf(kind.tasks, record.id));
      }
    },
  },
  newDay(state, player) {
    const contents: Record<number, unknown> = {};
    const missed: { rewards?: Things }[] = [];
    for (const held of state.held.values()) {
      const { record, kind } = held;
      if (record.endTime <= player.world.now()) continue;
      if (kind.tasks?.isDaily) {
        missed.push(...finishedTasks(held, player));
        startTasks(player, kind.tasks.type, kind.tasks.rows(record.id));
      }
      kind.newDay?.(record, player);
      if (kind.newDay || kind.tasks?.isDaily) contents[record.id] = sent(held, player).content;
    }
    // Only funds have tasks for every day.
    mailUnclaimed(player, '基金任务奖励', missed);
    push(state, player, Idx.PUSH_TIMING_RESET, contents);
  },
  hears(state, happening, player) {
    if (state.isKnown && happening.what === 'BOUNDARY') beginWithRealm(happening.amount, player);
    for (const { record, kind } of state.held.values()) {
      if (player.world.now() < record.rewardTime) kind.hears?.(record, happening, player);
    }
  },
  answers: {
    [Idx.COMMAND_ACTIVITY](state, { activityId }, player) {
      const held = state.held.get(Number(activityId));
      return held ? sent(held, player) : null;
    },
    [Idx.COMMAND_ACTIVITY_LIST]: (state, _args, player) => [...state.held.values()].map((held) => sent(held, player)),
    [Idx.COMMAND_DRAW_ITEM_REWARD]: handOn('draw'),
    [Idx.COMMAND_BUY_GOODS]: handOn('buy'),
    [Idx.COMMAND_OPERATE]: handOn('operate'),
    [Idx.COMMAND_FIGHT]: handOn('fight'),
    [Idx.FAKE_FIGHT]: handOn('fakeFight'),
    [Idx.LOTTERY]: handOn('lottery'),
    [Idx.LOTTERY_SELECT]: handOn('select'),
    [Idx.WATCH_ADVERTISEMENT_DOUBLE]: handOn('adDouble'),
    [Idx.COMMAND_ORDER](state, args, player) {
      const { record, kind } = find(state, args.activityId);
      if (record.rewardTime <= player.world.now()) refuse('活动已结束');
      const sale = (kind.order ?? refuse(ErrorCode.NOT_HERE))(record, args, player);
      const deliver = () => push(state, player, Idx.PUSH_CHARGE_REWARD, { activityId: record.id, ...sale.deliver() });
      const isOnSale = () => state.held.get(record.id)?.record === record && player.world.now() < record.rewardTime;
      return { orderVo: placeOrder(player, sale.chargeId, deliver, args.amount ?? 1, isOnSale) };
    },
    [Idx.COMMAND_DRAW_TASK_REWARD](state, args, player) {
      const { record, kind } = find(state, args.activityId);
      if (kind.drawTask) return kind.drawTask(record, args, player);
      const tasks = kind.tasks ?? refuse(ErrorCode.NOT_HERE);
      const row = tasks.rows(record.id).find(({ id }) => id === Number(args.taskId)) ?? refuse(ErrorCode.NOT_FOUND);
      drawTasks(player, tasks.type, [row.id]);
      return { rewardResults: player.give(row.rewards) };
    },
  },
});
export default activities;

/** The running activity as it is kept; `type` is the default export of its file. */
export function activityOf<Content>(player: Player, type: ActivityFeature<Content>, id: Id): ActivityRecord<Content> {
  const { record, kind } = find(player.stateOf(activities), id);
  if (kind.type !== type.kind.type) throw new Error(`Sandbox: activity ${id} is no ${type.kind.type}`);
  return record as ActivityRecord<Content>;
}

/** What the activity keeps of each real player, for changes that all players share or hear of. */
export function runsOf<Content>(world: GameWorld, type: ActivityFeature<Content>, id: number) {
  const players = world.allPlayers().filter((player) => isRunning(player, id));
  return players.map((player) => ({ player, ...activityOf(player, type, id) }));
}

export function isRunning(player: Player, id: number): boolean {
  return player.stateOf(activities).held.has(id);
}

/** The activity's content as the client gets it, for replies that carry the whole of it. */
function contentOf(player: Player, id: Id): unknown {
  return sent(find(player.stateOf(activities), id), player).content;
}

export function pushContent(player: Player, id: number): void {
  pushProgress(player, id, contentOf(player, id));
}

/** Tells the client a part of the content, for types whose parser takes that alone. */
export function pushProgress(player: Player, id: number, progress: unknown): void {
  push(player.stateOf(activities), player, Idx.PUSH_ACTIVITY_PROGRESS, { [id]: progress });
}

/** Called by a type's `content`: does something again and again, as others would, until the activity ends. */
export function repeatWhile(
  player: Player,
  run: { id: number; content: unknown },
  everyMs: number,
  job: () => void,
): void {
  player.world.at(player.world.now() + everyMs, () => {
    if (player.stateOf(activities).held.get(run.id)?.record.content !== run.content) return;
    repeatWhile(player, run, everyMs, job);
    job();
  });
}

/** The day of the activity, 1 on that of its start. What happens at its end belongs to the last day. */
export function dayOf({ startTime, endTime }: ActivityRecord, player: Player): number {
  return Math.floor((Math.min(player.world.now(), endTime - 1) - startTime) / DAY_MS) + 1;
}

/** The same for the types that count by the calendar. They differ in the nights after the clocks were changed. */
export function calendarDayOf({ startTime, endTime }: ActivityRecord, player: Player): number {
  return daysSince(startTime, Math.min(player.world.now(), endTime - 1)) + 1;
}

/** For stages and tests: finishes the first tasks of an activity. */
export function finishFirstTasks(player: Player, id: number, count: number): void {
  const { tasks } = find(player.stateOf(activities), id).kind;
  if (!tasks) return;
  const ids = taskIdsOf(tasks, id);
  finishTasks(player, tasks.type, ids.slice(0, count));
  shareCounts(player, tasks.type, ids);
}

/** Starts an activity. One that runs already begins anew. */
export function startActivity(player: Player, id: number, run = runOf(id, player) ?? USUAL_RUN): void {
  stopActivity(player, id);
  start(player.stateOf(activities), player, id, run);
}

/** What a realm opens begins with it: on the last day of a run there may be nothing left to do. */
function beginWithRealm(realm: number, player: Player): void {
  for (const { id, clientType } of ActivityTypeConfigLO.getAll()) {
    const isOpened = UiSettingLO.get(clientType)?.conditionID === `REALM_${realm}`;
    if (isOpened && isRunning(player, id)) startActivity(player, id);
  }
}

export function startRewardPhase(player: Player, id: number): void {
  const state = player.stateOf(activities);
  find(state, id).record.rewardTime = player.world.now();
  push(state, player, Idx.PUSH_GLOBAL_ACTIVITY_STATE, { activityId: id, state: 'REWARD' });
}

export function stopActivity(player: Player, id: number): void {
  const state = player.stateOf(activities);
  const tasks = state.held.get(id)?.kind.tasks;
  if (tasks) endTasks(player, tasks.type, taskIdsOf(tasks, id));
  if (state.held.delete(id)) push(state, player, Idx.PUSH_GLOBAL_ACTIVITY_STATE, { activityId: id, state: 'STOP' });
}

function start(state: Activities, player: Player, id: number, run: Run): void {
  const { world } = player;
  const kind = kindOf(id, player);
  const daysAgo = run.daysAgo ?? 0;
  // Not in steps of 24 hours: on some days the clocks are changed.
  const midnightIn = (days: number) => new Date(world.now()).setHours(24 * days, 0, 0, 0);
  const startTime = midnightIn(-daysAgo);
  const rewardTime = midnightIn(run.days - daysAgo);
  const endTime = midnightIn(run.days - daysAgo + (run.rewardDays ?? 0));
  const held = { kind, record: { id, startTime, rewardTime, endTime, content: kind.content(id, player) } };
  state.held.set(id, held);
  if (kind.tasks) startTasks(player, kind.tasks.type, kind.tasks.rows(id));
  push(state, player, Idx.PUSH_GLOBAL_ACTIVITY_STATE, { activityId: id, state: 'START' });

  const at = (time: number, job: () => void) => world.at(time, () => state.held.get(id) === held && job());
  if (run.rewardDays) at(rewardTime, () => startRewardPhase(player, id));
  at(endTime, () => {
    kind.ends?.(held.record, player);
    payUnclaimed(held, player);
    // Only the first run may have begun before the player came.
    if (run.repeats) startActivity(player, id, { ...(runOf(id, player) ?? run), daysAgo: 0 });
    else stopActivity(player, id);
    redeemTokens(player);
  });
}

/** Pays what a player has not claimed, if the activity was open for them. */
function payUnclaimed(held: Held, player: Player): void {
  const { record, kind } = held;
  const clientType = clientTypeOf(record);
  if (!isOpenFor(clientType, player)) return;
  // Daily tasks are those of a fund: they pay points, which buy nothing after it.
  const ofTasks = kind.tasks?.isDaily ? [] : finishedTasks(held, player);
  const unclaimed = [...(kind.unclaimed?.(record, player) ?? []), ...ofTasks];
  // The title is "window|tab": a letter names the window alone.
  const [name] = UiSettingLO.get(clientType)?.title.split('|') ?? [];
  mailUnclaimed(player, `${name}奖励`, unclaimed);
}

/** Items that only ended activities take become gold, in the bag and in the letters that wait. */
function redeemTokens(player: Player): void {
  const { held } = player.stateOf(activities);
  for (const { item, gold } of TOKENS.filter(({ takenBy }) => !takenBy.some((id) => held.has(id)))) {
    exchangeInLetters(player, item, gold);
    const left = amountOf(player, item);
    if (left === 0) continue;
    const costs = player.stake(items(item, left));
    player.push(ItemModuleIdx.MODULE, ItemModuleIdx.PUSH_COST_ITEMS, { costs });
    const name = ItemConfigLO.get(item)?.name;
    const content = `活动已毕，少侠余下的${left}枚${name}，已尽数折成元宝。`;
    sendMail(player, { title: `${name}折现`, content, rewards: `0_1_${left * gold}` });
  }
}

const clientTypeOf = ({ id }: ActivityRecord) => ActivityTypeConfigLO.get(id)?.clientType ?? '';

function finishedTasks({ record, kind: { tasks } }: Held, player: Player) {
  if (!tasks || !isOpenFor(clientTypeOf(record), player)) return [];
  const infos = taskInfos(player, tasks.type);
  return tasks.rows(record.id).filter(({ id }) => infos[id]?.finish && !infos[id].draw);
}

function kindOf(id: number, player: Player): Kind {
  const type = ActivityTypeConfigLO.get(id)?.activityType;
  const found = player.world.features.all.filter(isType).find(({ kind }) => kind.type === type);
  if (!found) throw new Error(`Sandbox: activity ${id} has the type ${type}, and no file declares that`);
  return found.kind;
}

function runOf(id: number, player: Player): Run | null {
  const { runs } = kindOf(id, player);
  const run = runs ? runs(id, player) : USUAL_RUN;
  return run && COMING_AGAIN.has(id) ? { ...run, repeats: true } : run;
}

function find({ held }: Activities, id: Id): Held {
  return held.get(Number(id)) ?? refuse('活动已结束');
}

function taskIdsOf(tasks: NonNullable<Kind['tasks']>, activityId: number): number[] {
  return tasks.rows(activityId).map(({ id }) => id);
}

function sent({ record, kind }: Held, player: Player): ActivityRecord {
  const own = kind.sent ? kind.sent(record, player) : record.content;
  const tasks = kind.tasks && taskInfos(player, kind.tasks.type, taskIdsOf(kind.tasks, record.id));
  return { ...record, content: tasks ? Object.assign({ tasks }, own) : own };
}

function push({ isKnown }: Activities, player: Player, command: number, value: unknown): void {
  if (isKnown) player.push(Idx.MODULE, command, value);
}
