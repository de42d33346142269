import { component } from '#engine/scene/ClassRegistry';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { arrangeView } from '../layout/bind';
import { CommonFullTitleH, HEAD_HEIGHT } from './CommonFullTitle.h';
import { helpIdOf } from './TabData';

/** Top margin of the currencies on hosts that have buttons of their own in the upper right corner. */
const BELOW_HOST_BUTTONS = 100;
export const CURRENCY_ROW = 56;

/** The head of a scene: title, help and currencies, found by the scene's UI id. Without a title it is hidden. */
@component('CommonFullTitle', 'CommonTitleBar')
export class CommonFullTitle extends CommonFullTitleH {
  uiid = '';
  /** The help text for tabs that have none of their own. */
  sceneHelpId: string | undefined;

  override onShow(): void {
    if (this.uiid) this.setData(this.uiid);
  }

  /** `name` is the name of a tab, which the tables may not know. */
  setData(uiId: string, name = ''): void {
    const row = UiSettingLO.get(uiId);
    if (row) this.setTitle(row.titlePath.split(',')[0] ?? '');
    else this.setTitle('', name);
    this.helpBtn.helpId = helpIdOf(uiId) ?? this.sceneHelpId;
    if (PlatformInfo.onMiniGame) {
      this.currencyBox.wtop = BELOW_HOST_BUTTONS;
      this.growTo(HEAD_HEIGHT + (row?.currencyTypes?.length ? CURRENCY_ROW : 0));
    }
    void this.currencyBox.Show(row?.currencyTypes);
  }

  setTitle(picture: string, text = ''): void {
    this.titleImg.skin = picture;
    this.titleImg.visible = picture !== '';
    this.titleTF.text = text;
    this.titleTF.node.visible = text !== '';
    this.visible = !!(picture || text);
  }

  /** Changes the height, and moves what the scene has below the title. */
  private growTo(height: number): void {
    const more = height - this.h;
    const { parent } = this.node;
    if (!more || !parent) return;
    for (const part of [this.lacquerImg, this.titleDiImg, this.titleBox]) part.y += more / 2;
    this.titleDiImg.h += more;
    this.titleDiImg.y -= more / 2;
    for (const part of parent.children) if (part.wtop >= HEAD_HEIGHT) part.wtop += more;
    this.h = height;
    arrangeView(parent);
  }
}
