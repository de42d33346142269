import { App } from '#framework/App';
import { LayerType } from '../layers/LayerType';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { SpineAnimation } from '../spine/SpineAnimation';

/** Stages higher than this stretch the cover, which is drawn for a height of 1000. */
const STRETCH_ABOVE = 1400;

/** Loads the skeleton of a cover; null when it can't be had, so that the next time it is tried again. */
export async function loadCover(name: string): Promise<SpineAnimation | null> {
  const cover = new SpineAnimation();
  if (await cover.initByUrl(name)) return cover;
  cover.destroy();
  return null;
}

/** Lays the cover over the whole stage. */
export function showCover(cover: SpineAnimation): void {
  App.gui.getLayerByName(LayerType.MSG)?.addChildLast(cover);
  const { relStageH } = ScreenMetrics;
  if (relStageH > STRETCH_ABOVE) cover.scaleY = relStageH / 1000;
  cover.pos(0, 0);
  cover.visible = true;
}

/** Takes the cover away and keeps it for the next time. */
export function hideCover(cover: SpineAnimation): void {
  cover.stopAni();
  cover.visible = false;
  cover.removeSelf();
}
