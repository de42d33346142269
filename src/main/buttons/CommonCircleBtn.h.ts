import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

export const CommonCircleBtnH = bind(
  CBaseView,
  {
    iconImg: image('', { w: 72, h: 72, y: 8 }),
    nameTF: label('', { w: 96, y: -32, size: TypeSize.small, color: Look.paper, stroke: Look.ink }),
    redPoint: redPoint('', { wtop: -2, wright: 0 }),
  },
  { w: 88, h: 88 },
);
