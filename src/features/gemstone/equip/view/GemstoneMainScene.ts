import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullView } from '#ui/frames/CommonFullView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { GemstoneCompositeView } from './GemstoneCompositeView';
import { GemstoneDeployView } from './GemstoneDeployView';

const GemstoneMainSceneH = bind(CBaseScene, { comView: view(() => CommonFullView, { grow: true, fill: true }) });

/** The gems of the gear: their slots, and composing. */
@component('GemstoneMainScene')
export class GemstoneMainScene extends GemstoneMainSceneH {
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
