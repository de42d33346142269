import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { captionOf } from '#main/opening/UiSettings';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { TabItem, tabLooks } from '#ui/widgets/tabs/TabItem';

/** The names of tabs that have no row in the table of functions. */
const OWN_NAMES: Readonly<Record<string, string>> = { [UiId.EMAIL_DAILY]: '日常', [UiId.EMAIL_SYSTEM]: '系统' };

/** One tab of the mailbox, titled by its UI setting. */
@component('EmailTabItem')
export class EmailTabItem extends bind(TabItem, {}, { w: 276 }) {
  protected override readonly looks = { ...tabLooks('ui_tab', 'ui_tab_off'), size: TypeSize.large };

  /** `isWaiting`: it holds a mail that wants the player. */
  setData(uiId: string, isSelected: boolean, isWaiting: boolean): void {
    const setting = UiSettingLO.get(uiId);
    this.showTab(setting ? captionOf(setting) : (OWN_NAMES[uiId] ?? ''), isSelected, isWaiting);
  }
}
