import { Mask } from '#engine/render/Mask';
import { Node } from '#engine/scene/Node';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { Piece } from '#ui/layout/Piece';
import { image, spine, title } from '#ui/layout/pieces';

/** A window into the picture, which is larger. */
const panel = new Piece(
  () => {
    const node = new Node();
    node.addComponent(Mask);
    return node;
  },
  { x: 0, y: 88, w: 576, h: 680 },
  {
    children: {
      pictureImg: image('', { x: 0, y: 0 }),
      otherSpine: spine('', { x: 0, y: -232, scale: 1.8 }),
      figureSpine: spine('', { x: 0, y: -256, scale: 1.8 }),
      airSpine: spine('', { x: 0, y: 160, scale: 1.2 }),
    },
  },
);

export const ComicPageH = bind(
  CBaseView,
  {
    paperImg: image('ui_window', { w: 688, h: 1016, x: 0, y: 16, stretch: true }),
    panelBox: panel,
    captionTF: title('', { w: 544, h: 120, x: 0, y: -344, color: Look.ink, wrap: true }),
  },
  { w: 720, h: 1280 },
);
