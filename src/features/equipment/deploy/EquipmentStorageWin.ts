import { component } from '#engine/scene/ClassRegistry';
import type { CostSO } from '#model/reward/CostSO';
import { EquipmentValueConfigLO } from '#tables/gear/EquipmentValueConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, richText, row, title, view } from '#ui/layout/pieces';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentMsg } from '../EquipmentMsg';
import { EquipmentNetCmd } from '../EquipmentNetCmd';
import { EquipmentCostItem } from '../view/EquipmentCostItem';

const EquipmentStorageWinH = bind(
  CBaseWin,
  {
    titleTF: title('扩充仓库'),
    descHTML: richText('', { w: 540, align: 'center' }),
    costBox: view(() => EquipmentCostItem),
    btnBox: row({ gap: 48 }, { cancelBtn: button('取消'), sureBtn: button('确定', { main: true }) }),
  },
  { gap: 32 },
);

const stressed = (text: string | number | undefined) => `<color=${Look.cinnabar}>${text ?? ''}</color>`;

/** Asks before more room in the bag is bought. */
@component('EquipmentStorageWin')
export class EquipmentStorageWin extends EquipmentStorageWinH {
  /** The window may have been opened before the reply to the last purchase, and the next one costs more. */
  override regView(): void {
    this.regViewFun(EquipmentModule.ins, EquipmentMsg.EQUIPMENT_BAGPACK_CHANGE, this.closeSelf);
  }

  override onShow(cost: CostSO): void {
    const added = stressed(EquipmentValueConfigLO.EQUIP_BACKPACK_ADD_NUM);
    this.descHTML.text = [
      `需要消耗${stressed(cost.parser?.getName())}才能扩充器魂仓库上限`,
      `器魂仓库上限：${EquipmentModule.ins.curSlotNum}+${added}`,
    ].join('<br/>');
    this.costBox.setCost(cost);
    fitView(this.node);
    this.addClick(this.sureBtn, this.buy);
    this.addClick(this.cancelBtn, this.closeSelf);
  }

  private buy(): void {
    EquipmentNetCmd.ins.openSlot();
    this.closeSelf();
  }
}
