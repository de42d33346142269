import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat, scroll } from '#ui/layout/pieces';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentMsg } from '../EquipmentMsg';
import { EquipmentHandBookMgr } from './EquipmentHandBookMgr';
import { EquipmentHandBooksItem } from './EquipmentHandBooksItem';

const EquipmentBookTypeViewH = bind(
  CBaseView,
  { panel: scroll({}, { groupBox: repeat(() => EquipmentHandBooksItem) }) },
  { w: 560, h: 800 },
);

/** One tab of the handbook. */
@component('EquipmentBookTypeView')
export class EquipmentBookTypeView extends EquipmentBookTypeViewH {
  private bookType: string = UiId.EQUIPMENT_COMPS_HANDBOOK;

  override regView(): void {
    this.regViewFun(EquipmentModule.ins, EquipmentMsg.EQUIPMENT_HANDBOOK_ACTIVE, this.showGroups);
    this.regViewFun(EquipmentModule.ins, EquipmentMsg.EQUIPMENT_GET_CHANGE, this.showFromTop);
  }

  onUpdate(bookType: string): void {
    this.bookType = bookType;
    this.showFromTop();
  }

  private showFromTop(): void {
    this.showGroups();
    this.panel.scrollToTop();
  }

  private showGroups(): void {
    const book = EquipmentHandBookMgr.ins;
    if (this.bookType === UiId.EQUIPMENT_SUIT_HANDBOOK) {
      this.groupBox.show(book.suitTypeStrArr, (group, suitType) => group.showSuit(suitType));
    } else {
      this.groupBox.show(book.compsQualityArr, (group, quality) => group.showQuality(quality));
    }
  }
}
