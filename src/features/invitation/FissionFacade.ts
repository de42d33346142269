import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { FissionModuleIdx as Idx } from '#net/protocol/FissionModuleIdx';
import type { FissionCommands } from './records';

/** The requests of invitations, subscriptions and the favourite's reward. */
export class FissionFacade extends BaseNetModule<FissionCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly drawLock = new RequestLock();

  readonly netGetInviteCode = this.question(Idx.GET_INVITE_CODE);
  readonly netWriteInviteCode = this.command(Idx.WRITE_INVITE_CODE, ['inviteCode']);
  readonly netInviteSuccess = this.command(Idx.INVITE_SUCCESS);
  readonly netGetFirstInvite = this.question(Idx.GET_FIRST_INVITE);
  readonly netGetInviteList = this.question(Idx.GET_INVITE_LIST);
  readonly netDrawFirstInviteReward = this.command(Idx.DRAW_FIRST_INVITE_REWARD, [], this.drawLock);
  readonly netDrawShareReward = this.command(Idx.DRAW_FIRST_SHARE_REWARD, [], this.drawLock);
  readonly netDrawDailyInviteReward = this.command(Idx.DRAW_DAILY_INVITE_REWARD, ['dailyInviteId'], this.drawLock);
  readonly netDrawAccInviteReward = this.command(Idx.DRAW_ACC_INVITE_REWARD, ['accInviteId'], this.drawLock);
  readonly netChargeFinishInvite = this.command(Idx.CHARGE_FINISH_INVITE);
  readonly netSubscribe = this.command(Idx.SUBSCRIBE, ['type', 'params']);
  readonly netDrawFirstSubscribeReward = this.command(Idx.DRAW_FIRST_SUBSCRIBE_REWARD, [], this.drawLock);
  readonly netDrawCollectReward = this.command(Idx.DRAW_COLLECT_REWARD, [], this.drawLock);
}
