import { component } from '#engine/scene/ClassRegistry';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CommonFullTitleH } from './CommonFullTitle.h';
import { helpIdOf } from './TabData';

/** Mini games have buttons of their host in the upper right corner. */
const BELOW_HOST_BUTTONS = 100;

/** The head of a scene: title, help and currencies, all by the scene's UI id. A scene without a title picture has none. */
@component('CommonFullTitle', 'CommonTitleBar')
export class CommonFullTitle extends CommonFullTitleH {
  uiid = '';
  /** For the tabs that have no help text of their own. */
  sceneHelpId: string | undefined;

  override onShow(): void {
    if (this.uiid) this.setData(this.uiid);
  }

  setData(uiId: string): void {
    const row = UiSettingLO.get(uiId);
    this.setTitle(row?.titlePath.split(',')[0] ?? '');
    this.helpBtn.helpId = helpIdOf(uiId) ?? this.sceneHelpId;
    if (PlatformInfo.onMiniGame) this.currencyBox.wtop = BELOW_HOST_BUTTONS;
    void this.currencyBox.Show(row?.currencyTypes);
  }

  setTitle(picture: string): void {
    this.titleImg.skin = picture;
    this.visible = picture !== '';
  }
}
