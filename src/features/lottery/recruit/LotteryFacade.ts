import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { LotteryModuleIdx as Idx } from '#net/protocol/LotteryModuleIdx';
import type { LotteryCommands } from './records';

/** The requests of the pools. */
export class LotteryFacade extends BaseNetModule<LotteryCommands> {
  static override readonly moduleId = Idx.MODULE;

  protected readonly drawLock = new RequestLock({ timeoutMs: 10_000 });

  readonly netGetInfo = this.commandWithReply(Idx.GET_INFO, [], new RequestLock({ timeoutMs: 2000 }));
  readonly netLottery = this.commandWithReply(Idx.LOTTERY, ['id'], this.drawLock);
  readonly netDrawScoreGift = this.commandWithReply(Idx.DRAW_SCORE_GIFT, ['id', 'index'], new RequestLock());
  readonly netWish = this.commandWithReply(Idx.WISH, ['configId', 'cancel']);
  readonly netDrawThemeReward = this.commandWithReply(Idx.DRAW_THEME_REWARD, ['themeRewardIds'], new RequestLock());
}
