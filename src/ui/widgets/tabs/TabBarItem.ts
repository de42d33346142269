import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '../../base/CBaseView';
import { bind } from '../../layout/bind';
import { Look } from '../../layout/look';
import { image, redDot } from '../../layout/pieces/image';
import { label } from '../../layout/pieces/texts';

const TabBarItemH = bind(
  CBaseView,
  {
    bgImg: image('', { fill: true, stretch: true, w: 160, h: 72 }),
    titleTF: label('', { w: 136 }),
    redImg: redDot({ x: 0, y: 28, visible: false }),
  },
  { flow: 'stack', w: 160, h: 72 },
);

/** One tab of a tab bar. */
@component('TabBarItem')
export class TabBarItem extends TabBarItemH {
  setData(text: string, width: number, isSelected: boolean): void {
    this.w = this.bgImg.w = width;
    this.titleTF.w = width - 24;
    this.redImg.x = width / 2 - 12;
    this.titleTF.text = text;
    this.titleTF.fontColor = isSelected ? Look.cinnabar : Look.ink;
    this.bgImg.skin = isSelected ? 'ui_tab' : 'ui_tab_off';
  }
}
