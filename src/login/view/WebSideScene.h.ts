import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

export const WebSideSceneH = bind(CBaseScene, {
  leftImg: image('img_side_left', { wleft: -750, wcenterY: 0 }),
  rightImg: image('img_side_right', { wright: -750, wcenterY: 0 }),
});
