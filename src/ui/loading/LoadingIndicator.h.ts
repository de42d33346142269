import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { Look, LookPicture } from '../layout/look';
import { image, label, view } from '../layout/pieces';
import { InkSpinner } from './InkSpinner';

export const LoadingIndicatorH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.plate, { x: 0, y: -64, w: 320, h: 48, stretch: true }),
    spine: view(() => InkSpinner, { x: 0, y: 24 }),
    descTF: label('', { x: 0, y: -64, color: Look.paper }),
  },
  { w: 320, h: 192 },
);
