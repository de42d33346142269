import { Camera } from '#engine/camera/Camera';
import { GameScreen } from '#engine/camera/GameScreen';
import { component } from '#engine/scene/ClassRegistry';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';
import type { BattleRoom } from '../../view/base/BattleRoom';
import { BattleCameraController } from '../../view/camera/BattleCameraController';
import { BattleCameraMode } from '../../view/camera/BattleCameraMode';
import type { Formation } from './Formation';

/** Height of the cards and their buttons, from the lower edge of the screen to the feet of the last row. */
const HUD_HEIGHT = 350;
const MIDDLE = { x: 0, y: 0 };

/** Shows all fighters above the cards. The camera moves only while they run in. */
@component('GroupCamera')
export class GroupCamera extends BattleCameraController {
  private formation: Formation | null = null;

  lookAtAll(formation: Formation): void {
    this.formation = formation;
    this.camera.fov = Camera.fovAt(formation.zoom);
  }

  override switchCamera(mode: BattleCameraMode): void {
    if (mode === BattleCameraMode.qingGong) super.switchCamera(mode);
    else super.switchCamera(BattleCameraMode.customize, MIDDLE, MIDDLE);
  }

  override updateImmediately(): void {
    this.pos(MIDDLE.x, this.verticalOffset);
  }

  protected override follow(room: BattleRoom): void {
    const { formation } = this;
    // The cards are at the lower edge of the screen, whatever its height.
    if (formation) {
      const height = GameScreen.visibleHeight / 2 - ScreenMetrics.UISafeBottom - HUD_HEIGHT;
      this.verticalOffset = formation.bottom + height / formation.zoom;
    }
    super.follow(room);
  }
}
