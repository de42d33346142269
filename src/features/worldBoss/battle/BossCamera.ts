import { BattleCameraController } from '#battle/view/camera/BattleCameraController';
import { Camera } from '#engine/camera/Camera';
import { component } from '#engine/scene/ClassRegistry';

/** The giant, and the crowd before him, have room between what lies at the edges of the screen. */
const ZOOM = 0.86;

/** Stands still: the boss doesn't move, and everybody comes to him. */
@component('BossCamera')
export class BossCamera extends BattleCameraController {
  override updateImmediately(): void {
    this.camera.fov = Camera.fovAt(ZOOM);
    this.pos(0, this.verticalOffset);
  }

  protected override follow(): void {}
}
