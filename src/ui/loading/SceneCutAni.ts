import { App } from '#framework/App';
import type { SpineAnimation } from '../spine/SpineAnimation';
import { SpineEvent } from '../spine/SpineEvent';
import { hideCover, loadCover, loadingCovers, showCover } from './coverAnimation';

const SKELETON = 'zhuanchang_shuimo';
const ANIMATION = 'anim6';
const RATE = 0.8;
const RESUME_MS = 3000;

/** Covers the screen with ink while a scene is built, and then lets it run off. */
export class SceneCutAni {
  private static _isPlay = false;
  private static _sk: SpineAnimation | null = null;

  static async playAni(): Promise<void> {
    if (SceneCutAni._isPlay) return;
    SceneCutAni._isPlay = true;
    SceneCutAni._sk ??= await loadCover(SKELETON);
    const { _sk: cover } = SceneCutAni;
    // The scene was ready before the ink was loaded.
    if (!cover || !SceneCutAni._isPlay) return;
    // The ink of the last scene may still be running off.
    SceneCutAni.clearAni();
    showCover(cover);
    cover.playbackRate = RATE;
    cover.playAni(ANIMATION);
    // After this time the animation has covered the screen, and pauses.
    App.timer.once(cover.getAnimTime(ANIMATION) / 1.6, cover, cover.pauseAni);
  }

  static playOverLoading(): void {
    SceneCutAni._isPlay = false;
    const { _sk: cover } = SceneCutAni;
    if (!cover) return;
    App.timer.clearAll(cover);
    App.timer.once(RESUME_MS, cover, cover.resumeAni);
    cover.once(SpineEvent.COMPLETE, SceneCutAni, SceneCutAni.clearAni);
    cover.resumeAni();
  }

  static clearAni(): void {
    const { _sk: cover } = SceneCutAni;
    if (!cover) return;
    cover.offListener(SpineEvent.COMPLETE, SceneCutAni, SceneCutAni.clearAni);
    App.timer.clearAll(SceneCutAni);
    App.timer.clearAll(cover);
    hideCover(cover);
  }

  static reset(): void {
    SceneCutAni._isPlay = false;
    SceneCutAni._sk = null;
    loadingCovers.delete(SKELETON);
  }
}
