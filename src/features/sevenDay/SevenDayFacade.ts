import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { SevenDayModuleIdx as Idx } from '#net/protocol/SevenDayModuleIdx';
import type { SevenDayCommands } from './records';

/** The requests of the seven days. */
export class SevenDayFacade extends BaseNetModule<SevenDayCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly lock = new RequestLock();

  readonly netDrawTaskReward = this.command(Idx.DRAW_TASK_REWARD, ['taskId'], this.lock);
  readonly netDrawStageReward = this.command(Idx.DRAW_STAGE_REWARD, ['stageId'], this.lock);
  readonly netPurchase = this.command(Idx.PURCHASE, ['rewardId'], this.lock);
  readonly netDrawTasksReward = this.command(Idx.ONE_KEY_DRAW_TASK, ['taskIds'], this.lock);
  readonly netBuyGift = this.command(Idx.BUY_GIFT, ['rewardId'], new RequestLocks());
}
