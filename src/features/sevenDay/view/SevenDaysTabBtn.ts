import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, redDot } from '#ui/layout/pieces';

export interface SevenDaysTab {
  name: string;
  isSelected: boolean;
  isLit: boolean;
}

const SevenDaysTabBtnH = bind(
  CBaseView,
  {
    selectImg: image('', { w: 208, h: 72, stretch: true }),
    tabNameTF: label(),
    redImg: redDot({ wtop: 0, wright: 0 }),
  },
  { flow: 'stack', w: 208, h: 72 },
);

/** One of a day's three tabs. */
@component('SevenDaysTabBtn')
export class SevenDaysTabBtn extends SevenDaysTabBtnH {
  setData({ name, isSelected, isLit }: SevenDaysTab): void {
    this.selectImg.skin = isSelected ? 'img_qrkh_yeqianxuanzhong' : 'img_qrkh_yeqianweixuanzhong';
    this.tabNameTF.text = name;
    this.tabNameTF.fontColor = isSelected ? Look.cinnabar : Look.ink;
    this.redImg.visible = isLit;
  }
}
