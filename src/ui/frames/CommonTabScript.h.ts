import { bind } from '../layout/bind';
import { image, label } from '../layout/pieces';
import { lockSign } from '../widgets/lock';
import { redPoint } from './pieces';
import { TabButton } from './TabButton';

export const CommonTabScriptH = bind(
  TabButton,
  {
    bgImg: image('', { fill: true, stretch: true }),
    titleTF: label('', { w: 96 }),
    lockImg: lockSign(),
    redPoint: redPoint('', { wtop: 0, wright: 0 }),
  },
  { flow: 'stack', w: 160, h: 72 },
);
