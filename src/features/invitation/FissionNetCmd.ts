import { OrderModule } from '#features/payment/OrderModule';
import type { Id } from '#framework/Commands';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { onClaimed } from '#model/reward/onClaimed';
import { FissionModuleIdx as Idx } from '#net/protocol/FissionModuleIdx';
import { FissionFacade } from './FissionFacade';
import { FissionMgr } from './FissionMgr';
import { FissionModule } from './FissionModule';
import { FirstReward, InviteTab } from './kinds';
import type { Subscription } from './records';

/** Only a reply with code 0 reaches the models. */
@SingletonM
export class FissionNetCmd extends FissionFacade {
  declare static readonly ins: FissionNetCmd;

  getInviteCode(): void {
    this.netGetInviteCode(({ code, content }) => {
      if (code === 0) FissionMgr.ins.inviteCode = content;
    });
  }

  /** Names the player whose share has started this game. */
  writeInviteCode(inviteCode: string): void {
    this.netWriteInviteCode(inviteCode);
  }

  inviteSuccess(): void {
    this.netInviteSuccess(({ code }) => {
      if (code === 0) FissionMgr.ins.updateShareSuccess();
    });
  }

  getFirstInvite(): void {
    this.netGetFirstInvite(({ code, content }) => {
      if (code === 0) FissionMgr.ins.updateGetFirstInvite(content);
    });
  }

  getInviteList(): void {
    this.netGetInviteList(({ code, content }) => {
      if (code === 0 && content) FissionMgr.ins.updateInviteList(content.map(({ playerBaseVo }) => playerBaseVo));
    });
  }

  drawFirstInviteReward(): void {
    this.netDrawFirstInviteReward(onClaimed(() => FissionMgr.ins.updateFirstInviteReward(FirstReward.INVITE)));
  }

  drawShareReward(): void {
    this.netDrawShareReward(onClaimed(() => FissionMgr.ins.updateFirstInviteReward(FirstReward.SHARE)));
  }

  drawDailyInviteReward(rowId: number): void {
    this.netDrawDailyInviteReward(
      rowId,
      onClaimed(() => FissionMgr.ins.updateDrawnReward(rowId, InviteTab.DAILY)),
    );
  }

  drawAccInviteReward(rowId: number): void {
    this.netDrawAccInviteReward(
      rowId,
      onClaimed(() => FissionMgr.ins.updateDrawnReward(rowId, InviteTab.FRIENDS)),
    );
  }

  chargeFinishInvite(chargeGoodsId: number): void {
    if (!OrderModule.ins.mayOrder()) return;
    this.netChargeFinishInvite(({ code, content }) => {
      if (code !== 0) return;
      FissionMgr.ins.updateChargeId(content);
      OrderModule.ins.createOrderHandler(content, chargeGoodsId);
    });
  }

  subscribe(kind: string, subscription: Subscription): void {
    this.netSubscribe(kind, subscription, (code) => {
      if (code === 0) FissionModule.ins.onSubscribe(kind, subscription);
    });
  }

  drawFirstSubscribeReward(): void {
    this.netDrawFirstSubscribeReward(onClaimed(() => FissionModule.ins.onDrawFirstSubscribeReward()));
  }

  drawCollectReward(): void {
    this.netDrawCollectReward(onClaimed(() => FissionModule.ins.updateDrawCollectReward()));
  }

  /** Somebody has followed a share; that counts only once they reach the level. */
  @PushNetCmd(Idx.PUSH_INVITE_SUCCESS)
  pushPushInviteSuccess(): void {}

  @PushNetCmd(Idx.PUSH_INVITE_ARRIVE_LEVEL)
  pushPushInviteArriveLevel(invitee: Id): void {
    FissionMgr.ins.updateInviteArriveLevel(invitee);
  }
}
