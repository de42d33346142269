import { PushNetCmd, SingletonM } from '#framework/decorators';
import { VipModuleIdx as Idx } from '#net/protocol/VipModuleIdx';
import { VipFacade } from './VipFacade';

/** The rewards and costs of these replies and pushes reach their models by themselves; nothing more is done. */
@SingletonM
export class VipNetCmd extends VipFacade {
  declare static readonly ins: VipNetCmd;

  getVip(): void {
    this.netGetVip();
  }

  buyVipGift(level: number): void {
    this.netBuyVipGift(level);
  }

  drawDailyReward(): void {
    this.netDrawDailyReward();
  }

  drawCardVipReward(vipLevel: number): void {
    this.netDrawCardVipReward(vipLevel);
  }

  @PushNetCmd(Idx.COMMAND_SEND_VIP)
  pushSendVipLevelUp(): void {}

  @PushNetCmd(Idx.COMMAND_VIP_CHANGE)
  pushVipChange(): void {}
}
