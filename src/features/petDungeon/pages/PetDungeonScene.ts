import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { closeWindows } from '#ui/layers/closeWindows';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { PetDungeonCultivateView } from '../cultivation/view/PetDungeonCultivateView';
import { PetDungeonMapMovementManager } from '../map/PetDungeonMapMovementManager';
import { PetDungeonModule } from '../PetDungeonModule';
import { fadeIn, fadeOut, showAtOnce } from './fade';
import { PetDungeonExploreView } from './PetDungeonExploreView';
import { PetDungeonMainView } from './PetDungeonMainView';

const PetDungeonSceneH = bind(
  TabbedScene,
  { exploreView: view(() => PetDungeonExploreView, { fill: true }) },
  { flow: 'stack' },
);

/** The companion dungeon: its entrance, or the page of a run. Both lie over the landscape. */
@component('PetDungeonScene')
export class PetDungeonScene extends PetDungeonSceneH {
  private readonly tabList = [
    new TabData(UiId.PET_DUNGEON_MAIN, PetDungeonMainView),
    new TabData(UiId.PET_DUNGEON_CULTIVATE, PetDungeonCultivateView),
  ];

  static override openUI(param?: unknown): void {
    if (!PetDungeonModule.ins.checkEntry()) return;
    closeWindows();
    super.openUI(param);
  }

  override onInit(): void {
    // The landscape is the ground of the first tab.
    this.comView.setSelectHandler((uiId) => {
      this.comView.bgImg.visible = this.comView.sheetImg.visible = uiId !== UiId.PET_DUNGEON_MAIN;
    });
  }

  override regView(): void {
    this.regViewFun(WindowMgr.ins, WindowMgr.TOP_CHANGED, () => PetDungeonMapMovementManager.ins.lookAgain());
  }

  override onRefresh(param?: unknown): void {
    const uiId = openSelector(param, UiId.PET_DUNGEON_MAIN);
    showAtOnce(this.exploreView, false);
    showAtOnce(this.comView, true);
    PetDungeonMapMovementManager.ins.show();
    this.comView.setData(this.tabList, uiId === UiId.PET_DUNGEON_CULTIVATE ? 1 : 0);
  }

  override onVisible(isVisible: boolean): void {
    PetDungeonMapMovementManager.ins.setSeen(isVisible);
  }

  override onHide(): void {
    PetDungeonMapMovementManager.ins.hide();
  }

  showEnterView(): void {
    fadeOut(this.exploreView);
    fadeIn(this.comView);
    this.comView.setData(this.tabList);
    PetDungeonMapMovementManager.ins.returnToCultivatePage();
  }

  showExploreView(): void {
    fadeOut(this.comView);
    fadeIn(this.exploreView);
    PetDungeonMapMovementManager.ins.startMapMovement(this.exploreView);
  }
}
