import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

/** A line of ink between the game and a picture, as on a folding screen. */
const EDGE = { w: 12, h: 1600, wcenterY: 0 };

export const WebSideSceneH = bind(CBaseScene, {
  leftImg: image('img_side_left', { w: 750, h: 1600, wleft: -750, wcenterY: 0 }),
  rightImg: image('img_side_right', { w: 750, h: 1600, wright: -750, wcenterY: 0 }),
  leftEdgeImg: image('ui_side_edge', { ...EDGE, wleft: -12 }),
  rightEdgeImg: image('ui_side_edge', { ...EDGE, wright: -12 }),
});
