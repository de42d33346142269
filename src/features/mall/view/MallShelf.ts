import { component } from '#engine/scene/ClassRegistry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import type { VList } from '#ui/list/VList';
import { shelvedGoods } from '../mallRules';
import type { Goods, Mall } from '../records';
import { MallGoodsItem, MallGoodsTwoKindItem } from './MallGoodsItem';

/** The goods of one mall, as many cards to a row as fit. Its host asks for the log, and has it redrawn at the mall's events. */
export class MallShelf extends CBaseView {
  declare readonly goodsList: VList;
  private mall: Mall | undefined;
  /** Only a mall that has just been chosen is scrolled: a purchase leaves the player where they are. */
  private isNew = false;

  override regView(): void {
    followOwned(this, this.showPrices);
  }

  onUpdate(mall: Mall): void {
    this.mall = mall;
    this.isNew = true;
  }

  updateTableList(): void {
    const goods = this.mall ? this.goodsOf(this.mall) : [];
    this.goodsList.array = goods;
    if (!this.isNew || goods.length === 0) return;
    this.isNew = false;
    const isUnlocked = ({ condition }: Goods) => ConditionMgr.checkExpressCondition(condition);
    this.goodsList.scrollTo(this.mall?.scrollToUnlock ? Math.max(0, goods.map(isUnlocked).lastIndexOf(true)) : 0);
  }

  /** The buy button of a goods, scrolled into sight; a list that has to be scrolled for it shows it one frame later. */
  getGoodsNode(goodsId: number | string) {
    const index = this.goodsList.array.findIndex(({ id }: Goods) => `${id}` === `${goodsId}`);
    return itemInSight(this.goodsList, index)?.getComponent(MallGoodsItem)?.getBuyBtn();
  }

  /** The mall's goods in their order on the shelf. */
  protected goodsOf(mall: Mall): Goods[] {
    return shelvedGoods(mall);
  }

  private showPrices(): void {
    this.goodsList.reload();
  }
}

const shelfOf = (card: typeof MallGoodsItem) =>
  bind(MallShelf, { goodsList: list(() => card, { grid: true, empty: '货架空空，稍后再来' }) }, { w: 640, h: 160 });

/** The shelf of a mall that names no other. */
@component('MallDefaultShelf')
export class MallDefaultShelf extends shelfOf(MallGoodsItem) {}

/** The shelf for a single kind of goods. */
@component('MallCommonSixShelfView')
export class MallCommonSixShelfView extends shelfOf(MallGoodsItem) {}

/** The shelf for goods of two kinds. */
@component('MallCommonTwoShelfView')
export class MallCommonTwoShelfView extends shelfOf(MallGoodsTwoKindItem) {}
