import { component } from '#engine/scene/ClassRegistry';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { PlantModule } from '../PlantModule';
import { PlantMsg } from '../PlantMsg';
import { PlantOrderItem } from './PlantOrderItem';

const PlantOrderViewH = bind(CBaseView, {
  list: list(() => PlantOrderItem, { empty: '今日的客人都已走了，明日再来' }),
});

/** The visitors of the day, and what they offer for the fruits. */
@component('PlantOrderView')
export class PlantOrderView extends PlantOrderViewH {
  override regView(): void {
    this.regViewFun(PlantModule.ins, [PlantMsg.REFRESH_ORDER, PlantMsg.COMMIT_ORDER], this.onUpdate);
    this.regViewFun(PlantModule.ins, PlantMsg.FRUIT_CHANGE, this.showOwned);
    followOwned(this, this.showOwned);
  }

  onUpdate(): void {
    this.list.array = PlantModule.ins.getOrders();
    this.list.scrollTo(0);
  }

  private showOwned(): void {
    this.list.reload();
  }
}
