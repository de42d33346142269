import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { BagModule } from '../BagModule';
import { BagMsg } from '../BagMsg';
import { ItemType } from '../ItemType';
import { BackpackCell } from './BackpackCell';
import { BACKPACK_GRID, BACKPACK_SIZE, forBackpack } from './backpackGrid';

const BackpackMnemonicViewH = bind(
  CBaseView,
  { itemList: list(() => BackpackCell, { ...BACKPACK_GRID, empty: '还没有秘籍，集齐残页便可合成' }) },
  BACKPACK_SIZE,
);

/** The tab of manuals for martial arts. */
@component('BackpackMnemonicView')
export class BackpackMnemonicView extends BackpackMnemonicViewH {
  override regView(): void {
    this.regViewFun(BagModule.ins, BagMsg.PACK_CHANGE, this.updateView);
  }

  override onShow(): void {
    this.updateView();
  }

  onUpdate(): void {
    this.updateView();
  }

  updateView(): void {
    this.itemList.array = forBackpack(BagModule.ins.getItemByType(ItemType.MNEMONIC.name).values());
  }
}
