import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { TimeQueueModuleIdx as Idx } from '#net/protocol/TimeQueueModuleIdx';
import type { TimeQueueCommands } from './records';

/** The requests of the building queues. */
export class TimeQueueFacade extends BaseNetModule<TimeQueueCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly speedUpLock = new RequestLock();

  readonly netUseItem = this.command(
    Idx.USE_ITEM_TO_SPEED_UP,
    ['timeQueueType', 'key', 'itemId', 'num'],
    this.speedUpLock,
  );
  readonly netUseGold = this.command(Idx.USE_GOLD_TO_SPEED_UP, ['timeQueueType', 'key', 'amount'], this.speedUpLock);
  readonly netCancel = this.command(Idx.CANCEL_TIME_QUEUE, ['timeQueueType', 'key'], this.speedUpLock);
  readonly netRequestHelp = this.command(Idx.REQUEST_HELP, ['type', 'key'], new RequestLocks());
  readonly netHelpOther = this.command(Idx.HELP_OTHER_SEED_UP, ['other', 'type', 'key'], new RequestLocks());
  /** After a free queue the next one costs something: a second tap must not buy it. */
  readonly netBuyQueue = this.command(Idx.BUY_TIME_QUEUE, ['type'], new RequestLock());
}
