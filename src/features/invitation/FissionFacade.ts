import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { FissionModuleIdx as Idx } from '#net/protocol/FissionModuleIdx';
import type { FissionCommands } from './records';

/** The requests of invitations, subscriptions and the favourite's reward. */
export class FissionFacade extends BaseNetModule<FissionCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly drawLock = new RequestLock();

  readonly netGetInviteCode = this.commandWithReply(Idx.GET_INVITE_CODE);
  readonly netWriteInviteCode = this.commandWithReply(Idx.WRITE_INVITE_CODE, ['inviteCode']);
  readonly netInviteSuccess = this.commandWithReply(Idx.INVITE_SUCCESS);
  readonly netGetFirstInvite = this.commandWithReply(Idx.GET_FIRST_INVITE);
  readonly netGetInviteList = this.commandWithReply(Idx.GET_INVITE_LIST);
  readonly netDrawFirstInviteReward = this.commandWithReply(Idx.DRAW_FIRST_INVITE_REWARD, [], this.drawLock);
  readonly netDrawShareReward = this.commandWithReply(Idx.DRAW_FIRST_SHARE_REWARD, [], this.drawLock);
  readonly netDrawDailyInviteReward = this.commandWithReply(
    Idx.DRAW_DAILY_INVITE_REWARD,
    ['dailyInviteId'],
    this.drawLock,
  );
  readonly netDrawAccInviteReward = this.commandWithReply(Idx.DRAW_ACC_INVITE_REWARD, ['accInviteId'], this.drawLock);
  readonly netChargeFinishInvite = this.commandWithReply(Idx.CHARGE_FINISH_INVITE);
  readonly netSubscribe = this.commandWithReply(Idx.SUBSCRIBE, ['type', 'params']);
  readonly netDrawFirstSubscribeReward = this.commandWithReply(Idx.DRAW_FIRST_SUBSCRIBE_REWARD, [], this.drawLock);
  readonly netDrawCollectReward = this.commandWithReply(Idx.DRAW_COLLECT_REWARD, [], this.drawLock);
}
