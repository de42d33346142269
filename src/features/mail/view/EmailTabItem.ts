import { component } from '#engine/scene/ClassRegistry';
import { captionOf } from '#main/opening/UiSettings';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { Look } from '#ui/layout/look';
import { EmailTabItemH } from './EmailTabItem.h';

/** One tab of the mailbox, titled by its UI setting. */
@component('EmailTabItem')
export class EmailTabItem extends EmailTabItemH {
  uiId = '';

  setData(uiId: string, onSelect: (uiId: string) => void): void {
    this.uiId = uiId;
    this.setTap(() => onSelect(uiId));
    const setting = UiSettingLO.get(uiId);
    this.titleTF.text = setting ? captionOf(setting) : '';
  }

  /** It holds a mail that wants the player. */
  set isWaiting(isWaiting: boolean) {
    this.redImg.visible = isWaiting;
  }

  set selected(isSelected: boolean) {
    this.bgImg.skin = isSelected ? 'ui_tab' : 'ui_tab_off';
    this.titleTF.fontColor = isSelected ? Look.cinnabar : Look.fadedInk;
  }
}
