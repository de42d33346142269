import { BattleConst } from '#battle/sim/data/BattleConst';
import { BattleCameraController } from '#battle/view/camera/BattleCameraController';
import { Camera } from '#engine/camera/Camera';
import { GameScreen } from '#engine/camera/GameScreen';
import { component } from '#engine/scene/ClassRegistry';
import { clamp } from '#framework/core/numbers';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { CURRENCY_ROW } from '#ui/frames/CommonFullTitle';
import { ScreenMetrics } from '#ui/layers/ScreenMetrics';

/** What lies at the edges of the screen, on a screen at its own size: the boss's life above, the rankings below. */
const HUD = { top: 224, bottom: 424 };
/** The height from the feet of the first row to the horns of the giant. */
const HEIGHT = 750;
const ZOOM = { least: 0.74, most: 0.95 };
const FIRST_ROW_Y = BattleConst.Y - 80;

/** The giant and the crowd before him fill what is free. It never moves: everybody comes to him. */
@component('BossCamera')
export class BossCamera extends BattleCameraController {
  override updateImmediately(): void {
    const ground = GameScreen.visibleHeight - ScreenMetrics.UISafeBottom - HUD.bottom;
    const top = HUD.top + (PlatformInfo.onMiniGame ? CURRENCY_ROW : 0);
    const zoom = clamp((ground - top) / HEIGHT, ZOOM.least, ZOOM.most);
    this.camera.fov = Camera.fovAt(zoom);
    this.pos(0, FIRST_ROW_Y + (ground - GameScreen.visibleHeight / 2) / zoom);
  }

  /** The screen may change its size. */
  protected override follow(): void {
    this.updateImmediately();
  }
}
