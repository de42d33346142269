import { App } from '#framework/App';
import type { SpineAnimation } from '../spine/SpineAnimation';
import { hideCover, loadCover, loadingCovers, showCover } from './coverAnimation';

const SKELETON = 'zhuanchang_1';
const ANIMATION = 'yun2';
/** The clouds disappear after this time at the latest, whatever happens to the map. */
const LONGEST_MS = 3999;
const PARTING_MS = 2500;

/** Covers the screen with clouds while a map is built, and opens them when it is ready. */
export class MapCutAni {
  private static isShow = false;
  private static _sk: SpineAnimation | null = null;

  static async playAni(): Promise<void> {
    if (MapCutAni.isShow) return;
    MapCutAni.isShow = true;
    MapCutAni._sk ??= await loadCover(SKELETON);
    const { _sk: cover } = MapCutAni;
    if (!cover || !MapCutAni.isShow) return;
    showCover(cover);
    App.timer.once(LONGEST_MS, MapCutAni, MapCutAni.clearAni);
    // In its setup pose the skeleton covers everything.
    cover.playAni(ANIMATION);
    cover.stopAni();
    cover.spine.setToSetupPose();
  }

  static closeAni(): void {
    if (!MapCutAni.isShow) return;
    MapCutAni.isShow = false;
    const { _sk: cover } = MapCutAni;
    if (cover?.visible && cover.parent) MapCutAni.playOverLoading();
  }

  static playOverLoading(): void {
    const { _sk: cover } = MapCutAni;
    if (!cover) return;
    App.timer.once(PARTING_MS, MapCutAni, MapCutAni.clearAni);
    cover.playAni(ANIMATION);
  }

  static clearAni(): void {
    const { _sk: cover } = MapCutAni;
    if (!cover) return;
    App.timer.clearAll(MapCutAni);
    hideCover(cover);
  }

  static reset(): void {
    MapCutAni.isShow = false;
    MapCutAni._sk = null;
    loadingCovers.delete(SKELETON);
  }
}
