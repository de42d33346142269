import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { MainCultivateEnterScene } from '#main/hubs/MainCultivateEnterScene';
import { VeinModule } from './VeinModule';
import { VeinMainView } from './view/VeinMainView';

/** Opens the next acupoint of the first meridian. */
export class VeinChongGuide extends GuideScript {
  /** Only the first unlocked meridian counts: that is the one on which the scene opens. */
  protected override canBeDone(): unknown {
    return VeinModule.ins.veins.find(({ isUnlock }) => isUnlock)?.getCanChongAcupoint();
  }

  override addStepRun(): void {
    const canStart = () => this.checkMainBottonBar() || this.checkOpen(VeinMainView);
    this.bar(UiId.CULTIVATE_ENTER, [MainCultivateEnterScene, VeinMainView]).when(canStart);
    this.cultivate(UiId.VEIN, VeinMainView).when(canStart);
    this.press(
      VeinMainView,
      (scene) => scene.getFirstItemBox(),
      this.holds(VeinMainView, (scene) => scene.isCheckItemSelect()),
    ).when(canStart);
    this.press(VeinMainView, (scene) => scene.getChongBtn());
  }
}
