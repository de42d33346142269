import { OrderModule } from '#features/payment/OrderModule';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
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
    this.netGetInviteCode((inviteCode) => {
      FissionMgr.ins.getInviteCode = inviteCode;
    });
  }

  /** Names the player whose share has started this game. */
  writeInviteCode(inviteCode: string): void {
    this.netWriteInviteCode(inviteCode);
  }

  inviteSuccess(): void {
    this.netInviteSuccess(() => FissionMgr.ins.updateShareSuccess());
  }

  getFirstInvite(): void {
    this.netGetFirstInvite((invitee) => FissionMgr.ins.updateGetFirstInvite(invitee));
  }

  getInviteList(): void {
    this.netGetInviteList((invitations) => {
      if (invitations) FissionMgr.ins.updateInviteList(invitations.map(({ playerBaseVo }) => playerBaseVo));
    });
  }

  drawFirstInviteReward(): void {
    this.netDrawFirstInviteReward((rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      FissionMgr.ins.updateFirstInviteReward(FirstReward.INVITE);
    });
  }

  drawShareReward(): void {
    this.netDrawShareReward((rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      FissionMgr.ins.updateFirstInviteReward(FirstReward.SHARE);
    });
  }

  drawDailyInviteReward(rowId: number): void {
    this.netDrawDailyInviteReward(rowId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      FissionMgr.ins.updateDrawnReward(rowId, InviteTab.DAILY);
    });
  }

  drawAccInviteReward(rowId: number): void {
    this.netDrawAccInviteReward(rowId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      FissionMgr.ins.updateDrawnReward(rowId, InviteTab.FRIENDS);
    });
  }

  chargeFinishInvite(chargeGoodsId: number): void {
    if (!OrderModule.ins.mayOrder()) return;
    this.netChargeFinishInvite((order) => {
      FissionMgr.ins.updateChargeId(order);
      OrderModule.ins.createOrderHandler(order, chargeGoodsId);
    });
  }

  subscribe(kind: string, subscription: Subscription): void {
    this.netSubscribe(kind, subscription, () => FissionModule.ins.onSubscribe(kind, subscription));
  }

  drawFirstSubscribeReward(): void {
    this.netDrawFirstSubscribeReward((rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      FissionModule.ins.onDrawFirstSubscribeReward();
    });
  }

  drawCollectReward(): void {
    this.netDrawCollectReward((rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      FissionModule.ins.updateDrawCollectReward();
    });
  }

  /** A new player has followed the player's share. They count only once they reach the level. */
  @PushNetCmd(Idx.PUSH_INVITE_SUCCESS)
  pushPushInviteSuccess(): void {}

  @PushNetCmd(Idx.PUSH_INVITE_ARRIVE_LEVEL)
  pushPushInviteArriveLevel(invitee: Id): void {
    FissionMgr.ins.updateInviteArriveLevel(invitee);
  }
}
