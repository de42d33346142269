import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { SevenDayModuleIdx as Idx } from '#net/protocol/SevenDayModuleIdx';
import type { SevenDayCommands } from './records';

/** The requests of the seven days. */
export class SevenDayFacade extends BaseNetModule<SevenDayCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly lock = new RequestLock();

  readonly netDrawTaskReward = this.commandWithReply(Idx.DRAW_TASK_REWARD, ['taskId'], this.lock);
  readonly netDrawStageReward = this.commandWithReply(Idx.DRAW_STAGE_REWARD, ['stageId'], this.lock);
  readonly netPurchase = this.commandWithReply(Idx.PURCHASE, ['rewardId'], this.lock);
  readonly netDrawTasksReward = this.commandWithReply(Idx.ONE_KEY_DRAW_TASK, ['taskIds'], this.lock);
  readonly netBuyGift = this.commandWithReply(Idx.BUY_GIFT, ['rewardId']);
}
