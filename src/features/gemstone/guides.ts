import { CardGuide } from '#features/martialArts/guides/CardGuide';
import { MartialArtsUpgradStarScene } from '#features/martialArts/view/MartialArtsUpgradStarScene';
import { UiId } from '#framework/UiId';
import { MartialArtsGemstoneDeployWin } from './inlay/view/MartialArtsGemstoneDeployWin';
import { MartialArtsGemstoneView } from './inlay/view/MartialArtsGemstoneView';
import { GemstoneModule } from './model/GemstoneModule';

/** To the gemstone tab of a card that the task can be done with. */
class GemstoneGuide extends CardGuide {
  /** To the gemstone tab of a card that is without a style, or of one that has chosen. */
  protected toGemstones(isWithoutStyle: boolean): void {
    this.toCardTab(
      UiId.MARTIAL_ARTS_GEMSTONE,
      (overview) => overview.getFirstCanSelectStyleItem(isWithoutStyle),
      (card) => GemstoneModule.ins.checkIsShowStyle(card.battleType) && card.isNoActiveStyle() === isWithoutStyle,
    );
  }
}

/** Chooses a style for a card that has none. */
export class MartialArtsGemstoneSelectStyleGuide extends GemstoneGuide {
  override addStepRun(): void {
    this.toGemstones(true);
    this.press(MartialArtsUpgradStarScene, (scene) => scene.selectedView(MartialArtsGemstoneView)?.getSelectStyleBtn());
  }
}

/** Puts a gemstone into a card's slot. */
export class MartialArtsGemstoneWearGuide extends GemstoneGuide {
  override addStepRun(): void {
    this.toGemstones(false);
    this.press(
      MartialArtsUpgradStarScene,
      (scene) => scene.selectedView(MartialArtsGemstoneView)?.getSlotBtn(),
      MartialArtsGemstoneDeployWin,
    );
    this.press(MartialArtsGemstoneDeployWin, (win) => win.getSureBtn());
  }
}
