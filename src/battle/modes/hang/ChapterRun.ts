import { App } from '#framework/App';
import { SpineAnimation } from '#ui/spine/SpineAnimation';
import { BattleConst } from '../../sim/data/BattleConst';
import { BattleCameraMode } from '../../view/camera/BattleCameraMode';
import { RoleAnimName } from '../../view/figure/RoleAnimName';
import type { CHBattleScene } from '../../view/idle/CHBattleScene';
import { CHInitBattleLayerTask } from '../../view/idle/CHInitBattleLayerTask';

const INK = 'zhuanchang_shuimo';
const ENTRY_MS = 230;
const GLIDE_MS = 1305;

/** The change of chapters: the hero leaps out of one, ink runs over the screen, and the hero glides into the next. */
export class ChapterRun {
  /** Where the hero stands after the change. */
  static readonly END_X = 925;

  private ink: SpineAnimation | null = null;

  /** Loads the pictures of the change while the player still fights the last boss of the chapter. */
  prepare(): SpineAnimation {
    if (!this.ink) {
      this.ink = new SpineAnimation();
      void this.ink.initByUrl(INK);
    }
    return this.ink;
  }

  async play(room: CHBattleScene): Promise<void> {
    const { camera, timer } = room;
    const hero = room.unitMgr.attackPlayer;
    const mover = hero?.mover;
    if (!hero || !mover) {
      CHInitBattleLayerTask.setMap(room);
      return;
    }
    const ink = this.prepare();
    hero.playSkillEnd();
    hero.facing?.faceRight(true);
    hero.spine?.playAnim(RoleAnimName.QING_GONG_AWAY, false);
    mover.moveTo(hero.x + 750, hero.y, 800);
    await timer.WaitForMS(800);

    camera.pause();
    App.gui.topLayer.addChildLast(ink);
    ink.playbackRate = 0.8;
    ink.playAni('anim6');
    mover.moveX(hero.x + 700, 260);
    await timer.WaitForMS(550);
    CHInitBattleLayerTask.setMap(room);
    // Resets the camera together with the map, whose positions start at the beginning of the road.
    camera.x = 0;
    mover.setPos(-700, BattleConst.Y);
    await timer.WaitForMS(500);

    // Adjusts the speed of the leap so that the hero lands at the end of the way.
    hero.spine?.setSpeedRate(hero.spine.getAnimTime(RoleAnimName.QING_GONG) / (ENTRY_MS + GLIDE_MS));
    hero.spine?.playAnim(RoleAnimName.QING_GONG, false);
    mover.moveX(-200, ENTRY_MS);
    await timer.WaitForMS(ENTRY_MS);
    camera.switchCamera(BattleCameraMode.qingGong);
    mover.moveX(ChapterRun.END_X, GLIDE_MS);
    await timer.WaitForMS(GLIDE_MS);
    hero.spine?.setSpeedRate(1);
    hero.spine?.playStand();
    ink.destroy();
    this.ink = null;
  }
}
