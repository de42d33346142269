import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { OrderModuleIdx as Idx } from '#net/protocol/OrderModuleIdx';
import { ChargeBaseConfigLO } from '#tables/shop/ChargeBaseConfigLO';
import { ChargeConfigValueLO } from '#tables/shop/ChargeConfigValueLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { OrderFacade } from './OrderFacade';
import { OrderModule } from './OrderModule';
import type { ChargePush } from './records';

/** Recharge orders, vouchers, and the pushes that tell of a payment. */
@SingletonM
export class OrderNetCmd extends OrderFacade {
  declare static readonly ins: OrderNetCmd;

  order(chargeBaseId: number, chargeGoodsId: number, amount: number | null = null): void {
    if (!OrderModule.ins.mayOrder()) return;
    this.netOrder(chargeBaseId, amount, (order) =>
      OrderModule.ins.createOrderHandler(order, chargeGoodsId, amount || 1, sellsVouchers(chargeBaseId)),
    );
  }

  getChargeRecord(): void {
    this.netGetChargeRecord((record) => OrderModule.ins.chargeRecord(record));
  }

  useVoucher(orderId: Id, yuan: number): void {
    const voucher = ChargeConfigValueLO.Charge_voucherCostItem?.parser;
    if (!voucher || !ConditionMgr.checkCondition(ChargeConfigValueLO.Charge_CHECK_CHARGE)) {
      this.nuseVoucher(orderId);
      return;
    }
    ConfirmWin.openTips(
      `是否消耗${yuan}${voucher.getName()}购买礼包？\n(使用金券购买与现金购买享有相同权益)\n当前金券数量：${voucher.getTotalNum()}`,
      () => this.nuseVoucher(orderId),
    );
  }

  /** Pays with vouchers, without a question. The purchase comes with the charge push, as any other. */
  nuseVoucher(orderId: Id): void {
    this.netUseVoucher(orderId);
  }

  @PushNetCmd(Idx.PUSH_CHARGE)
  pushCharge(push: ChargePush): void {
    RewardModel.ins.writeIn(push.rewardResults, RewardWriteMode.POP);
    OrderModule.ins.pushCharget(push);
    OrderNetCmd.ins.getChargeRecord();
  }

  /** The rewards and costs of this push are in their models already, and nothing is shown. */
  @PushNetCmd(Idx.PUSH_CURRENCY_CHANGE)
  pushCurrencyChange(): void {}

  /** The rewards of this push are in their models already, too. */
  @PushNetCmd(Idx.PUSH_CHARGE_BACK_REWARD)
  pushChargeBackReward(): void {}

  @PushNetCmd(Idx.PUSH_BASE_REWARD)
  pushPushBaseReward(rewards: RewardRecord[] | null): void {
    const shown = rewards?.filter(({ type }) => `${type}` !== RewardType.VIP_EXP.name);
    RewardModel.ins.writeIn(shown, RewardWriteMode.TIPS);
    OrderNetCmd.ins.getChargeRecord();
  }
}

function sellsVouchers(chargeBaseId: number): boolean {
  const voucher = ChargeConfigValueLO.Charge_voucherCostItem;
  const rewards = ChargeBaseConfigLO.get(chargeBaseId)?.reward?.list ?? [];
  return rewards.some(({ type, code }) => type === voucher?.type && code === voucher.code);
}
