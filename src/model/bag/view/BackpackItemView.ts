import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, emptyState, list } from '#ui/layout/pieces';
import { isFunctionOpen } from '../../isFunctionOpen';
import { BagModule } from '../BagModule';
import { BagMsg } from '../BagMsg';
import { ItemType } from '../ItemType';
import { BackpackBatchHelper } from './BackpackBatchHelper';
import { BackpackCell } from './BackpackCell';
import { BACKPACK_GRID, BACKPACK_SIZE, forBackpack } from './backpackGrid';

const BackpackItemViewH = bind(
  CBaseView,
  {
    itemList: list(() => BackpackCell, BACKPACK_GRID),
    emptyView: emptyState('行囊空空，去江湖闯荡一番吧'),
    openAllBtn: button('一键开启', { main: true }),
  },
  BACKPACK_SIZE,
);

/** The tab of all items that have no tab of their own. */
@component('BackpackItemView')
export class BackpackItemView extends BackpackItemViewH {
  override regView(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.updateView);
    this.addClick(this.openAllBtn, () => void BackpackBatchHelper.ins.openMultiChest());
  }

  override onShow(): void {
    this.updateView();
  }

  /** Called by the tabs each time this one is selected. */
  onUpdate(): void {
    this.updateView();
  }

  updateView(): void {
    const elsewhere = new Set<string>();
    if (isFunctionOpen('FRAGMENT_BACKPACK')) elsewhere.add(ItemType.CHIP.name);
    if (isFunctionOpen('MNEMONIC_BACKPACK')) elsewhere.add(ItemType.MNEMONIC.name);
    const items = BagModule.ins.itemsMap.getValues().filter((item) => !elsewhere.has(item.type));
    this.itemList.array = forBackpack(items);
    this.emptyView.visible = items.length === 0;
    this.openAllBtn.visible = items.length > 0;
  }
}
