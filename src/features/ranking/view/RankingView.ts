import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { AchieveRankRedMgr } from '../AchieveRankRedMgr';
import type { BaseRankData } from '../BaseRankData';
import type { SubKey } from '../records';
import { BoardPager } from './BoardPager';
import { followPlaces } from './followPlaces';
import { RankingViewH, TAB_WIDTH, TABS_WIDTH } from './RankingView.h';

/** The card whose ranking is shown; the window of its first achievements gets the same record. */
export interface AchieveOpening {
  baseId: number;
  /** The card's name. */
  title: string;
  isShowTab: boolean;
  rankType: string;
  model: { hasReward(baseId: number): boolean };
}

/** A ranking with its podium, a list that loads as it is scrolled, and the own place. */
@component('RankingView')
export class RankingView extends RankingViewH {
  private datas: readonly BaseRankData[] = [];
  private otherParam: SubKey;
  private customData: AchieveOpening | undefined;
  declare private pager: BoardPager;

  override onInit(): void {
    this.pager = new BoardPager(this);
    this.tabList.selectHandler = (index) => this.pager.show(this.datas[index], this.otherParam);
  }

  override regView(): void {
    this.regViewFun(AchieveRankRedMgr.ins, AchieveRankRedMgr.ACH_RED_UPDATE, this.showRed);
    followPlaces(this, () => void this.pager.again());
  }

  override onShow(): void {
    this.addClick(this.achBtn, () => MainUIMgr.ins.openFun(UiId.FIRST_RANK_TASK, [this.customData]));
  }

  override onHide(): void {
    this.pager.stop();
  }

  /** Shows one ranking, as the tab of a frame. */
  onUpdate(data?: BaseRankData, otherParam?: SubKey): void {
    if (!data) return;
    this.tabList.visible = this.achBtn.visible = false;
    this.pager.show(data, otherParam);
  }

  /** Shows several rankings, each with a tab of its own. All of them are read under the same sub key. */
  setTypes(datas: readonly BaseRankData[], otherParam?: SubKey, isAchieve = false, customData?: AchieveOpening): void {
    this.datas = datas;
    this.otherParam = otherParam;
    this.customData = isAchieve ? customData : undefined;
    this.achBtn.visible = isAchieve && !customData?.isShowTab;
    this.achTF.text = UiSettingLO.get(UiId.FIRST_RANK_TASK)?.title ?? '';
    this.tabList.visible = !this.achBtn.visible;
    this.tabList.w = Math.min(TABS_WIDTH, datas.length * TAB_WIDTH);
    this.tabList.array = datas.map(({ name }) => name);
    this.tabList.selectIndex = 0;
    this.showRed();
    this.pager.show(datas[0], otherParam);
  }

  private showRed(): void {
    this.redImg.visible = this.customData?.model.hasReward(this.customData.baseId) ?? false;
  }
}
