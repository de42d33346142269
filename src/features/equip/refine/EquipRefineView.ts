import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, button, emptyState, image, repeat, stack } from '#ui/layout/pieces';
import { EquipDecomposeView } from '../decompose/EquipDecomposeView';
import { EquipModule } from '../EquipModule';
import { EquipMsg } from '../EquipMsg';
import { EquipSlotItem } from '../view/cells/EquipSlotItem';

const EquipRefineViewH = bind(
  CBaseView,
  {
    headBox: stack(
      {},
      {
        hillsImg: image('ui_banner_teal', { w: 640, h: 344 }),
        slotBox: repeat(() => EquipSlotItem, { flow: 'grid', columns: 4, gap: 32, w: 536, h: 252 }),
      },
    ),
    contentBox: box({ grow: true, fill: true }),
    emptyView: emptyState('精炼尚未开放，多余的装备可以分解', { visible: true }),
    openDecomposeBtn: button('分解装备', { main: true }),
  },
  { w: 640, h: 1000 },
);

/** The refine tab while refine is closed: what is worn, and the way to the decompose panel. */
@component('EquipRefineView')
export class EquipRefineView extends EquipRefineViewH {
  override regView(): void {
    this.regViewFun(EquipModule.ins, EquipMsg.EQUIP_RECONNECT, this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.openDecomposeBtn, () => EquipDecomposeView.openUI());
  }

  onUpdate(): void {
    this.slotBox.show(EquipModule.ins.equipTypeLose, (slot, { equipType }) => slot.setData(equipType, false));
  }
}
