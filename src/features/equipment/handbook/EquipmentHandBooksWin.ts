import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { EquipmentBookTypeView } from './EquipmentBookTypeView';

/** The handbook of artifact souls: single pieces by quality, and suits. */
@component('EquipmentHandBooksWin')
export class EquipmentHandBooksWin extends tabbedWindow(1040) {
  override onShow(): void {
    const books = [UiId.EQUIPMENT_COMPS_HANDBOOK, UiId.EQUIPMENT_SUIT_HANDBOOK];
    this.comView.setData(books.map((uiId) => new TabData(uiId, EquipmentBookTypeView, [uiId])));
  }
}
