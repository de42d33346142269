import { App } from '#framework/App';
import { LayerType } from '../layers/LayerType';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { SpineAnimation } from '../spine/SpineAnimation';

/** Stages higher than this stretch the cover, which is drawn for a height of 1000. */
const STRETCH_ABOVE = 1400;

/** By the skeleton's name. */
export const loadingCovers = new Map<string, Promise<SpineAnimation | null>>();

/**
 * Loads the skeleton of a cover; null when it can't be had, so that the next time it is tried again. Who
 * asks while it loads gets the same cover: a second one would stay on the screen for good.
 */
export function loadCover(name: string): Promise<SpineAnimation | null> {
  let cover = loadingCovers.get(name);
  if (!cover) {
    cover = load(name).finally(() => loadingCovers.delete(name));
    loadingCovers.set(name, cover);
  }
  return cover;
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

async function load(name: string): Promise<SpineAnimation | null> {
  const cover = new SpineAnimation();
  if (await cover.initByUrl(name)) return cover;
  cover.destroy();
  return null;
}
