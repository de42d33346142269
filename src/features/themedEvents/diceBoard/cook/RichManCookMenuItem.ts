import { component } from '#engine/scene/ClassRegistry';
import type { LimitGift } from '#features/gifts/limit/LimitGiftParser';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, stack } from '#ui/layout/pieces';

const CHOSEN_SCALE = 1.2;

const RichManCookMenuItemH = bind(
  CBaseView,
  {
    panziBox: stack(
      { x: 0, y: 16, w: 88, h: 88 },
      {
        bgImg: image('', { w: 88, h: 88 }),
        iconImg: image('', { w: 72, h: 72 }),
        selectImg: image(LookPicture.selected, { w: 100, h: 100, stretch: true }),
      },
    ),
    menuTF: label('', { x: 0, y: -56, w: 116, size: TypeSize.small }),
  },
  { w: 116, h: 144 },
);

/** A dish of the menu. The chosen one is larger. */
@component('RichManCookMenuItem')
export class RichManCookMenuItem extends RichManCookMenuItemH {
  show(dish: LimitGift, isChosen: boolean, onTap: () => void): void {
    this.menuTF.text = dish.name;
    this.iconImg.skin = dish.giftIcon;
    this.bgImg.skin = `img_yyqy_pz_cx_0${dish.quality}`;
    this.selectImg.visible = isChosen;
    const scale = isChosen ? CHOSEN_SCALE : 1;
    this.panziBox.scaleXY(scale, scale);
    this.setTap(onTap);
  }
}
