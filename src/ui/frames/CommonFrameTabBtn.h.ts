import { bind } from '../layout/bind';
import { image, label } from '../layout/pieces';
import { lockSign } from '../widgets/lock';
import { redPoint } from './pieces';
import { TabButton } from './TabButton';

export const TAB_WIDTH = 128;

export const CommonFrameTabBtnH = bind(
  TabButton,
  {
    bgImg: image('', { x: 0, y: 0, w: TAB_WIDTH, h: 96, stretch: true }),
    iconImg: image('', { x: 0, y: 17, w: 44, h: 44 }),
    titleTF: label('', { x: 0, y: -18, w: 112 }),
    lockImg: lockSign({ x: 24, y: 8 }),
    redPoint: redPoint('', { wtop: 0, wright: -2, scale: 0.75 }),
  },
  { w: TAB_WIDTH, h: 96 },
);
