import { component } from '#engine/scene/ClassRegistry';
import { MallHelper } from '#features/mall/MallHelper';
import type { Goods } from '#features/mall/records';
import { MallGoodsItem } from '#features/mall/view/MallGoodsItem';

/** One goods of the plate's shop, with its limit as "每日：3". */
@component('UniverseMallItem')
export class UniverseMallItem extends MallGoodsItem {
  override setData(goods: Goods): void {
    super.setData(goods);
    const { ins } = MallHelper;
    const left = ins.remainCount(goods);
    if (goods.limit <= 0) this.limitTF.text = '';
    else this.limitTF.text = left > 0 ? `${ins.limitDesc(goods.refCorn) || '限购'}：${left}` : '已售罄';
  }
}
