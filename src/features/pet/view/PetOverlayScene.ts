import { CBaseScene } from '#ui/base/CBaseScene';
import { backdrop } from '#ui/frames/pieces';
import { COVER_SIDE } from '#ui/layout/darken';
import { box, image } from '#ui/layout/pieces';

export const shade = () => image('img_mask', { x: 0, y: 0, w: COVER_SIDE, h: COVER_SIDE, stretch: true });

/** The ground of a scene that hides the window below it. Beside the ground, a tablet shows that in deep shade. */
export const nightSky = () => box({ x: 0, y: 0 }, { besideImg: shade(), nightImg: backdrop('bg_night') });

/** A scene over the screen that stays seen below it. Only its own controls close it. */
export class PetOverlayScene extends CBaseScene {
  override useSceneStack = false;
  override ignoreClose = true;
}
