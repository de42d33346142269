import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label, redDot } from '#ui/layout/pieces';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';

const SIZE = { w: 112, h: 72 };

const MartialArtsResonanceTabItemH = bind(
  CBaseView,
  {
    diImg: image('', { x: 0, y: 0, ...SIZE, stretch: true }),
    titleTF: label('', { x: 0, y: 0, size: 28 }),
    redImg: redDot({ x: 44, y: 24 }),
  },
  SIZE,
);

/** The tab of one type; its dot says that the type's mastery can rise. */
@component('MartialArtsResonanceTabItem')
export class MartialArtsResonanceTabItem extends MartialArtsResonanceTabItemH {
  show(type: string, selected: string): void {
    this.titleTF.text = MartialArtsTypeConfigLO.get(type)?.name ?? '';
    this.titleTF.fontColor = type === selected ? '#6C4832' : '#4C6D83';
    this.diImg.skin = type === selected ? 'img_btn_wx_wxgm_yeqian02' : 'img_btn_wx_wxgm_yeqian01';
    this.redImg.visible = MartialArtsHandBookMgr.ins.checkUpgradMastery(type);
  }
}
