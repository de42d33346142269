import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { TreasureBoxModule } from './TreasureBoxModule';
import { TreasureBoxScene } from './view/TreasureBoxScene';

/** Opens boxes; the row's parameter may name their kind. */
export class TreasureBoxGuide extends GuideScript {
  protected override canBeDone(): unknown {
    return TreasureBoxModule.ins.getBoxs().some(({ amount }) => amount > 0);
  }

  override addStepRun(): void {
    const id = Number(this.params[0] ?? 0);
    this.homeToMain().when(() => !this.checkOpen(TreasureBoxScene));
    this.more(UiId.TREASURE_BOX, TreasureBoxScene);
    this.press(
      TreasureBoxScene,
      (scene) => scene.getBoxByType(id),
      this.holds(TreasureBoxScene, ({ currentData }) => !id || currentData?.id === id),
    );
    this.press(TreasureBoxScene, (scene) => scene.getSureBtn());
  }
}

/** The way back while the task's reward waits. */
export class TreasureBoxBackGuide extends GuideScript {
  override addStepRun(): void {
    this.backToTaskBar(TreasureBoxScene);
  }
}
