import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { captionOf } from '#main/opening/UiSettings';
import { CBaseView } from '#ui/base/CBaseView';
import { redKeyOf } from '#ui/frames/functionRed';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { Shortcut } from './WelfareParser';

const WelfareTabItemH = bind(
  CBaseView,
  {
    iconImg: image('', { w: 64, h: 64 }),
    titleTF: label('', { w: 104, size: TypeSize.small }),
    redPoint: redPoint('', { wtop: 0, wright: 8 }),
  },
  { w: 104, h: 96, gap: 0 },
);

/** A way to a function where the player can charge. */
@component('WelfareTabItem')
export class WelfareTabItem extends WelfareTabItemH {
  private uiId = '';

  override onShow(): void {
    this.addClick(this, () => MainUIMgr.ins.openFun(this.uiId));
  }

  setData({ setting, icon }: Shortcut): void {
    this.uiId = setting.id;
    this.iconImg.skin = icon;
    this.titleTF.text = captionOf(setting);
    this.redPoint.redId = redKeyOf(setting);
    this.redPoint.updateShow();
  }
}
