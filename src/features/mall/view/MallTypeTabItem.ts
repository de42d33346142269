import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { Mall } from '../records';

const MallTypeTabItemH = bind(
  CBaseView,
  { bgImg: image('', { w: 144, h: 96, stretch: true }), titleTF: label('', { w: 120, size: 28 }) },
  { flow: 'stack', w: 144, h: 96 },
);

/** The tab of one type of malls. */
@component('MallTypeTabItem')
export class MallTypeTabItem extends MallTypeTabItemH {
  show(mall: Mall, isSelected: boolean): void {
    this.titleTF.text = mall.name;
    this.titleTF.fontColor = isSelected ? Look.cinnabar : Look.ink;
    this.bgImg.skin = isSelected ? 'img_btn_yjyq02' : 'img_btn_yjyq01';
  }
}
