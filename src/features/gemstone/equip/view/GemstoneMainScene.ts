import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { openSelector } from '#ui/openSelector';
import { GemstoneCompositeView } from './GemstoneCompositeView';
import { GemstoneDeployView } from './GemstoneDeployView';

/** The gems of the gear: their slots, and composing. */
@component('GemstoneMainScene')
export class GemstoneMainScene extends TabbedScene {
  private readonly tabs = [
    new TabData(UiId.GEMSTONE_DEPLOY, GemstoneDeployView),
    new TabData(UiId.GEMSTONE_COMPOSITE, GemstoneCompositeView),
  ];

  override onInit(): void {
    this.comView.titleView.sceneHelpId = 'GEMSTONE_HELP';
  }

  override onRefresh(tab?: unknown): void {
    this.comView.setData(this.tabs, openSelector(tab, 0));
  }
}
