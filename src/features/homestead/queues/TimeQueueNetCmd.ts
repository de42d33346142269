import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { TimeQueueModuleIdx as Idx } from '#net/protocol/TimeQueueModuleIdx';
import type { QueueRecord } from './records';
import { TimeQueueFacade } from './TimeQueueFacade';
import { TimeQueueModule } from './TimeQueueModule';

@SingletonM
export class TimeQueueNetCmd extends TimeQueueFacade {
  declare static readonly ins: TimeQueueNetCmd;

  /** The queue itself comes as a reward, or beside them. */
  buyTimeQueue(type: string): void {
    this.netBuyQueue(type, (content) => {
      TimeQueueModule.ins.updateTimeQueue(content?.timeQueueVo);
      TimeQueueModule.ins.buyTimeQueue(type);
    });
  }

  useItemToSpeedUp({ timeQueueType: type, key }: QueueRecord, itemId: number, num: number): void {
    this.netUseItem(type, key, itemId, num, ({ endTime }) => TimeQueueModule.ins.onSpedUp(type, key, endTime));
  }

  /** `minutes` includes the one that has begun. */
  useGoldToSpeedUp({ timeQueueType: type, key }: QueueRecord, minutes: number): void {
    this.netUseGold(type, key, minutes, ({ endTime }) => TimeQueueModule.ins.onSpedUp(type, key, endTime));
  }

  @PushNetCmd(Idx.PUSH_UPDATE_TIME_QUEUE)
  pushPushUpdateTimeQueue(queues: QueueRecord[]): void {
    TimeQueueModule.ins.pushPushUpdateTimeQueue(queues);
  }

  @PushNetCmd(Idx.PUSH_TIME_QUEUE_OPERATE_END)
  pushPushTimeQueueOperateEnd({ timeQueueType, key }: { timeQueueType: string; key: Id }): void {
    TimeQueueModule.ins.pushPushTimeQueueOperateEnd(timeQueueType, key);
  }
}
