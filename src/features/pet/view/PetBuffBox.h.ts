import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, column, image, label, stack } from '#ui/layout/pieces';

const CELL = { w: 112, h: 112 };

export const PetBuffBoxH = bind(
  CBaseView,
  {
    qualityImg: image('', CELL),
    infoBox: stack(CELL, {
      textBox: column(
        { gap: 0 },
        {
          nameTF: label('', { w: 96, size: 28, bold: true }),
          lvTF: label('', { size: TypeSize.large, ...ON_PICTURE }),
        },
      ),
      qualityTagImg: image('', { x: -36, y: 36, w: 40, h: 40 }),
    }),
    xinfaBox: box(CELL, {
      xinfaQualityBgImg: image('', { x: 0, y: 0, ...CELL }),
      qualityKImg: image('', { x: 0, y: 0, ...CELL }),
      xinfaImg: image('', { x: 0, y: 4, w: 76, h: 76 }),
      xinfaLvTF: label('', { x: 0, y: -36, size: TypeSize.large, ...ON_PICTURE }),
    }),
    lockBox: stack(CELL, { lockImg: image('icon_lock', { w: 48, h: 48 }) }),
    addBox: stack(CELL, { addImg: image('icon_plus', { w: 48, h: 48 }) }),
  },
  { flow: 'stack' },
);
