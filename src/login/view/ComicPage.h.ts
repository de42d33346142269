import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

export const ComicPageH = bind(
  CBaseView,
  {
    pictureImg: image('', { x: 0, y: 0 }),
    captionTF: label('', { w: 592, x: 0, y: -400, size: 36, wrap: true, stroke: Look.paper }),
  },
  { w: 720, h: 1280 },
);
