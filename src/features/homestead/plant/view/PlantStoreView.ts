import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { PlantModule } from '../PlantModule';
import { PlantMsg } from '../PlantMsg';
import { PlantSeedVoData } from '../PlantSeedVoData';
import { PlantStoreListItem } from './PlantStoreListItem';

const PlantStoreViewH = bind(CBaseView, {
  list: list(() => PlantStoreListItem, { grid: true, empty: '仓中空空，先去灵田收获吧' }),
});

/** The harvested fruits. */
@component('PlantStoreView')
export class PlantStoreView extends PlantStoreViewH {
  override regView(): void {
    this.regViewFun(PlantModule.ins, PlantMsg.FRUIT_CHANGE, this.onUpdate);
  }

  onUpdate(): void {
    this.list.array = PlantSeedVoData.getAll()
      .map((seed) => ({ thing: seed.reward.parser, amount: PlantModule.ins.getFruitNum(seed.id) }))
      .filter(({ amount }) => amount > 0);
  }
}
