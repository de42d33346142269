import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, redDot } from '#ui/layout/pieces';
import { starRow } from '#ui/widgets/star/starRow';

const CARD = { x: 0, y: 0, w: 152, h: 212 };

export const PetCardItemH = bind(
  CBaseView,
  {
    qualityBgImg: image('', CARD),
    cardImg: image('', { ...CARD, w: 140, h: 196 }),
    qualityBottomImg: image('', { x: 0, y: -70, w: 144, h: 64 }),
    plateImg: image(LookPicture.plate, { x: 0, y: -70, w: 140, h: 60, stretch: true }),
    qualityFrameImg: image('', CARD),
    typeImg: image('', { x: -48, y: 76, w: 48, h: 48 }),
    tagImg: image('', { x: 50, y: -16, w: 40, h: 40 }),
    lvTF: label('', { x: -64, y: -24, size: TypeSize.small, align: 'left', ...ON_PICTURE }),
    nameTF: label('', { x: 0, y: -58, w: 128, ...ON_PICTURE }),
    starBox: starRow({ x: 0, y: -85 }),
    redImg: redDot({ x: 62, y: 92 }),
  },
  { w: CARD.w, h: CARD.h },
);
