// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { button, repeat, title } from '#ui/layout/pieces';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentState } from '../EquipmentState';
import { EquipmentUIMgr } from '../EquipmentUIMgr';
import type { EquipmentVoData } from '../EquipmentVoData';
import { EquipmentWashAttrItem } from './EquipmentWashAttrItem';

const EquipmentWashResultWinH = bind(CBaseWin, {
  titleTF: title('洗练结果'),
  checkBox: repeat(() => EquipmentWashAttrItem),
  saveBtn: button('保存', { main: true }),
});

/** A waiting result as a choice of three: the first keeps the old entries, the others take the new ones. */
@component('EquipmentWashResultWin')
export class EquipmentWashResultWin extends EquipmentWashResultWinH {
  private soulId: Id = 0;

  override regView(): void {
    this.regViewFun(EquipmentUIMgr.ins, EquipmentUIMgr.EQUIPMENT_WASH_CHECK, this.tick);
  }

  override onShow(soul: EquipmentVoData): void {
    this.soulId = soul.id;
    this.checkBox.show([-1, 0, 1], (item, index) => item.setSelectAttr(index, soul));
    fitView(this.node);
    this.addClick(this.saveBtn, this.save);
  }

  private tick(_event: string, checks: [index: number, isSelect: boolean][] = []): void {
    const [index, isSelect] = checks[0] ?? [];
    if (isSelect) for (const item of this.checkBox.items) item.setCheckImgState(item.index === index);
  }

  private save(): void {
    const ticked = this.checkBox.items.find((item) => item.isCheck);
    if (!ticked) {
      App.tips.toast('请选择洗练结果');
      return;
    }
    EquipmentModule.ins.setOperate(EquipmentState.WASH_SAVE, this.soulId, ticked.index >= 0);
    this.closeSelf();
  }
}
