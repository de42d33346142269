import { SMALL_CARD_SIZE } from '#features/martialArts/view/cell/cardFace';
import { starRowBox } from '#features/martialArts/view/cell/MartialArtsCreatStarComponent';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, image, label } from '#ui/layout/pieces';

interface Size {
  w: number;
  h: number;
}

export const MIDDLE = { x: 0, y: 0 };
/** The head of a companion, an immortal or a hidden weapon. */
export const HEAD_SIZE = { w: 112, h: 112 };

export const emptyPlace = (size: Size) => image('art_socket', { ...MIDDLE, ...size, stretch: true });

export const shade = (size: Size) =>
  image(LookPicture.plate, { ...MIDDLE, ...size, stretch: true, alpha: 0.8, visible: false });

export const lockMark = (size: Size) =>
  box({ ...MIDDLE, ...size, visible: false }, { lockImg: image('lock', { ...MIDDLE, w: 48, h: 48 }) });

const LEVEL = { align: 'right', ...ON_PICTURE } as const;

export const cardLevel = () => label('', { ...LEVEL, x: SMALL_CARD_SIZE.w / 2 - 8, y: 64, size: TypeSize.small });
/** A level at the upper right of a head. */
export const headLevel = () => label('', { ...LEVEL, x: HEAD_SIZE.w / 2 - 8, y: 36 });
export const cardStars = () => starRowBox({ x: 0, y: -38 });
export const CARD_STAR_SCALE = 0.8;

export const lineupNumberPicture = (index: number) => `img_wfbz_fa0${index}`;
