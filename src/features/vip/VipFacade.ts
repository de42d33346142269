import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { VipModuleIdx as Idx } from '#net/protocol/VipModuleIdx';

interface VipCommands {
  [Idx.COMMAND_GET_VIP](): unknown;
  [Idx.BUY_VIP_GIFT](args: { level: number }): unknown;
  [Idx.DRAW_DAILY_REWARD](): unknown;
  [Idx.DRAW_CARD_VIP_REWARD](args: { vipLevel: number }): unknown;
}

/** The requests of the VIP levels. */
export class VipFacade extends BaseNetModule<VipCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly lock = new RequestLock();

  readonly netGetVip = this.command(Idx.COMMAND_GET_VIP);
  readonly netBuyVipGift = this.command(Idx.BUY_VIP_GIFT, ['level'], this.lock);
  readonly netDrawDailyReward = this.command(Idx.DRAW_DAILY_REWARD, [], this.lock);
  readonly netDrawCardVipReward = this.command(Idx.DRAW_CARD_VIP_REWARD, ['vipLevel'], this.lock);
}
