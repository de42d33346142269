import { rewardRow } from '#model/cell/pieces';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, title } from '#ui/layout/pieces';

const ACTION = { x: 196, y: -32 };

export const FeaturesPreviewItemH = bind(
  CBaseView,
  {
    iconImg: image('', { x: -212, y: 20, w: 104, h: 104 }),
    nameTF: title('', { x: -212, y: -54, w: 120, size: TypeSize.large, color: Look.ink }),
    descTF: label('', { x: -140, y: 54, w: 400, size: TypeSize.small, align: 'left', color: Look.fadedInk }),
    rewardBox: rewardRow({ x: -10, y: -26, w: 364, h: 110, scale: 0.72, justify: 'start' }),
    lockTF: label('', { ...ACTION, w: 112, size: TypeSize.small, color: Look.cinnabar, wrap: true }),
    drawBtn: button('领取', { ...ACTION, w: 136, h: 72, main: true }),
    drawnImg: image('seal_已领', ACTION),
  },
  { frame: 'card', w: 560, h: 176 },
);
