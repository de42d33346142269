import { component } from '#engine/scene/ClassRegistry';
import { captionOf, redKeyOf } from '#main/opening/UiSettings';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { Look } from '#ui/layout/look';
import { EmailTabItemH } from './EmailTabItem.h';

/** One tab of the mailbox; its UI setting has the title and the red point. */
@component('EmailTabItem')
export class EmailTabItem extends EmailTabItemH {
  uiId = '';
  private onSelect: ((uiId: string) => void) | undefined;

  override onShow(): void {
    this.addClick(this, () => this.onSelect?.(this.uiId));
  }

  setData(uiId: string, onSelect: (uiId: string) => void): void {
    this.uiId = uiId;
    this.onSelect = onSelect;
    const setting = UiSettingLO.get(uiId);
    this.titleTF.text = setting ? captionOf(setting) : '';
    this.redPoint.redId = setting ? redKeyOf(setting) : uiId;
    this.redPoint.updateShow();
  }

  set selected(isSelected: boolean) {
    this.bgImg.skin = isSelected ? 'ui_tab' : 'ui_tab_off';
    this.titleTF.fontColor = isSelected ? Look.cinnabar : Look.fadedInk;
  }
}
