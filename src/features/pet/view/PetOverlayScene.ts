import { CBaseScene } from '#ui/base/CBaseScene';
import { COVER_SIDE } from '#ui/layout/darken';
import { BACKDROP } from '#ui/layout/look';
import { image } from '#ui/layout/pieces';

/** For what stands over a window: nothing of that may shine through, on any screen. */
export const nightSky = () => image('bg_night', { x: 0, y: 0, ...BACKDROP });

export const shade = () => image('img_mask', { x: 0, y: 0, w: COVER_SIDE, h: COVER_SIDE, stretch: true });

/** A scene over the screen that stays seen below it. Only its own controls close it. */
export class PetOverlayScene extends CBaseScene {
  override useSceneStack = false;
  override ignoreClose = true;
}
