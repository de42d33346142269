import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { CELL_SIZE, cardFace } from './cardFace';
import { starRowBox } from './MartialArtsCreatStarComponent';

const onArt = { size: TypeSize.small, ...ON_PICTURE };

export const MartialArtsBaseCellH = bind(
  CBaseView,
  {
    ...cardFace(CELL_SIZE.w),
    /** Stands between the sign of the type and the corner, where a red point may be. */
    levelTF: label('', { ...onArt, x: 50, y: 84, align: 'right' }),
    cultivateImg: image(LookPicture.plate, { x: 40, y: 56, w: 52, h: 26, stretch: true, visible: false }),
    cultivateTF: label('', { ...onArt, x: 40, y: 56, size: TypeSize.small }),
    starBox: starRowBox({ x: 0, y: -50 }),
  },
  CELL_SIZE,
);
