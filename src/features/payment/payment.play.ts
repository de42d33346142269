import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { SdkFacade } from '#login/channel/SdkFacade';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { settleOrder } from '#sandbox/features/order';
import { VOUCHER } from '#sandbox/tables/shop/prices';
import { ChargeConfigValueLO } from '#tables/shop/ChargeConfigValueLO';
import { game } from '#test/driver/GameDriver';
import { pay } from '#test/driver/pay';
import { OrderModule } from './OrderModule';
import { OrderNetCmd } from './OrderNetCmd';

const GOLD_600 = 1;
const VOUCHERS_6 = 11;
const GOLD_12800 = 4;
const buy = (id: number) => OrderModule.ins.createOrder(id, id);
const vouchers = () => ChargeConfigValueLO.Charge_voucherCostItem?.parser?.getTotalNum();

test('two taps make one order, which is delivered once and only when it is paid', async () => {
  await game.login();
  const gold = CurrencyMgr.ins.goldAll;
  const toast = vi.spyOn(App.tips, 'toast');
  buy(GOLD_600);
  await game.pass(1000);
  buy(GOLD_600);
  expect(toast).toHaveBeenCalledWith('正在充值当中...');
  expect(CurrencyMgr.ins.goldAll).toBe(gold);

  await pay();
  await game.until(() => !OrderModule.ins.getIsFirstRecord(GOLD_600), 'the record of the payment');
  OrderModule.ins.debugPay({ serial: 1, money: 600 });
  await game.pass(500);
  expect([CurrencyMgr.ins.goldAll, OrderModule.ins.money()]).toEqual([gold + 1200, 60]);
});

test('vouchers pay after a question, but never in part and never for vouchers', async () => {
  await game.login();
  const gold = CurrencyMgr.ins.goldAll;
  for (const bought of [6, 12]) {
    buy(VOUCHERS_6);
    await pay();
    await game.pass(2000);
    expect([vouchers(), CurrencyMgr.ins.goldAll]).toEqual([bought, gold + 600]);
  }

  const useVoucher = vi.spyOn(OrderNetCmd.ins, 'useVoucher');
  const platform = vi.spyOn(SdkFacade, 'buy');
  Object.assign(SdkFacade.channelObj ?? {}, { usedebugPay: false });
  OrderModule.ins.createOrderHandler({ serial: 99, money: 1201 }, GOLD_600);
  expect(useVoucher).not.toHaveBeenCalled();
  expect(platform.mock.calls[0]?.[0]).toMatchObject({ scid: 99, goodsBean: 600 });

  game.player.take(`2_${VOUCHER}_6`);
  buy(GOLD_600);
  await game.untilSeen('ConfirmWin');
  game.tap('ConfirmWin/确定');
  await game.until(() => OrderModule.ins.money() === 180, 'the payment');
  expect(vouchers()).toBe(0);
});

test('the personal contact introduces itself once, at the payment that reaches the threshold', async () => {
  await game.login({ channel: 'mini' });
  for (const [goods, isShown] of [
    [GOLD_600, false],
    [GOLD_12800, true],
    [GOLD_600, false],
  ] as const) {
    buy(goods);
    await pay();
    await game.pass(2000);
    expect(game.sees('VipCustomerWin/jianghu_xiaoyu')).toBe(isShown);
    if (isShown) game.tap('VipCustomerWin/closeBtn');
  }
});

test('an order that is paid while the line is down is there after the reconnection, once', async () => {
  await game.login();
  const gold = CurrencyMgr.ins.goldAll;
  buy(GOLD_600);
  await game.untilSeen('TestPayWin');
  game.player.line?.cut();
  settleOrder(game.player, 1);
  await game.until(() => OrderModule.ins.money() === 60, 'the new record');
  OrderModule.ins.debugPay({ serial: 1, money: 600 });
  await game.pass(200);
  expect([CurrencyMgr.ins.goldAll, OrderModule.ins.money()]).toEqual([gold + 1200, 60]);
});
