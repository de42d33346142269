import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { Dress } from './dressKinds';

const DressItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 16, w: 120, h: 120 }),
    iconImg: image('', { x: 0, y: 16, w: 92, h: 92 }),
    maskImg: image('ui_mask', { x: 0, y: 16, w: 104, h: 104, alpha: 0.6, stretch: true }),
    lockImg: image('lock', { x: 0, y: 16, w: 40, h: 40 }),
    timeImg: image('menu_sands-of-time', { x: -44, y: 56, w: 40, h: 40 }),
    useImg: image('seal_穿戴', { x: 44, y: 48, w: 36, h: 54 }),
    selectImg: image(LookPicture.selected, { x: 0, y: 16, w: 132, h: 132, stretch: true }),
    nameTF: label('', { x: 0, y: -66, w: 128, size: TypeSize.small }),
  },
  { w: 132, h: 168 },
);

/** A head, frame, bubble or title in its list. */
@component('DressItem')
export class DressItem extends DressItemH {
  declare dataSource: Dress;

  show(isSelected: boolean): void {
    const { row, icon, isOwned, hasSeal, endTime } = this.dataSource;
    this.bgImg.skin = `img_common_pzk0${row.quality}`;
    this.iconImg.skin = icon;
    this.maskImg.visible = this.lockImg.visible = !isOwned;
    this.timeImg.visible = endTime > 0;
    this.useImg.visible = hasSeal;
    this.selectImg.visible = isSelected;
    this.nameTF.text = row.name;
  }
}
