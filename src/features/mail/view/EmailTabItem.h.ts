import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

export const EmailTabItemH = bind(
  CBaseView,
  {
    bgImg: image('', { w: 276, h: 72, stretch: true }),
    titleTF: label('', { w: 240, size: TypeSize.large }),
    redPoint: redPoint(),
  },
  { flow: 'stack', w: 276, h: 72 },
);
