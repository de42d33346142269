import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { BOTTOM_BAR_HEIGHT } from '#main/scene/MainPlace';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { openSelector } from '#ui/openSelector';
import { MartialArtsHandbookView } from '../handbook/view/MartialArtsHandbookView';
import { MartialArtsZhaoshiView } from '../moves/view/MartialArtsZhaoshiView';
import { MartialArtsOverView } from './MartialArtsOverView';

const MartialArtsEnterSceneH = bind(TabbedScene, {}, { pad: [0, 0, BOTTOM_BAR_HEIGHT, 0] });

/** The hub of the martial arts: the collection and the two handbooks. */
@component('MartialArtsEnterScene')
export class MartialArtsEnterScene extends MartialArtsEnterSceneH {
  override onRefresh(tab?: unknown): void {
    const tabs = [
      new TabData(UiId.MARTIAL_ARTS_OVERVIEW, MartialArtsOverView),
      new TabData(UiId.MARTIAL_ARTS_HANDBOOK, MartialArtsHandbookView),
      new TabData(UiId.MARTIAL_ARTS_ZHAOSHI_HANDBOOK, MartialArtsZhaoshiView),
    ];
    this.comView.setData(tabs, openSelector(tab, 0));
  }

  /** A tab that was covered has not followed the cards. */
  override onVisible(isVisible: boolean): void {
    if (isVisible) this.selectedView(MartialArtsOverView)?.updateView();
  }

  getDeployBtn() {
    return this.selectedView(MartialArtsOverView)?.getDeployBtn();
  }
}
