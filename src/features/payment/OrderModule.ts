import { GmNetCmd } from '#features/debug/GmNetCmd';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { ChannelBaseModel } from '#login/channel/ChannelBaseModel';
import { SdkFacade } from '#login/channel/SdkFacade';
import { OrderModuleIdx } from '#net/protocol/OrderModuleIdx';
import { ChargeConfigValueLO } from '#tables/shop/ChargeConfigValueLO';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { LayerType } from '#ui/layers/LayerType';
import { OrderMsg } from './OrderMsg';
import { OrderNetCmd } from './OrderNetCmd';
import { FEN_IN_A_TENTH, yuanOf } from './price';
import type { ChargePush, ChargeRecord, Order } from './records';
import { TestPayWin } from './view/TestPayWin';

declare module '#framework/modules/Modules' {
  interface Modules {
    OrderModule: OrderModule;
  }
}

/** Every purchase for money passes here. It is complete only when the server pushes it; no order is kept meanwhile. */
@MVCRegister('OrderModule')
export class OrderModule extends BaseModule {
  declare static readonly ins: OrderModule;
  static override readonly moduleId = OrderModuleIdx.MODULE;

  private record: ChargeRecord | undefined;
  /** No reply opens this lock: vouchers can pay an order sooner than a finger taps twice. */
  private readonly orderLock = new RequestLock({ timeoutMs: 2000, busyText: '正在充值当中...' });

  override onEnterGame(): void {
    OrderNetCmd.ins.getChargeRecord();
  }

  override onZeroHour(): void {
    if (this.record) this.record.dailyChargeMoney = 0;
    this.updateModel(OrderMsg.MONEY_CHANGE);
  }

  /** The name that the platforms' reports use. */
  get totalChargeMoney(): number {
    return this.money();
  }

  /** All that was ever charged, in tenths of a yuan. */
  money(): number {
    return this.record?.totalChargeMoney ?? 0;
  }

  dayMoney(): number {
    return this.record?.dailyChargeMoney ?? 0;
  }

  /** The goods still has the bonus of its first purchase. */
  getIsFirstRecord(chargeBaseId: number): boolean {
    return !this.record?.firstChargeRecords?.includes(chargeBaseId);
  }

  /** Every feature asks this right before it sends an order request. False, with a toast, just after another order. */
  mayOrder(): boolean {
    return this.orderLock.take() !== null;
  }

  createOrder(chargeBaseId: number, chargeGoodsId: number, amount = 1): void {
    OrderNetCmd.ins.order(chargeBaseId, chargeGoodsId, amount);
  }

  /** Has an order paid: by vouchers when they cover all of it, otherwise on the platform. */
  createOrderHandler(order: Order, chargeGoodsId: number, amount = 1, skipVoucher = false): void {
    const voucher = skipVoucher ? undefined : ChargeConfigValueLO.Charge_voucherCostItem?.parser;
    const goods = ChargeGoodsLO.get(chargeGoodsId);
    if (voucher && voucher.getTotalNum() >= yuanOf(order.money)) {
      OrderNetCmd.ins.useVoucher(order.serial, Math.round(yuanOf(order.money)));
    } else if (!goods) {
      App.tips.toast('未找到对应的充值额度');
    } else if (SdkFacade.channelObj?.usedebugPay) {
      TestPayWin.openOn(LayerType.TOP, chargeGoodsId, order);
    } else {
      ChannelBaseModel.ins.buy(goods, amount, order.serial);
    }
  }

  debugPay(order: Order): void {
    GmNetCmd.ins.finishCharge(order.serial);
  }

  chargeRecord(record: ChargeRecord): void {
    this.record = record;
    this.updateModel(OrderMsg.FIRST_CHARGE);
    this.updateModel(OrderMsg.MONEY_CHANGE);
  }

  pushCharget({ money, gameOrderId }: ChargePush): void {
    const tenths = money / FEN_IN_A_TENTH;
    if (this.record) {
      this.record.totalChargeMoney = this.money() + tenths;
      this.record.dailyChargeMoney = this.dayMoney() + tenths;
    }
    this.updateModel(OrderMsg.MONEY_CHANGE, tenths);
    this.updateModel(OrderMsg.INVITE_CHANGE_INVITE, gameOrderId);
  }
}
