import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, label, list, repeat, row, title } from '#ui/layout/pieces';
import { DarkSingleDropMgr } from '../DarkSingleDropMgr';
import type { DarkSingleItemVo } from '../DarkSingleItemVo';
import { DarkSingleModule } from '../DarkSingleModule';
import { DarkSingleSlotItem } from './DarkSingleSlotItem';
import { HideSwordSelectItem } from './HideSwordSelectItem';

const HideSwordSelectWinH = bind(CBaseWin, {
  titleTF: title('灵符'),
  charmContainerBox: repeat(() => DarkSingleSlotItem, { flow: 'row', gap: 16, h: 96 }),
  counterBox: row({ gap: 0 }, { placedTF: label('已放入：'), numTF: label('0'), totalTF: label('/0') }),
  itemContainerBox: list(() => HideSwordSelectItem, { h: 544 }),
  sureBtn: button('放入', { main: true }),
});

/** Chooses the charms of the next attempt. Nothing changes until they are put in. */
@component('HideSwordSelectWin')
export class HideSwordSelectWin extends HideSwordSelectWinH {
  /** In the order of the slots. */
  private placed: number[] = [];

  override onInit(): void {
    this.itemContainerBox.renderHandler = (item, index) => {
      const charm = DarkSingleModule.ins.getItemList()[index];
      if (charm) item.show(charm, this.countOf(charm), (change) => (change > 0 ? this.add(charm) : this.remove(charm)));
    };
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.confirm);
    this.placed = [...DarkSingleDropMgr.ins.charmIds];
    this.redraw();
  }

  private countOf(charm: DarkSingleItemVo): number {
    return this.placed.filter((id) => id === charm.id).length;
  }

  private add(charm: DarkSingleItemVo): void {
    if (this.countOf(charm) >= charm.owned) App.tips.toast('数量不足');
    else if (this.placed.length >= DarkSingleDropMgr.ins.getSlotUnlockNum()) App.tips.toast('解锁槽位不足');
    else this.placed.push(charm.id);
    this.redraw();
  }

  private remove(charm: DarkSingleItemVo): void {
    const at = this.placed.lastIndexOf(charm.id);
    if (at >= 0) this.placed.splice(at, 1);
    this.redraw();
  }

  private redraw(): void {
    const model = DarkSingleModule.ins;
    this.charmContainerBox.show(model.getSlotList(), (item, slot, index) =>
      item.setData(slot.isUnlock, model.getItem(this.placed[index])),
    );
    this.itemContainerBox.array = [...model.getItemList()];
    this.numTF.text = `${this.placed.length}`;
    this.numTF.fontColor = this.placed.length > 0 ? '#485265' : '#D25C5C';
    this.totalTF.text = `/${DarkSingleDropMgr.ins.getSlotUnlockNum()}`;
  }

  private confirm(): void {
    DarkSingleDropMgr.ins.refreshItems(this.placed);
    this.closeSelf();
  }
}
