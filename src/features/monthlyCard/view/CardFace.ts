import { component } from '#engine/scene/ClassRegistry';
import { BANNER_GOLD, bannerTitle } from '#model/cell/bannerTitle';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, stack } from '#ui/layout/pieces';
import type { Card } from '../records';

const CardFaceH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, w: 560, h: 168 }),
    iconBox: stack(
      { wright: 24, wcenterY: 0, w: 136, h: 136 },
      { glowImg: image('ui_guang', { w: 192, h: 192 }), iconImg: image('', { w: 136, h: 136 }) },
    ),
    nameTF: bannerTitle({ w: 320, h: 64, size: 52 }),
    descTF: label('', { wleft: 36, wtop: 80, w: 332, align: 'left', ...ON_PICTURE }),
    tagBox: stack(
      { wleft: 32, wbottom: 14, w: 136, h: 36 },
      {
        plateImg: image(LookPicture.plate, { w: 136, h: 36, stretch: true }),
        tagTF: label('', { w: 120, size: TypeSize.small }),
      },
    ),
  },
  { w: 560, h: 168 },
);

/** What a card looks like, wherever it is shown. */
@component('CardFace')
export class CardFace extends CardFaceH {
  /** `skins` are background and icon. The tag tells the rebate until `setTag` says something else. */
  show(card: Card, skins: readonly string[] = []): void {
    this.bgImg.skin = skins[0] ?? '';
    this.iconImg.skin = skins[1] ?? '';
    this.nameTF.text = card.name;
    this.descTF.text = card.entranceDesc;
    this.nameTF.strokeColor = this.descTF.strokeColor = card.strokeColor || Look.ink;
    this.setTag(card.rebate, BANNER_GOLD);
  }

  setTag(text: string, color: string): void {
    this.tagBox.visible = text !== '';
    this.tagTF.text = text;
    this.tagTF.fontColor = color;
  }
}
