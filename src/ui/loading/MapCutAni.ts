import { App } from '#framework/App';
import type { SpineAnimation } from '../spine/SpineAnimation';
import { hideCover, loadCover, loadingCovers, showCover } from './coverAnimation';

const SKELETON = 'zhuanchang_1';
const ANIMATION = 'yun2';
/** The clouds never stay longer, whatever happens to the map. */
const LONGEST_MS = 3999;
const PARTING_MS = 2500;

/** Clouds stand over the screen while a map is built, and part when it is there. */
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
    // In the setup pose the clouds hide everything.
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
