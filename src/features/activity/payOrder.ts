import { lateModel } from '#model/lateModel';
import type { ActivityOrder } from './records';

interface Orders {
  createOrderHandler(order: ActivityOrder, chargeGoodsId: number, amount: number): void;
}

/** For the locks of orders. They are never opened by a reply: a pack that is sold once must not be ordered twice. */
export const ORDER_PAUSE = { timeoutMs: 2000, busyText: '正在充值当中...' };

export function payOrder(order: ActivityOrder, chargeGoodsId: number, amount = 1): void {
  lateModel<Orders>('OrderModule')?.createOrderHandler(order, chargeGoodsId, amount);
}
