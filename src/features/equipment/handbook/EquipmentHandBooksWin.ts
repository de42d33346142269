import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { EquipmentBookTypeView } from './EquipmentBookTypeView';

const EquipmentHandBooksWinH = bind(CBaseWin, { comWin: view(() => CommonFramView, { h: 1040 }) }, { frame: 'none' });

/** The handbook of artifact souls: single pieces by quality, and suits. */
@component('EquipmentHandBooksWin')
export class EquipmentHandBooksWin extends EquipmentHandBooksWinH {
  override onShow(): void {
    const books = [UiId.EQUIPMENT_COMPS_HANDBOOK, UiId.EQUIPMENT_SUIT_HANDBOOK];
    this.comWin.setData(books.map((uiId) => new TabData(uiId, EquipmentBookTypeView, [uiId])));
  }
}
