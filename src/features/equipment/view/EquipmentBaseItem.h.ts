import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, stack } from '#ui/layout/pieces';

export const EquipmentBaseItemH = bind(
  CBaseView,
  {
    qualityImg: image('', { w: 120, h: 120 }),
    iconDkImg: image('', { w: 100, h: 100, alpha: 0.7 }),
    iconImg: image('', { w: 76, h: 76 }),
    levelTF: label('', { x: 52, y: -42, size: TypeSize.small, ...ON_PICTURE, align: 'right' }),
    newImg: image('img_common_x02', { x: -40, y: 40, w: 40, h: 40 }),
    suoImg: image('img_qh_suo', { x: 38, y: 38, w: 36, h: 36 }),
    checkBox: stack(
      { x: 36, y: 36, w: 64, h: 64 },
      {
        checkBgImg: image(LookPicture.field, { w: 44, h: 44, stretch: true }),
        checkImg: image('ui_tick', { w: 36, h: 36 }),
      },
    ),
  },
  { flow: 'stack', w: 120, h: 120 },
);
