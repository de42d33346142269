import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

export const WebSideSceneH = bind(CBaseScene, {
  leftImg: image('img_side_left', { w: 750, h: 1600, wleft: -750, wcenterY: 0 }),
  rightImg: image('img_side_right', { w: 750, h: 1600, wright: -750, wcenterY: 0 }),
});
