import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { image, label } from '../layout/pieces';
import { redPoint } from './pieces';

export const CommonTabScriptH = bind(
  CBaseView,
  {
    bgImg: image('', { fill: true, stretch: true, w: 160, h: 72 }),
    titleTF: label('', { w: 136 }),
    redPoint: redPoint(),
  },
  { flow: 'stack', w: 160, h: 72 },
);
