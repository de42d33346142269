import { component } from '#engine/scene/ClassRegistry';
import { MallModule } from '#features/mall/MallModule';
import { MallMsg } from '#features/mall/MallMsg';
import { soldOutLast } from '#features/mall/mallRules';
import type { Goods, Mall } from '#features/mall/records';
import { MallDefaultShelf } from '#features/mall/view/MallShelf';
import { PlantValueConfigLO } from '#tables/home/PlantValueConfigLO';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';

/** What is sold out stands last. */
@component('PlantTradesmanShelf')
class PlantTradesmanShelf extends MallDefaultShelf {
  protected override goodsOf(mall: Mall): Goods[] {
    return soldOutLast(super.goodsOf(mall));
  }
}

const PlantTradesmanViewH = bind(CBaseView, { shelf: view(() => PlantTradesmanShelf, { grow: true, fill: true }) });

/** The tradesman, who sells seeds and what helps them to grow. */
@component('PlantTradesmanView')
export class PlantTradesmanView extends PlantTradesmanViewH {
  override regView(): void {
    this.regViewFun(MallModule.ins, [MallMsg.MALL_CHANGE, MallMsg.MALL_ZERO_UPDATE], this.showGoods);
  }

  onUpdate(): void {
    const mall = MallSettingLO.get(PlantValueConfigLO.MALL_ID);
    if (mall) this.shelf.onUpdate(mall);
    this.showGoods();
  }

  private showGoods(): void {
    const id = PlantValueConfigLO.MALL_ID;
    if (!MallModule.ins.GetMallLogByMallId(id)) MallModule.ins.reqBuyLog(id);
    this.shelf.updateTableList();
  }
}
