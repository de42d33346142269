import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullView } from '#ui/frames/CommonFullView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { SuperPetIncubateView } from './den/view/SuperPetIncubateView';
import { SuperPetHandBookView } from './handbook/view/SuperPetHandBookView';
import { SuperPetSurveyView } from './survey/view/SuperPetSurveyView';

const SuperPetMainSceneH = bind(CBaseScene, { comView: view(() => CommonFullView, { grow: true, fill: true }) });

/** The home of the spirit pets: the one in battle, the dens and the handbook. */
@component('SuperPetMainScene')
export class SuperPetMainScene extends SuperPetMainSceneH {
  private readonly tabList = [
    new TabData(UiId.SUPER_PET_SURVEY, SuperPetSurveyView),
    new TabData(UiId.SUPER_PET_INCUBATE, SuperPetIncubateView),
    new TabData(UiId.SUPER_PET_HANDBOOK, SuperPetHandBookView),
  ];

  override onRefresh(param?: unknown): void {
    const uiId = openSelector(param, UiId.SUPER_PET_SURVEY);
    const index = this.tabList.findIndex((tab) => tab.uiId === uiId);
    this.comView.setData(this.tabList, Math.max(0, index));
  }

  /** The view of the selected tab, if it is of this class. */
  selectedView<View>(cls: new () => View): View | undefined {
    const shown = this.comView.getCurrentSelectView();
    return shown instanceof cls ? shown : undefined;
  }
}
