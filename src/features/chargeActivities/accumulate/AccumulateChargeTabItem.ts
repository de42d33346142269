import { component } from '#engine/scene/ClassRegistry';
import { captionOf, type UiSetting } from '#main/opening/UiSettings';
import { redKeyOf } from '#ui/frames/functionRed';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { TabItem, tabLooks } from '#ui/widgets/tabs/TabItem';

const AccumulateChargeTabItemH = bind(TabItem, { redPoint: redPoint('', { wtop: 0, wright: 0 }) }, { w: 176 });

/** One of several accumulated charges to choose from. */
@component('AccumulateChargeTabItem')
export class AccumulateChargeTabItem extends AccumulateChargeTabItemH {
  protected override readonly looks = tabLooks('img_cz_dwyq01', 'img_cz_dwyq02', ['#b34306', '#7a4b2d']);

  setData(setting: UiSetting, isSelected: boolean, onTap: () => void): void {
    this.setTap(onTap);
    this.showTab(captionOf(setting), isSelected);
    this.redPoint.redId = redKeyOf(setting);
    this.redPoint.updateShow();
  }
}
