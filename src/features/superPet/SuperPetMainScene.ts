import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { openSelector } from '#ui/openSelector';
import { SuperPetIncubateView } from './den/view/SuperPetIncubateView';
import { SuperPetHandBookView } from './handbook/view/SuperPetHandBookView';
import { SuperPetSurveyView } from './survey/view/SuperPetSurveyView';

/** The home of the spirit pets: the one in battle, the dens and the handbook. */
@component('SuperPetMainScene')
export class SuperPetMainScene extends TabbedScene {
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
}
