import { bind } from '../layout/bind';
import { image, label } from '../layout/pieces';
import { redPoint } from './pieces';
import { TabButton } from './TabButton';

export const CommonFrameTabBtnH = bind(
  TabButton,
  {
    bgImg: image('', { x: 0, y: 0, w: 128, h: 96, stretch: true }),
    iconImg: image('', { x: 0, y: 16, w: 40, h: 40 }),
    titleTF: label('', { x: 0, y: -18, w: 112 }),
    redPoint: redPoint('', { wtop: 0, wright: 0 }),
  },
  { w: 128, h: 96 },
);
