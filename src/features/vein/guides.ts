import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { MainCultivateEnterScene } from '#main/hubs/MainCultivateEnterScene';
import { VeinModule } from './VeinModule';
import { VeinMainView } from './view/VeinMainView';

/** Opens the next acupoint of the first meridian. */
export class VeinChongGuide extends GuideScript {
  override addStepRun(): void {
    const canStart = () => this.checkStart();
    this.bar(UiId.CULTIVATE_ENTER, [MainCultivateEnterScene, VeinMainView]).when(canStart);
    this.cultivate(UiId.VEIN, VeinMainView).when(canStart);
    this.press(
      VeinMainView,
      (scene) => scene.getFirstItemBox(),
      this.holds(VeinMainView, (scene) => scene.isCheckItemSelect()),
    ).when(canStart);
    this.press(VeinMainView, (scene) => scene.getChongBtn());
  }

  /** Only the first unlocked meridian counts: that is the one on which the scene opens. */
  private checkStart(): boolean {
    const first = VeinModule.ins.veins.find(({ isUnlock }) => isUnlock);
    return (this.checkMainBottonBar() || this.checkOpen(VeinMainView)) && !!first?.getCanChongAcupoint();
  }
}
