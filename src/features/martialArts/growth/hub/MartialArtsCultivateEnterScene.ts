import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { MartialArtsMsg as Msg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsOneKeyMgr } from '../MartialArtsOneKeyMgr';
import type { HubTab, HubVisit } from './HubTab';
import { MartialArtsCultivateBackView } from './MartialArtsCultivateBackView';
import { MartialArtsCultivateDecomposeView } from './MartialArtsCultivateDecomposeView';
import { MartialArtsCultivateUpStarView } from './MartialArtsCultivateUpStarView';

/** Where the whole collection is raised, decomposed and rolled back. A tab is there while it has cards. */
@component('MartialArtsCultivateEnterScene')
export class MartialArtsCultivateEnterScene extends TabbedScene {
  private readonly visit: HubVisit = { isResumed: false };
  private shownIds = '';

  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_GET_OR_RECOVER, this.followCards);
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_BACK_CHANGE, this.followCards);
  }

  override onShow(): void {
    this.showTabs(this.tabsWithCards(), 0);
  }

  private tabsWithCards(): TabData[] {
    const rules = MartialArtsOneKeyMgr.ins;
    const tab = (uiId: UiId, cls: new () => HubTab, hasCards: boolean) =>
      hasCards ? [new TabData(uiId, cls, [this.visit])] : [];
    return [
      ...tab(UiId.MARTIAL_ARTS_CULTIVATE_UPSTAR, MartialArtsCultivateUpStarView, rules.upstarIsShow()),
      ...tab(UiId.MARTIAL_ARTS_CULTIVATE_DECOMPOSE, MartialArtsCultivateDecomposeView, rules.decomposeIsShow()),
      ...tab(UiId.MARTIAL_ARTS_CULTIVATE_BACK, MartialArtsCultivateBackView, rules.backIsShow()),
    ].filter((data) => data.checkIsShow());
  }

  private showTabs(tabs: readonly TabData[], index: number): void {
    this.shownIds = idsOf(tabs);
    this.comView.setData(tabs, index);
  }

  private followCards(): void {
    const tabs = this.tabsWithCards();
    const index = tabs.findIndex(({ uiId }) => uiId === this.comView.getCurTabData()?.uiId);
    if (index < 0) {
      this.closeSelf();
    } else if (idsOf(tabs) !== this.shownIds) {
      this.visit.isResumed = true;
      this.showTabs(tabs, index);
      this.visit.isResumed = false;
    }
  }
}

function idsOf(tabs: readonly TabData[]): string {
  return tabs.map(({ uiId }) => uiId).join();
}
