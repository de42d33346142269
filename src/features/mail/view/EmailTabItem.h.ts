import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { image, label, redDot } from '#ui/layout/pieces';

export const EmailTabItemH = bind(
  CBaseView,
  {
    bgImg: image('', { w: 276, h: 72, stretch: true }),
    titleTF: label('', { w: 240, size: TypeSize.large }),
    redImg: redDot(),
  },
  { flow: 'stack', w: 276, h: 72 },
);
