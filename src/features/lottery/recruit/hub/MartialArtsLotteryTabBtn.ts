import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import type { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, image, label } from '#ui/layout/pieces';

const SIZE = { w: 208, h: 80 };

const MartialArtsLotteryTabBtnH = bind(
  CBaseView,
  {
    tabBtn: button(
      '',
      { ...SIZE, skin: 'img_tab_off' },
      {
        selectImg: image('img_tab_on', { x: 0, y: 0, ...SIZE, stretch: true }),
        iconImg: image('', { x: -64, y: 0, w: 56, h: 56 }),
        nameTF: label('', { x: 28, y: 0, w: 120, size: 28 }),
        coverImg: image('ui_lock', { x: -52, y: -12, w: 40, h: 40 }),
        red: redPoint(),
      },
    ),
  },
  SIZE,
);

/** The button of one of the three tabs that draw martial arts. */
@component('MartialArtsLotteryTabBtn')
export class MartialArtsLotteryTabBtn extends MartialArtsLotteryTabBtnH {
  setData(tab: TabData, onTap: () => void): void {
    this.setTap(onTap, this.tabBtn);
    this.nameTF.text = tab.name;
    this.iconImg.skin = tab.uiLo?.iconPath ?? '';
    this.coverImg.visible = !tab.checkCanSelect();
    this.red.redId = tab.redPointName;
    this.red.updateShow();
  }

  setSelect(isSelected: boolean): void {
    this.selectImg.visible = isSelected;
    this.nameTF.fontColor = isSelected ? Look.cinnabar : Look.ink;
  }
}
