import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, title } from '#ui/layout/pieces';
import type { StyleType } from '../../model/gemRows';

const MartialArtsGemstoneStyleItemH = bind(
  CBaseView,
  {
    styleDiImg: image('', { x: 0, y: 24, w: 112, h: 112 }),
    iconImg: image('', { x: 0, y: 24, w: 88, h: 88 }),
    selectImg: image(LookPicture.selected, { x: 0, y: 24, w: 128, h: 128, stretch: true }),
    nameTF: title('', { x: 0, y: -64, size: 32, stroke: Look.ink }),
  },
  { w: 124, h: 168 },
);

/** One style that a card may choose. */
@component('MartialArtsGemstoneStyleItem')
export class MartialArtsGemstoneStyleItem extends MartialArtsGemstoneStyleItemH {
  setData({ icon, kIcon, name }: StyleType, isSelected: boolean, onTap: () => void): void {
    this.setTap(onTap);
    this.iconImg.skin = icon;
    this.styleDiImg.skin = kIcon;
    this.nameTF.text = name;
    this.selectImg.visible = isSelected;
  }
}
