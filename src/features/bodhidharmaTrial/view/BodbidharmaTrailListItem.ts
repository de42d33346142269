import { component } from '#engine/scene/ClassRegistry';
import { MallHelper } from '#features/mall/MallHelper';
import { MallModule } from '#features/mall/MallModule';
import type { Goods } from '#features/mall/records';
import { MallGoodsItem } from '#features/mall/view/MallGoodsItem';

/** One goods of the trial's own shop. */
@component('BodbidharmaTrailListItem')
export class BodbidharmaTrailListItem extends MallGoodsItem {
  /** "每周限购：5" */
  protected override limitOf(goods: Goods): string {
    return `${MallHelper.ins.limitDesc(goods.refCorn)}限购：${MallModule.ins.GetCanBuyTime(goods)}`;
  }
}
