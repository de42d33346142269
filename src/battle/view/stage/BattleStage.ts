import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { LocalSettings, SettingFlag } from '#model/settings/LocalSettings';
import { createView } from '#ui/layout/bind';
import { ShakeComp } from '#ui/widgets/ShakeComp';
import { BattleCameraController } from '../camera/BattleCameraController';
import { BattleStageH } from './BattleStage.h';

/** Stands still for players who have switched it off. */
@component('BattleShake')
class BattleShake extends ShakeComp {
  override launch(onEnd: (() => void) | null = null): void {
    if (LocalSettings.hasFlag(SettingFlag.SHAKE)) super.launch(onEnd);
    else onEnd?.();
  }
}

/** The view of a room: the landscape, the layers on which the battle is played, and the camera that looks at them. */
@component('BattleStage')
export class BattleStage extends BattleStageH {
  declare camera: BattleCameraController;
  /** Shakes everything but the camera. */
  declare shakeAnim: ShakeComp;

  static create(cameraClass: new () => BattleCameraController = BattleCameraController): BattleStage {
    const stage = createView(BattleStage, 'BattleStage');
    stage.camera = new Node('camera').addComponent(cameraClass);
    // As the first child it has its turn before the landscape, which follows it.
    stage.addChildAt(stage.camera, 0);
    stage.shakeAnim = stage.worldBox.addComponent(BattleShake);
    stage.mapFrontLayer.addChild(stage.battleMap.frontBox);
    return stage;
  }
}
