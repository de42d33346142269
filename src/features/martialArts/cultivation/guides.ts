import { UiId } from '#framework/UiId';
import { CardGuide } from '../guides/CardGuide';
import { MartialArtsUpgradStarScene } from '../view/MartialArtsUpgradStarScene';
import { MartialArtsCultivateComposeWin } from './view/MartialArtsCultivateComposeWin';
import { MartialArtsCultivateMaterialWin } from './view/MartialArtsCultivateMaterialWin';
import { MartialArtsCultivateView } from './view/MartialArtsCultivateView';

/** Puts a material that the player has into its slot. */
export class MartialArtsCultivateGuide extends CardGuide {
  override addStepRun(): void {
    this.toCardTab(
      UiId.MARTIAL_ARTS_CULTIVATE,
      (overview) => overview.getFirstCanWearMaterialItem(),
      (card) => card.cultivationVo.isCanWearMaterial(),
    );
    this.press(
      MartialArtsUpgradStarScene,
      (scene) => scene.selectedView(MartialArtsCultivateView)?.getMaterialBtn(),
      MartialArtsCultivateMaterialWin,
    );
    this.press(MartialArtsCultivateMaterialWin, (win) => win.getWearBtn());
  }
}

/** Shows how an ingredient is composed on the way to a slot's material. */
export class MartialArtsCultivateComposeGuide extends CardGuide {
  override addStepRun(): void {
    this.toCardTab(
      UiId.MARTIAL_ARTS_CULTIVATE,
      (overview) => overview.getFirstCanComposeMaterialItem(),
      (card) => card.cultivationVo.isComposeMaterial(),
    );
    this.press(
      MartialArtsUpgradStarScene,
      (scene) => scene.selectedView(MartialArtsCultivateView)?.getComposeMaterialBtn(),
      MartialArtsCultivateComposeWin,
    );
    this.press(
      MartialArtsCultivateComposeWin,
      (win) => win.getComposeMaterialItem(),
      this.holds(MartialArtsCultivateComposeWin, (win) => win.isCanClickComposeBtn()),
    );
    this.press(MartialArtsCultivateComposeWin, (win) => win.getComposeBtn());
  }
}
