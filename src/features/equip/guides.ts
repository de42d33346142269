import { GuideScript } from '#main/guides/GuideScript';
import { EquipWearReplaceScene } from './view/EquipWearReplaceScene';

/** Waits until a piece is offered. */
export class EquipWearGuide extends GuideScript {
  override addStepRun(): void {
    this.press(EquipWearReplaceScene, (scene) => scene.wearBtn).when(() => this.checkOpen(EquipWearReplaceScene));
  }
}
