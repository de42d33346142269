import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { LotteryModuleIdx as Idx } from '#net/protocol/LotteryModuleIdx';
import type { LotteryCommands } from './records';

/** The requests of the pools. */
export class LotteryFacade extends BaseNetModule<LotteryCommands> {
  static override readonly moduleId = Idx.MODULE;

  protected readonly drawLock = new RequestLock({ timeoutMs: 10_000 });

  readonly netGetInfo = this.question(Idx.GET_INFO, [], new RequestLock({ timeoutMs: 2000 }));
  readonly netLottery = this.command(Idx.LOTTERY, ['id'], this.drawLock);
  readonly netDrawScoreGift = this.command(Idx.DRAW_SCORE_GIFT, ['id', 'index'], new RequestLock());
  readonly netWish = this.command(Idx.WISH, ['configId', 'cancel'], new RequestLocks());
  readonly netDrawThemeReward = this.command(Idx.DRAW_THEME_REWARD, ['themeRewardIds'], new RequestLock());
}
