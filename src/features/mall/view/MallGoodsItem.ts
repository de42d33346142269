import { component } from '#engine/scene/ClassRegistry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { bind } from '#ui/layout/bind';
import { MallHelper } from '../MallHelper';
import { MallModule } from '../MallModule';
import { isSoldOut, limitText, lockText } from '../mallRules';
import type { Goods } from '../records';
import { MallGoodsItemH } from './MallGoodsItem.h';

/** One goods on a shelf: price, limit, discount, and what locks it. */
@component('MallGoodsItem')
export class MallGoodsItem extends MallGoodsItemH {
  private goods: Goods | undefined;

  override onShow(): void {
    this.addClick(this.okBtn, this.buy);
  }

  setData(goods: Goods): void {
    this.goods = goods;
    const thing = goods.rewards?.item1st?.parser;
    const isLocked = !ConditionMgr.checkExpressCondition(goods.condition);

    this.rewBox.setData(thing);
    this.showOffer({
      name: thing?.getName() ?? '',
      limit: this.limitOf(goods),
      cost: goods.costs?.item1st,
      priceText: '免费',
      discount: goods.discount && `${goods.discount}折`,
      isSoldOut: isSoldOut(goods),
    });
    this.maskImg.visible = isLocked || isSoldOut(goods);
    this.lockBox.visible = isLocked;
    this.rewBox.node.setGray(isLocked);
    this.okBtn.gray = isLocked;
    this.unlockDescHtml.text = isLocked ? lockText(goods) : '';
  }

  getBuyBtn() {
    return this.okBtn;
  }

  protected limitOf(goods: Goods): string {
    return limitText(goods);
  }

  private buy(): void {
    const { goods } = this;
    if (!goods) return;
    // The purchase itself knows nothing of a limit by VIP level, which the card shows.
    if (isSoldOut(goods)) MallHelper.ins.tellSoldOut(goods);
    else if (MallModule.ins.checkBuy(goods)) {
      MallHelper.ins.buyHandle(goods, goods.vipLimit && MallModule.ins.GetCanBuyTime(goods));
    }
  }
}

/** The wide card, two to a row. */
@component('MallGoodsTwoKindItem')
export class MallGoodsTwoKindItem extends bind(MallGoodsItem, {}, { w: 316 }) {}
