import { App } from '#framework/App';
import { LayerType } from '../layers/LayerType';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { SpineAnimation } from '../spine/SpineAnimation';

/** The cover is drawn for a height of 1000. It is stretched for stages that are higher than this. */
const STRETCH_ABOVE = 1400;

/** Covers that are being loaded, by the name of their skeleton. */
export const loadingCovers = new Map<string, Promise<SpineAnimation | null>>();

/**
 * Loads the skeleton of a cover. Null if that fails, so that the next call tries again. Calls during the loading get
 * the same cover, as a second one would never be removed.
 */
export function loadCover(name: string): Promise<SpineAnimation | null> {
  let cover = loadingCovers.get(name);
  if (!cover) {
    cover = load(name).finally(() => loadingCovers.delete(name));
    loadingCovers.set(name, cover);
  }
  return cover;
}

/** Puts the cover over the whole stage. */
export function showCover(cover: SpineAnimation): void {
  App.gui.getLayerByName(LayerType.MSG)?.addChildLast(cover);
  const { relStageH } = ScreenMetrics;
  if (relStageH > STRETCH_ABOVE) cover.scaleY = relStageH / 1000;
  cover.pos(0, 0);
  cover.visible = true;
}

/** Removes the cover and keeps it for the next time. */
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
