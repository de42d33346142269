import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import type { RewardKeeper } from '#model/reward/KeptRewardParser';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { TimeQueueModuleIdx } from '#net/protocol/TimeQueueModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { TimeQueueBuyConfigLO } from '#tables/home/TimeQueueBuyConfigLO';
import { InstallationModule } from '../buildings/InstallationModule';
import type { QueueRecord, TimeQueueInfo } from './records';
import { TimeQueueMsg } from './TimeQueueMsg';
import { TimeQueueType } from './TimeQueueType';

declare module '#framework/modules/Modules' {
  interface Modules {
    TimeQueueModule: TimeQueueModule;
  }
}

/** Marks a queue in `timeQueueEndTime` as the player's own. */
const OWNED = -1;
/** What a queue without a job may leave out. */
const IDLE = { endTime: 0, content: null };

/** The queues that build: each does one job at a time. Some are the player's own, others are rented. */
@MVCRegister('TimeQueueModule')
export class TimeQueueModule extends BaseModule implements RewardKeeper {
  declare static readonly ins: TimeQueueModule;
  static override readonly moduleId = TimeQueueModuleIdx.MODULE;

  private queues: QueueRecord[] = [];
  private rentals: Record<string, number> = {};
  private readonly nextLeave = new Deadline();

  /** The buildings have login data of their own. */
  override onInit({ timeQueueInfos = [], timeQueueBuyTimes = {} }: TimeQueueInfo = {}): void {
    this.queues = [...timeQueueInfos];
    this.rentals = { ...timeQueueBuyTimes };
    this.onChanged();
  }

  /** Only now do all buildings have their data. */
  override onEnterGame(): void {
    for (const queue of this.queues) expectLevel(queue);
  }

  timeQueueInfos(type: string): QueueRecord[] {
    return this.queues.filter(({ timeQueueType }) => timeQueueType === type);
  }

  /** The queue that works at a building. */
  timeQueueInfoToContent(type: string, buildingId: Id | undefined): QueueRecord | undefined {
    if (type !== TimeQueueType.INSTALLATION || buildingId === undefined) return undefined;
    return this.queues.find(
      (queue) => queue.timeQueueType === type && isBusy(queue) && isSameId(queue.content?.id, buildingId),
    );
  }

  timeQueueInfoToKey(type: string, key: Id): QueueRecord | undefined {
    return this.queues.find((queue) => queue.timeQueueType === type && isSameId(queue.key, key));
  }

  /** The one that will be free first. */
  getUseMinTimeQueue(type: string): QueueRecord | undefined {
    const [first, ...others] = this.timeQueueInfos(type).filter(isBusy);
    return others.reduce((next, queue) => (next && queue.endTime < next.endTime ? queue : next), first);
  }

  /** Whether a queue is rented. */
  checkHasTimeQueueType(type: string): boolean {
    return this.timeQueueInfos(type).some(({ timeQueueEndTime }) => timeQueueEndTime !== OWNED);
  }

  checkHasEmptyTimeQueue(type: string): boolean {
    return this.timeQueueInfos(type).some((queue) => isUsable(queue) && !isBusy(queue));
  }

  /** What the next rental costs and brings. */
  timeQueueBuyLo(type: string): TableRow<typeof TimeQueueBuyConfigLO> | undefined {
    const steps = TimeQueueBuyConfigLO.getMulti(['type'], [type]);
    if (steps.length === 0) App.log.error(`${type}类型找不到购买队列消耗表TimeQueueBuyConfigLO表`);
    return steps.find(({ times }) => times > this.purchasedTimes(type)) ?? steps.at(-1);
  }

  purchasedTimes(type: string): number {
    return this.rentals[type] ?? 0;
  }

  /** How many kinds of queues there are, not how many queues. */
  hasQueueNum(): number {
    return new Set(this.queues.map(({ timeQueueType }) => timeQueueType)).size;
  }

  writeReward({ contents }: RewardRecord): void {
    this.updateTimeQueue(contents);
  }

  writeCost({ contents }: RewardRecord): void {
    if (contents) this.remove(contents);
    this.onChanged();
  }

  updateTimeQueue(queue: QueueRecord | null | undefined): void {
    if (!queue) return;
    this.beginJob(queue);
    const known = this.timeQueueInfoToKey(queue.timeQueueType, queue.key);
    if (known) Object.assign(known, IDLE, queue);
    else this.queues.push(queue);
    this.onChanged();
  }

  onSpedUp(type: string, key: Id, endTime: number): void {
    const queue = this.timeQueueInfoToKey(type, key);
    if (queue) {
      queue.endTime = endTime;
      expectLevel(queue);
      if (!isBusy(queue)) queue.content = null;
    }
    this.onChanged();
  }

  buyTimeQueue(type: string): void {
    this.rentals[type] = this.purchasedTimes(type) + 1;
    this.updateModel(TimeQueueMsg.TIME_QUEUE_PURCHASE_TIMES_UPDATE);
  }

  pushPushUpdateTimeQueue(queues: readonly QueueRecord[]): void {
    for (const queue of queues) this.beginJob(queue);
    this.queues = [...queues];
    this.onChanged();
  }

  pushPushTimeQueueOperateEnd(type: string, key: Id): void {
    const queue = this.timeQueueInfoToKey(type, key);
    if (queue) Object.assign(queue, IDLE);
    this.onChanged();
  }

  /** A job that was known already tells nothing new of its building, which may have changed since. */
  private beginJob(queue: QueueRecord): void {
    const { timeQueueType, key, content } = queue;
    if (timeQueueType !== TimeQueueType.INSTALLATION || !content) return;
    const before = this.timeQueueInfoToKey(timeQueueType, key)?.content;
    const isKnown = before && isSameId(before.id, content.id ?? '') && before.level === content.level;
    if (!isKnown) InstallationModule.ins.levelUp(content);
    expectLevel(queue);
  }

  private remove({ timeQueueType, key }: QueueRecord): void {
    this.queues = this.queues.filter((queue) => queue.timeQueueType !== timeQueueType || !isSameId(queue.key, key));
  }

  private onChanged(): void {
    this.dismissRented();
    this.updateModel(TimeQueueMsg.TIME_QUEUE_UPDATE);
  }

  /** A rented queue still ends its job. */
  private dismissRented(): void {
    const endOf = (queue: QueueRecord) =>
      queue.timeQueueEndTime === OWNED
        ? Number.POSITIVE_INFINITY
        : Math.max(queue.timeQueueEndTime, queue.endTime || 0);
    this.queues = this.queues.filter((queue) => endOf(queue) > TimerMgr.time);
    const next = Math.min(...this.queues.map(endOf));
    if (Number.isFinite(next)) this.nextLeave.set(next, () => this.onChanged());
    else this.nextLeave.clear();
  }
}

/** Until the new level has come, the player can't pay for it again. */
function expectLevel({ content, endTime }: QueueRecord): void {
  if (content) InstallationModule.ins.getVoData(content.id)?.expectLevel(content.level + 1, endTime);
}

function isBusy({ content, endTime }: QueueRecord): boolean {
  return !!content && endTime > TimerMgr.time;
}

function isUsable({ timeQueueEndTime }: QueueRecord): boolean {
  return timeQueueEndTime === OWNED || timeQueueEndTime > TimerMgr.time;
}
