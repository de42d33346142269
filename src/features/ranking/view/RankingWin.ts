import { component } from '#engine/scene/ClassRegistry';
import { TabData } from '#ui/frames/TabData';
import { BaseRankData } from '../BaseRankData';
import type { SubKey } from '../records';
import type { AchieveOpening } from './RankingView';
import { RankingWinH } from './RankingWin.h';

type Shown = BaseRankData | readonly BaseRankData[] | readonly TabData[] | undefined;

/** One ranking, several with a tab each, or tabs of the caller's own. */
@component('RankingWin')
export class RankingWin extends RankingWinH {
  static openUI1(tabs: readonly TabData[], index: number): void {
    RankingWin.openUI(tabs, undefined, false, undefined, index);
  }

  override onRefresh(
    items: Shown,
    otherParam?: SubKey,
    isAchieve = false,
    customData?: AchieveOpening,
    index = 0,
  ): void {
    const all = [items].flat();
    const tabs = all.filter((item) => item instanceof TabData);
    const datas = all.filter((item) => item instanceof BaseRankData);
    this.tabBox.visible = tabs.length > 0;
    this.sheetBox.visible = tabs.length === 0;
    this.titleTF.text = customData?.title ?? '排行榜';
    if (tabs.length > 0) this.tabBox.setData(tabs, index);
    else this.rankView.setTypes(datas, otherParam, isAchieve, customData);
  }
}
