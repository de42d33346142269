import { UiId } from '#framework/UiId';
import { MartialArtsUpgradView } from '../growth/level/MartialArtsUpgradView';
import { CardGuide } from '../guides/CardGuide';
import { MartialArtsUpgradStarScene } from '../view/MartialArtsUpgradStarScene';
import { MartialArtsZhaoshiSelectWin } from './view/MartialArtsZhaoshiSelectWin';

/** Puts a free move on the first card that has room for one. */
export class MartialArtsZhaoshiWearGuide extends CardGuide {
  override addStepRun(): void {
    this.toCardTab(
      UiId.MARTIAL_ARTS_UPGRAD,
      (overview) => overview.getFirstCanWearZHaoshiItem(),
      (card) => card.zhaoshiRed(),
    );
    this.press(
      MartialArtsUpgradStarScene,
      (scene) => scene.selectedView(MartialArtsUpgradView)?.getZhaoshiWearBtn(),
      MartialArtsZhaoshiSelectWin,
    );
    this.press(MartialArtsZhaoshiSelectWin, (win) => win.getZhaoshiBtn());
  }
}
