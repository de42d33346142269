import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { StorageData } from '#main/storage/StorageData';
import { CBaseView } from '#ui/base/CBaseView';
import { redKeyOf } from '#ui/frames/functionRed';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const LOOKS = {
  selected: { picture: 'img_hdty_yeqian01', color: '#805E45' },
  unselected: { picture: 'img_hdty_yeqian02', color: '#725c47' },
};

const StorageTabBtnH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 108, h: 96, stretch: true }),
    iconImg: image('', { x: 0, y: 18, w: 44, h: 44 }),
    titleTF: label('', { x: 0, y: -15, w: 96, size: TypeSize.small, bold: true }),
    redPoint: redPoint('', { wtop: 0, wright: 0 }),
  },
  { w: 104, h: 96 },
);

/** One tab of a storage box. */
@component('StorageTabBtn')
export class StorageTabBtn extends StorageTabBtnH {
  setData(entry: StorageData, onClick: (entry: StorageData) => void): void {
    const { uiid, uiLO } = entry;
    if (!uiLO) App.tips.toast(`uiid:${uiid}不存在`);
    this.setTap(() => onClick(entry));
    this.titleTF.text = uiLO?.title.split('|').at(-1) ?? '';
    this.iconImg.skin = uiLO?.iconPath ?? '';
    this.redPoint.redId = uiLO ? redKeyOf(uiLO) : uiid;
    this.redPoint.updateShow();
  }

  set selected(isSelected: boolean) {
    const { picture, color } = isSelected ? LOOKS.selected : LOOKS.unselected;
    this.bgImg.skin = picture;
    this.titleTF.fontColor = color;
  }
}
