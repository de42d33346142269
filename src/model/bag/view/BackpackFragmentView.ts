import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, list } from '#ui/layout/pieces';
import { BagModule } from '../BagModule';
import { BagMsg } from '../BagMsg';
import { ItemType } from '../ItemType';
import { BackpackBatchHelper } from './BackpackBatchHelper';
import { BackpackCell } from './BackpackCell';
import { BACKPACK_GRID, BACKPACK_SIZE, forBackpack } from './backpackGrid';

const BackpackFragmentViewH = bind(
  CBaseView,
  {
    itemList: list(() => BackpackCell, { ...BACKPACK_GRID, empty: '还没有碎片，开几个宝匣或锦囊碰碰运气' }),
    composeAllBtn: button('一键合成', { main: true }),
  },
  BACKPACK_SIZE,
);

/** The tab of fragments, which can be composed into something once there are enough. */
@component('BackpackFragmentView')
export class BackpackFragmentView extends BackpackFragmentViewH {
  override regView(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.updateView);
    this.addClick(this.composeAllBtn, () => void BackpackBatchHelper.ins.combineMultiFragments());
  }

  override onShow(): void {
    this.updateView();
  }

  onUpdate(): void {
    this.updateView();
  }

  updateView(): void {
    const items = [...BagModule.ins.getItemByType(ItemType.CHIP.name).values()];
    this.itemList.array = forBackpack(items);
    this.composeAllBtn.visible = items.length > 0;
  }
}
