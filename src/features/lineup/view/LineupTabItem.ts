import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';
import type { LineupTabType } from '../LineupTabType';
import { LineupUtil } from '../LineupUtil';

const LineupTabItemH = bind(
  CBaseView,
  { bgImg: image('', { x: 0, y: 0, w: 120, h: 60, stretch: true }), titleTF: label('', { x: 0, y: 0, size: 28 }) },
  { w: 120, h: 72 },
);

/** The tab of one kind of fighters. */
@component('LineupTabItem')
export class LineupTabItem extends LineupTabItemH {
  setData(type: LineupTabType, isSelected: boolean, onTap: () => void): void {
    this.setTap(onTap);
    this.titleTF.text = LineupUtil.TAB_NAMES[type];
    this.titleTF.fontColor = isSelected ? '#714D43' : '#515F7D';
    this.bgImg.skin = isSelected ? 'img_btn_wx_wxgm_yeqian02' : 'img_btn_wx_wxgm_yeqian01';
  }
}
