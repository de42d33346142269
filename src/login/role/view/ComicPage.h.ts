import { Mask } from '#engine/render/Mask';
import { Node } from '#engine/scene/Node';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { Piece } from '#ui/layout/Piece';
import { image, spine, title } from '#ui/layout/pieces';

/** Shows a part of the picture, which is larger. */
const panel = new Piece(
  () => {
    const node = new Node();
    node.addComponent(Mask);
    return node;
  },
  { x: 0, y: 112, w: 640, h: 776 },
  {
    children: {
      pictureImg: image('', { x: 0, y: 0 }),
      otherSpine: spine('', { x: 0, y: -264, scale: 2.4 }),
      figureSpine: spine('', { x: 0, y: -296, scale: 2.4 }),
      airSpine: spine('', { x: 0, y: 184, scale: 1.4 }),
    },
  },
);

export const ComicPageH = bind(
  CBaseView,
  {
    paperImg: image('ui_window', { w: 688, h: 1016, x: 0, y: 16, stretch: true }),
    panelBox: panel,
    captionTF: title('', { w: 576, h: 128, x: 0, y: -376, size: 44, color: Look.ink, wrap: true }),
  },
  { w: 720, h: 1280 },
);
