import { component } from '#engine/scene/ClassRegistry';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { button, label, title } from '#ui/layout/pieces';
import { OrderModule } from '../OrderModule';
import { priceText } from '../price';
import type { Order } from '../records';

const TestPayWinH = bind(CBaseWin, {
  titleTF: title('模拟支付'),
  text1: label('', { wrap: true, w: 496, align: 'left' }),
  okPayBtn: button('支付', { main: true }),
});

/** Stands in for the platform's payment on test channels. */
@component('TestPayWin')
export class TestPayWin extends TestPayWinH {
  private orderVo: Order | undefined;

  override onRefresh(goodsId: number, order: Order): void {
    this.orderVo = order;
    this.text1.text = [
      '下单成功，请确认后点击支付 ',
      ` 商品ID：${goodsId}`,
      ` 订单ID：${order.serial}`,
      ` 商品名称：${ChargeGoodsLO.get(goodsId)?.name ?? ''}`,
      ` 商品价格：${priceText(goodsId)}`,
      ' 支付方式：工资抵扣',
    ].join('\n\n');
    fitView(this.node);
    this.addClick(this.okPayBtn, this.pay);
  }

  private pay(): void {
    if (this.orderVo) OrderModule.ins.debugPay(this.orderVo);
    this.orderVo = undefined;
    this.closeSelf();
  }
}
