import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { openSelector } from '#ui/openSelector';
import { DeployView } from './DeployView';
import { MartialArtsDeplaoyAssistView } from './MartialArtsDeplaoyAssistView';
import { MartialArtsDeplaoyMainView } from './MartialArtsDeplaoyMainView';

/** Where the player fills the slots. Its name is spelt as the game's data have it. */
@component('MartialArtsDeplaoyScene')
export class MartialArtsDeplaoyScene extends TabbedScene {
  override onRefresh(tab?: unknown): void {
    const tabs = [
      new TabData(UiId.MARTIAL_ARTS_MAIN_DEPLOY, MartialArtsDeplaoyMainView),
      new TabData(UiId.MARTIAL_ARTS_ASSIST_DEPLOY, MartialArtsDeplaoyAssistView),
    ];
    this.comView.setData(tabs, openSelector(tab, 0), true);
  }

  /** The player may be back from a card's own scene, where the card may have got another look. */
  override onVisible(isVisible: boolean): void {
    if (isVisible) this.selectedView(DeployView)?.updateView();
  }
}
