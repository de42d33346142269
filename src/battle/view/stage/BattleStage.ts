import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { LocalSettings, SettingFlag } from '#model/settings/LocalSettings';
import { createView } from '#ui/layout/bind';
import { ShakeComp } from '#ui/widgets/ShakeComp';
import { BattleCameraController } from '../camera/BattleCameraController';
import { BattleStageH } from './BattleStage.h';

/** Shakes the scene, unless the player has switched this off. */
@component('BattleShake')
class BattleShake extends ShakeComp {
  override launch(onEnd: (() => void) | null = null): void {
    if (LocalSettings.hasFlag(SettingFlag.SHAKE)) super.launch(onEnd);
    else onEnd?.();
  }
}

/** The view of a room: the landscape, the layers of the battle, and their camera. */
@component('BattleStage')
export class BattleStage extends BattleStageH {
  declare camera: BattleCameraController;
  /** Shakes everything except the camera. */
  declare shakeAnim: ShakeComp;

  static create(cameraClass: new () => BattleCameraController = BattleCameraController): BattleStage {
    const stage = createView(BattleStage, 'BattleStage');
    stage.camera = new Node('camera').addComponent(cameraClass);
    // The first child is updated first, so the landscape can follow the camera in the same frame.
    stage.addChildAt(stage.camera, 0);
    stage.shakeAnim = stage.worldBox.addComponent(BattleShake);
    stage.mapFrontLayer.addChild(stage.battleMap.frontBox);
    return stage;
  }
}
