import { component } from '#engine/scene/ClassRegistry';
import { captionOf, type UiSetting } from '#main/opening/UiSettings';
import { CBaseView } from '#ui/base/CBaseView';
import { redKeyOf } from '#ui/frames/functionRed';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';

const AccumulateChargeTabItemH = bind(
  CBaseView,
  {
    bgImg: image('', { w: 176, h: 72, stretch: true }),
    titleTF: label('', { w: 152 }),
    redPoint: redPoint('', { wtop: 0, wright: 0 }),
  },
  { flow: 'stack', w: 176, h: 72 },
);

/** One of several accumulated charges to choose from. */
@component('AccumulateChargeTabItem')
export class AccumulateChargeTabItem extends AccumulateChargeTabItemH {
  setData(setting: UiSetting, isSelected: boolean, onTap: () => void): void {
    this.setTap(onTap);
    this.bgImg.skin = isSelected ? 'img_cz_dwyq01' : 'img_cz_dwyq02';
    this.titleTF.text = captionOf(setting);
    this.titleTF.fontColor = isSelected ? '#b34306' : '#7a4b2d';
    this.redPoint.redId = redKeyOf(setting);
    this.redPoint.updateShow();
  }
}
